/*
 * Draws a startled face in a single layer, so that its features pulse together. Small pupils in
 * wide whites make the stare; they sit half a unit inwards, at 23 and 41 against 22.5 and 41.5.
 */
import { Path } from 'react-native-svg'
import { Layer } from '../Layer'
import { disc, ellipse, INK, line, outlined } from '../pen'
import { Face, faceBox } from './Face'

export const Shock = () => (
  <Layer motion="pulse" box={faceBox}>
    <Face />
    <Path d="M16 18.5Q19 14 24.5 14.5M39.5 14.5Q45 14 48 18.5" {...line} strokeWidth={2.8} />
    <Path d={disc(22.5, 27, 6.5) + disc(41.5, 27, 6.5)} fill="#fffbed" {...outlined} />
    <Path d={disc(23, 27.5, 2.4) + disc(41, 27.5, 2.4)} fill={INK} />
    <Path d={ellipse(32, 46, 6.5, 8)} fill="#6b1f12" {...outlined} />
    <Path d="M27.5 51Q32 45.5 36.5 51Q34.5 53 32 53Q29.5 53 27.5 51Z" fill="#e8576b" />
  </Layer>
)
