import type { UnoColor } from '@/games/w7ayda/cards'

/** Height over width. */
export const W7AYDA_CARD_RATIO = 1.4

/** The rounding of a card's corners, in widths of the card. */
export const CARD_CORNER = 0.09

type CardColors = {
  /** The card's body, and the colour's swatch wherever it is shown. */
  fill: string
  dark: string
  /** The ink of the face. */
  accent: string
}

export const w7aydaPalette: Readonly<Record<UnoColor, CardColors>> = {
  red: { fill: '#a9362f', dark: '#6f201f', accent: '#f2dfbd' },
  blue: { fill: '#285a7f', dark: '#153c5a', accent: '#f2dfbd' },
  green: { fill: '#6b7139', dark: '#454a24', accent: '#f2dfbd' },
  gold: { fill: '#b88127', dark: '#7a5419', accent: '#f7e4bc' },
}

/** Wild and café cards. */
export const colorlessCard: CardColors = { fill: '#101a1c', dark: '#080d0e', accent: '#f2dfbd' }
