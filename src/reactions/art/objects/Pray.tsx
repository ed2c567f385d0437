/*
 * Draws two joined hands with sleeves over a disc of light and four short rays. The light has a
 * layer of its own with the "glow" motion, while the hands stay in a layer without one.
 */
import { Path } from 'react-native-svg'
import { Layer } from '../Layer'
import { Painted } from '../Painted'
import { disc, line, outlined } from '../pen'

/**
 * The left hand alone. Its straight side closes along x = 32, the line about which it is mirrored.
 */
const palm = 'M32 8C28.5 6.5 27 9.5 26.5 13L23.5 29C19 33 17.5 39 19 50H32Z'
/**
 * Scales first, then shifts, so x becomes 64 - x: 26.5 lands on 37.5, and 32 stays put.
 */
const mirrored = 'translate(64 0) scale(-1 1)'

/** Two palms together: a thank you. */
export const Pray = () => (
  <>
    <Layer motion="glow" restOpacity={0.55}>
      <Path d={disc(32, 27, 21.5)} fill="#ffe7a3" />
      <Path d="M13 10L10.5 7.5M51 10L53.5 7.5M6 27H3M58 27H61" {...line} stroke="#f3c65b" strokeWidth={3} />
    </Layer>
    <Layer>
      <Path d={palm} fill="#f4c592" {...outlined} />
      <Path d={palm} fill="#de9e6b" transform={mirrored} {...outlined} />
      <Path
        d="M27.5 21L28 33M36.5 21L36 33M23.5 37Q27 35 28 31M40.5 37Q37 35 36 31"
        {...line}
        strokeWidth={1.4}
      />
      <Painted paint="blue" d="M17.5 47H46.5L50 60H14Z" {...outlined} />
      <Path d="M18 51.5H46.2" {...line} stroke="#fbf3e4" strokeWidth={1.8} strokeLinecap="butt" />
      <Path d="M32 47V60" {...line} />
    </Layer>
  </>
)
