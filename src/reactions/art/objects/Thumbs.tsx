/*
 * Draws a raised thumb with a blue cuff in one layer, so both pop together.
 */
import { Path } from 'react-native-svg'
import { Layer } from '../Layer'
import { Painted } from '../Painted'
import { disc, line, outlined } from '../pen'

/**
 * The cuff comes after the hand because they meet at x = 20, where its outline covers the hand's
 * edge.
 */
export const Thumbs = () => (
  <Layer motion="pop" box={[10, 11.5, 45.3, 44.5]}>
    <Painted
      paint="skin"
      edge={0.62}
      d="M20 33C27 31 30 24 31 16C31.5 11 36 9.5 39 12.5C42.5 16 41 24 38.5 29.5H51C56 29.5 57.5 35 54 37.5C57.5 40 56.5 45 53 46C55 49 53.5 52.5 50 53C50.5 56 48 58 45 58H30C25 58 23 56 20 55Z"
      {...outlined}
    />
    <Path d="M43 37.5H54M43 46H53M42.5 53H50" {...line} strokeWidth={1.7} />
    <Painted paint="blue" d="M8 31H20V58H8Z" {...outlined} />
    <Path d={disc(14, 51.5, 1.8)} fill="#fbf3e4" />
  </Layer>
)
