/*
 * Draws two clapping hands with sparks above them. One hand is drawn and then shown again in a
 * mirrored group. Its motion layer lies inside that group, unlike hands that are mirrored within a
 * layer.
 */
import { G, Path } from 'react-native-svg'
import type { ArtBox } from '../../motion/motion'
import { Layer, LayerGroup } from '../Layer'
import { Limbs } from '../Limbs'
import { line } from '../pen'

const handBox: ArtBox = [11.9, 14.4, 29.9, 31.4]

/**
 * Scaling comes before the shift, so a point x lands at 3.6 + 0.92x: the palm's end at 24 moves to
 * 25.68.
 */
const hand = (
  <Layer motion="clap" box={handBox}>
    <G transform="translate(3.6 1) scale(0.92)">
      <Limbs
        parts={[
          ['M13.5 57L17 50', 10],
          ['M20 42L24 38', 14],
          ['M25 33L29.5 19', 4.4],
          ['M21.5 33L24 17.5', 4.4],
          ['M17.5 34L18 21', 4.4],
          ['M14.5 38L12.5 27', 4.4],
        ]}
      />
      <Path d="M23 33.5L23.8 29M19.6 34L19.9 29.5M16.4 35.5L16 31.5" {...line} strokeWidth={1.4} />
      <Path d="M8.5 56.5L17.5 61" {...line} strokeWidth={7} />
      <Path d="M8.5 56.5L17.5 61" {...line} stroke="#3b7aa5" strokeWidth={3.4} />
    </G>
  </Layer>
)

export const Clap = () => (
  <>
    <Layer motion="spark" box={[21, 4, 22, 9]}>
      <Path d="M32 3V10M20 6.5L23.5 12.5M44 6.5L40.5 12.5" {...line} strokeWidth={6} />
      <Path d="M32 3V10M20 6.5L23.5 12.5M44 6.5L40.5 12.5" {...line} stroke="#ffb020" strokeWidth={3} />
    </Layer>
    {hand}
    <LayerGroup mirror>{hand}</LayerGroup>
  </>
)
