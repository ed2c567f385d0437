/*
 * Draws a pondering face with a hand at the chin and two thought bubbles. The hand comes after the
 * face in the same still layer, so it covers the jaw. The bubbles grow from radius 2.5 to 3.8 as
 * they rise, and the larger one starts later.
 */
import { Path } from 'react-native-svg'
import { PART_DELAY } from '../../motion/motions'
import { Layer } from '../Layer'
import { Limbs } from '../Limbs'
import { disc, INK, line, outlined } from '../pen'
import { Face } from './Face'

export const Think = () => (
  <>
    <Layer>
      <Face />
      <Path d="M17 20.5Q22 14 28 18.5M37 22.5L46.5 21.5" {...line} strokeWidth={3} />
      <Path d={disc(24, 27.5, 3) + disc(42, 28.5, 3)} fill={INK} />
      <Path d="M25.5 40.5Q31 37.5 37.5 39.5" {...line} strokeWidth={3} />
      <Limbs
        parts={[
          ['M33 49L45.5 46.5', 4],
          ['M34 55L43 55', 7.4],
          ['M31 53L24.5 48.5', 4],
        ]}
      />
      <Path d="M37 53H45M38 56.3H45" {...line} strokeWidth={1.3} />
    </Layer>
    <Layer motion="dot">
      <Path d={disc(50, 13, 2.5)} fill="#fffbed" {...outlined} strokeWidth={1.4} />
    </Layer>
    <Layer motion="dot" delay={PART_DELAY}>
      <Path d={disc(56.5, 6.5, 3.8)} fill="#fffbed" {...outlined} strokeWidth={1.4} />
    </Layer>
  </>
)
