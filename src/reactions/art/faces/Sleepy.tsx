/*
 * Draws a sleeping face that keeps still while two letters move above it. Each letter is stroked
 * twice, 5 wide and then 2.5, for a rim of 1.25. The second is smaller, sits higher to the right
 * and starts later.
 */
import { Path } from 'react-native-svg'
import { PART_DELAY } from '../../motion/motions'
import { Layer } from '../Layer'
import { ellipse, INK, line, outlined } from '../pen'
import { Face } from './Face'

/** White, but with the ink around it, so that it reads on paper and on felt. */
const letter = (d: string) => (
  <>
    <Path d={d} {...line} stroke={INK} strokeWidth={5} />
    <Path d={d} {...line} stroke="#fffbed" strokeWidth={2.5} />
  </>
)

export const Sleepy = () => (
  <>
    <Layer>
      <Face />
      <Path d="M16.5 29Q22 34 27.5 29M36.5 29Q42 34 47.5 29" {...line} strokeWidth={3} />
      <Path d="M17 21.5Q21 19 26 20.5M38 20.5Q43 19 47 21.5" {...line} strokeWidth={2.2} />
      <Path d={ellipse(32, 44.5, 4.4, 3.8)} fill="#6b1f12" {...outlined} />
    </Layer>
    <Layer motion="z">{letter('M44 12H51L44 20H51')}</Layer>
    <Layer motion="z" delay={PART_DELAY}>
      {letter('M53 3H58L53 9H58')}
    </Layer>
  </>
)
