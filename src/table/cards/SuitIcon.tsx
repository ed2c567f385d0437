/*
 * Draws a single suit glyph in a given size and colour, by using the glyph's own square on the
 * shared sheet as the view box.
 */
import { View } from 'react-native'
import Svg, { Path } from 'react-native-svg'
import { type CardSuit, SUIT_SQUARE, suitArt } from './suitArt'

export function SuitIcon({ suit, size, color }: { suit: CardSuit; size: number; color: string }) {
  const { x, y, path } = suitArt[suit]
  return (
    <View style={{ pointerEvents: 'none' }}>
      <Svg width={size} height={size} viewBox={`${x} ${y} ${SUIT_SQUARE} ${SUIT_SQUARE}`}>
        <Path d={path} fill={color} />
      </Svg>
    </View>
  )
}
