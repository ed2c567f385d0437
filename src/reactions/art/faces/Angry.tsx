/*
 * Draws a red, shaking face with two puffs of steam beside it. The puffs have layers of their own,
 * so they do not shake with the face, and the second starts later by PART_DELAY.
 */
import { Path } from 'react-native-svg'
import { PART_DELAY } from '../../motion/motions'
import { Layer } from '../Layer'
import { disc, INK, line, outlined } from '../pen'
import { Face, faceBox } from './Face'

/**
 * The second puff below repeats this path with its points moved 39 right and 4 up, and its box
 * moves likewise, from 7.3 to 46.3 and from 7.2 to 3.2. Change both together.
 */
const cloud = (
  <Path
    d="M10 14A2.9 2.9 0 0 1 10 8.6A4 4 0 0 1 16.6 8.8A2.8 2.8 0 0 1 17 14Z"
    fill="#fffbed"
    {...outlined}
    strokeWidth={1.4}
  />
)

export const Angry = () => (
  <>
    <Layer motion="shake" box={faceBox}>
      <Face fill="#f26b4f" shade="#d9472f" />
      <Path d="M14 20.5L27.5 26.5M50 20.5L36.5 26.5" {...line} strokeWidth={4} />
      <Path d={disc(23, 31, 3.2) + disc(41, 31, 3.2)} fill={INK} />
      <Path d="M20.5 49.5Q20 41 32 41Q44 41 43.5 49.5Z" fill="#fffbed" {...outlined} />
      <Path d="M21 45.5H43M26.5 41.8V49M32 41.5V49M37.5 41.8V49" {...line} strokeWidth={1.5} />
    </Layer>
    <Layer motion="puff" box={[7.3, 7.2, 12, 6.8]}>
      {cloud}
    </Layer>
    <Layer motion="puff" box={[46.3, 3.2, 12, 6.8]} delay={PART_DELAY}>
      <Path
        d="M49 10A2.9 2.9 0 0 1 49 4.6A4 4 0 0 1 55.6 4.8A2.8 2.8 0 0 1 56 10Z"
        fill="#fffbed"
        {...outlined}
        strokeWidth={1.4}
      />
    </Layer>
  </>
)
