/*
 * Draws a golden crown between a still shadow on the ground and two sparks that shine on their
 * own. Only the crown is in the "bloom" layer, so the shadow is not part of that motion.
 */
import { Path } from 'react-native-svg'
import { Layer } from '../Layer'
import { Painted } from '../Painted'
import { disc, ellipse, INK, outlined, spark } from '../pen'

/**
 * The band, from y = 45.5 to 55, is drawn over the crown's lower edge at y = 50 and hides it.
 * Joined disc and spark strings make one path, whose parts share a fill and an outline.
 */
export const WinnerCrown = () => (
  <>
    <Layer>
      <Path d={ellipse(32, 57, 22, 3.6)} fill={INK} opacity={0.14} />
    </Layer>
    <Layer motion="bloom" box={[6, 7, 52, 48]}>
      <Painted paint="gold" d="M9 21L20 32L32 13L44 32L55 21L49.5 50H14.5Z" {...outlined} />
      <Path d="M14 30L19.5 46" stroke="#ffe9a6" strokeWidth={2.6} strokeLinecap="round" />
      <Painted
        paint="gold"
        d="M14 45.5H50Q51 45.5 51 47V53Q51 55 49 55H15Q13 55 13 53V47Q13 45.5 14 45.5Z"
        {...outlined}
      />
      <Path d="M32 27.5L37.5 35L32 42.5L26.5 35Z" fill="#c0301f" {...outlined} />
      <Path d="M32 29.5L35.8 35L32 40Z" fill="#8f2318" />
      <Path d={disc(22, 50.3, 2) + disc(42, 50.3, 2)} fill="#3b7aa5" {...outlined} strokeWidth={1.3} />
      <Path d={disc(32, 50.3, 2)} fill="#2c8875" {...outlined} strokeWidth={1.3} />
      <Path d={disc(9, 19, 3.4) + disc(32, 10.5, 3.4) + disc(55, 19, 3.4)} fill="#fff1c4" {...outlined} />
    </Layer>
    <Layer motion="shine">
      <Path d={spark(12, 7, 5) + spark(56, 41, 5)} fill="#fff2bc" {...outlined} strokeWidth={1.4} />
    </Layer>
  </>
)
