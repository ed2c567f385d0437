/*
 * Puts a whole character together from the look stored for its mood. The ground shadow and the
 * sparks stay outside the moving group, so they keep their place while the figure moves. Inside
 * it, long hair and shirt come first, then the head, then the gesture, so that hands can lie over
 * the face. The head's nod adds to the motion of the group around it.
 */
import { Path } from 'react-native-svg'
import { PART_DELAY } from '../../motion/motions'
import { Layer, LayerGroup } from '../Layer'
import { ellipse, INK, line, outlined, spark } from '../pen'
import { CharacterGesture } from './CharacterGesture'
import { Head } from './Head'
import { headBox, type Mood, moods } from './moods'

/** Two regulars of the café, a man and a woman, in ten moods. */
export function TunisianCharacter({ mood }: { mood: Mood }) {
  // The default applies to moods that name no motion: yala dances and barra shakes, the others
  // bounce.
  const { shirt, woman, sparks, motion = 'bounce', body } = moods[mood]
  return (
    <>
      <Layer>
        <Path d={ellipse(32, 61, 24, 3.4)} fill={INK} opacity={0.15} />
      </Layer>
      <LayerGroup motion={motion} box={body}>
        <Layer>
          {woman && <LongHair />}
          <Shirt color={shirt} />
        </Layer>
        <Layer motion="nod" box={headBox(mood)}>
          <Head mood={mood} />
        </Layer>
        <CharacterGesture mood={mood} />
      </LayerGroup>
      {sparks && (
        <>
          <Layer motion="spark" box={[1, 4, 10, 10]}>
            <Path d={spark(5, 8, 6.5)} fill="#e5b44f" {...outlined} strokeWidth={1.6} />
          </Layer>
          <Layer motion="spark" box={[52, 18, 10, 10]} delay={PART_DELAY}>
            <Path d={spark(59, 14, 5.5)} fill="#e5b44f" {...outlined} strokeWidth={1.6} />
          </Layer>
        </>
      )}
    </>
  )
}

/**
 * Must be painted before the shirt and head, which cover its lower and middle parts. Its top at y
 * 26 lies under the front hair, which has the same fill and comes down to 31.
 */
const LongHair = () => (
  <Path
    d="M12.5 26C11.5 38 7 46 11 53Q18 58 24 52H40Q46 58 53 53C57 46 52.5 38 51.5 26Z"
    fill="#5a2c22"
    {...outlined}
  />
)

const Shirt = ({ color }: { color: string }) => (
  <>
    <Path d="M8 62C8 52 12 47 24 44.5H40C52 47 56 52 56 62Z" fill={color} {...outlined} />
    <Path d="M32 46H40C52 48 55 52 55 61H32Z" fill={INK} opacity={0.14} />
    <Path d="M14.5 56V61M49.5 56V61" {...line} strokeWidth={1.8} />
    <Path d="M25.5 45H38.5L32 55Z" fill="#de9e6b" />
    <Path d="M24 45L32 55.5L40 45" {...line} strokeWidth={5.4} />
    <Path d="M24 45L32 55.5L40 45" {...line} stroke="#fff1d5" strokeWidth={2.4} />
  </>
)
