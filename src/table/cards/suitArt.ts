export type CardSuit = 'c' | 'd' | 'h' | 's'

/** Side of the square that each glyph fills from top to bottom. */
export const SUIT_SQUARE = 372

/** The glyphs as they lie on one sheet, each with the corner of its square. All numbers are pairs: points. */
export const suitArt: Readonly<Record<CardSuit, { x: number; y: number; path: string }>> = {
  c: {
    x: 32.53,
    y: 89.84,
    path: 'M304.5 175.8C304.5 223.3 266 261.8 218.5 261.8C171 261.8 132.5 223.3 132.5 175.8C132.5 128.3 171 89.8 218.5 89.8C266 89.8 304.5 128.3 304.5 175.8ZM231.5 295.8C231.5 343.3 193 381.8 145.5 381.8C98 381.8 59.5 343.3 59.5 295.8C59.5 248.3 98 209.8 145.5 209.8C193 209.8 231.5 248.3 231.5 295.8ZM377.5 295.8C377.5 343.3 339 381.8 291.5 381.8C244 381.8 205.5 343.3 205.5 295.8C205.5 248.3 244 209.8 291.5 209.8C339 209.8 377.5 248.3 377.5 295.8ZM218.5 209.8L238.5 339.8C242.5 393.8 258.5 437.8 284.5 461.8L152.5 461.8C178.5 437.8 194.5 393.8 198.5 339.8Z',
  },
  d: {
    x: 381,
    y: 89.84,
    path: 'M567 89.8Q620 196.8 693.5 275.8Q620 354.8 567 461.8Q514 354.8 440.5 275.8Q514 196.8 567 89.8Z',
  },
  h: {
    x: 32.86,
    y: 535.86,
    path: 'M218.9 907.9C184.9 843.9 44.9 757.9 44.9 641.9C44.9 577.9 90.9 535.9 138.9 535.9C174.9 535.9 204.9 557.9 218.9 591.9C232.9 557.9 262.9 535.9 298.9 535.9C346.9 535.9 392.9 577.9 392.9 641.9C392.9 757.9 252.9 843.9 218.9 907.9Z',
  },
  s: {
    x: 379,
    y: 535.86,
    path: 'M565 535.9C587 599.9 719.5 663.9 719.5 749.9C719.5 795.9 687 825.9 649 825.9C620 825.9 596 812.9 582 791.9C585 839.9 603 881.9 633 907.9L497 907.9C527 881.9 545 839.9 548 791.9C534 812.9 510 825.9 481 825.9C443 825.9 410.5 795.9 410.5 749.9C410.5 663.9 543 599.9 565 535.9Z',
  },
}

/** The suit to draw on a card; a joker has none. */
export const toCardSuit = (suit: string): CardSuit | null =>
  Object.hasOwn(suitArt, suit) ? (suit as CardSuit) : null

export type SuitPlace = { x: number; y: number; size: number; turned?: boolean }

/** The outline of a glyph whose square is centred on a place, upside down where it is turned. */
export function placeSuit(suit: CardSuit, { x, y, size, turned }: SuitPlace): string {
  const sheet = suitArt[suit]
  const scale = (turned ? -size : size) / SUIT_SQUARE
  const left = x - scale * (sheet.x + SUIT_SQUARE / 2)
  const top = y - scale * (sheet.y + SUIT_SQUARE / 2)
  const at = (start: number, along: string) => (start + scale * Number(along)).toFixed(2)
  return sheet.path.replace(/([\d.]+) ([\d.]+)/g, (_, px, py) => `${at(left, px)} ${at(top, py)}`)
}
