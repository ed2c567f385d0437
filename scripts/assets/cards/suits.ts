import { SUIT_SQUARE, suitArt, type CardSuit } from '@/table/cards/suitArt'
import { suitColors } from '@/ui/theme/palettes'
import { flat, group } from '../draw'

export const suits = Object.keys(suitArt) as CardSuit[]

/** The sign as the number cards print it, centred on a point. */
export const suitGlyph = (suit: CardSuit, x: number, y: number, size: number) => {
  const { path, ...corner } = suitArt[suit]
  const middle = SUIT_SQUARE / 2
  return group(
    flat(path, suitColors[suit]),
    `translate(${x} ${y}) scale(${size / SUIT_SQUARE}) translate(${-corner.x - middle} ${-corner.y - middle})`,
  )
}
