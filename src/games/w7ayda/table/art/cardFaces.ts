import { UNO_COLORS, type UnoCard, type UnoColor } from '@/games/w7ayda/cards'

/** A face of the pack. The deck holds so many cards of it, each with an id of its own. */
export type W7aydaCardFace = UnoCard & {
  /** How many cards of a full pack show it. */
  copies: number
  family: 'number' | 'action' | 'wild' | 'cafe'
}

const colorFaces = (color: UnoColor): W7aydaCardFace[] => [
  ...[0, 1, 2, 3, 4, 5, 6, 7, 8, 9].map(number => ({
    id: `${color}-number-${number}`,
    color,
    kind: 'number' as const,
    number,
    copies: number === 0 ? 1 : 2,
    family: 'number' as const,
  })),
  ...(['draw2', 'reverse', 'skip'] as const).map(kind => ({
    id: `${color}-${kind}`,
    color,
    kind,
    copies: 2,
    family: 'action' as const,
  })),
]

export const W7AYDA_COLOR_FACE_ROWS: Readonly<Record<UnoColor, readonly W7aydaCardFace[]>> = {
  red: colorFaces('red'),
  blue: colorFaces('blue'),
  green: colorFaces('green'),
  gold: colorFaces('gold'),
}

export const W7AYDA_WILD_FACES: readonly W7aydaCardFace[] = [
  { id: 'wild', color: null, kind: 'wild', copies: 4, family: 'wild' },
  { id: 'wild-draw-four', color: null, kind: 'wild4', copies: 4, family: 'wild' },
]

export const W7AYDA_CAFE_FACES: readonly W7aydaCardFace[] = (
  ['baddel', 'doura', 'lamma', 'kahwa'] as const
).map(kind => ({ id: `cafe-${kind}`, color: null, kind, copies: 1, family: 'cafe' }))

/** Every face of the pack, once. */
export const W7AYDA_CARD_FACES: readonly W7aydaCardFace[] = [
  ...UNO_COLORS.flatMap(color => W7AYDA_COLOR_FACE_ROWS[color]),
  ...W7AYDA_WILD_FACES,
  ...W7AYDA_CAFE_FACES,
]
