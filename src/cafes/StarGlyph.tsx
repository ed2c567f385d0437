/*
 * Draws one star, scaled from its STAR_SIZE box to the wanted size and hidden from screen readers.
 */
import Svg, { Path } from 'react-native-svg'
import { STAR, STAR_SIZE } from './stars'

export function StarGlyph({ size, color }: { size: number; color: string }) {
  return (
    <Svg width={size} height={size} viewBox={`0 0 ${STAR_SIZE} ${STAR_SIZE}`} aria-hidden>
      <Path d={STAR} fill={color} />
    </Svg>
  )
}
