/** The decks that are drawn here. W7ayda's cards are its own. */
export type CardDeck = 'chkobba' | 'belote' | 'rami'

/** Two rami decks in one game are told apart by the colour of their bottom edge. */
export type DeckVariant = 'red' | 'blue'

/** Along the lower edge of a rami card: which of the two decks it is from. */
export const deckBands: Record<DeckVariant, string> = { red: '#a83e2c', blue: '#38678a' }

const rankNames: Record<string, string> = {
  A: 'Ace',
  J: 'Jack',
  V: 'Jack',
  Q: 'Queen',
  D: 'Queen',
  K: 'King',
  R: 'King',
}

export const suitNames: Record<string, string> = { c: 'clubs', d: 'diamonds', h: 'hearts', s: 'spades' }

export const isJoker = (rank: string, suit: string) => rank === 'JOKER' || suit === 'j'

/** What a screen reader calls a card. */
export const cardLabel = (rank: string, suit: string): string =>
  isJoker(rank, suit) ? 'Joker' : `${rankNames[rank] ?? rank} of ${suitNames[suit]}`
