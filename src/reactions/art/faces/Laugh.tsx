/*
 * Draws a laughing face that bounces, with a tear at each side. The tears are separate layers
 * outside the bouncing one, and the right one starts later.
 */
import { Path } from 'react-native-svg'
import { PART_DELAY } from '../../motion/motions'
import { Layer } from '../Layer'
import { line, outlined } from '../pen'
import { Face, faceBox } from './Face'

/**
 * Spans x 7.5 to 12.3 and y 27 to 35.2, which is exactly the box of the left tear. Mirrored, its
 * left edge is 64 - 12.3 = 51.7, the x of the other box.
 */
const drop = 'M11.4 27C11.6 30.6 12.3 31.2 12.3 32.6A2.4 2.6 0 0 1 7.5 32.6C7.5 30.6 9.6 29.4 11.4 27Z'
const tear = <Path d={drop} fill="#5ab4ff" {...outlined} strokeWidth={1.2} />

export const Laugh = () => (
  <>
    <Layer motion="bounce" box={faceBox}>
      <Face />
      <Path d="M17 29Q23 19 28 27.5M36 27.5Q41 19 47 29" {...line} strokeWidth={3} />
      <Path d="M16.5 35H47.5C47 45 41 50.5 32 50.5C23 50.5 17 45 16.5 35Z" fill="#6b1f12" {...outlined} />
      <Path d="M18.2 36H45.8L45 39.8Q32 42 19 39.8Z" fill="#fffbed" />
      <Path d="M23.5 46.5Q32 39.5 40.5 46.5Q37 49.6 32 49.6Q27 49.6 23.5 46.5Z" fill="#e8576b" />
    </Layer>
    <Layer motion="tear" box={[7.5, 27, 4.8, 8.2]}>
      {tear}
    </Layer>
    <Layer motion="tear" box={[51.7, 27, 4.8, 8.2]} delay={PART_DELAY}>
      <Path d={drop} transform="translate(64 0) scale(-1 1)" fill="#5ab4ff" {...outlined} strokeWidth={1.2} />
    </Layer>
  </>
)
