import { type CardDeck, isJoker } from './cardDeck'
import { cardPips } from './pips'
import { placeSuit, type SuitPlace, toCardSuit } from './suitArt'

/** The units in which the signs of a face are placed. */
export const FACE = { width: 90, height: 126 }

/** A corner's rank and sign, in shares of the card's width; its distance from the top is one of the height. */
export const CORNER = {
  edge: 0.01,
  top: 0.03,
  width: 0.27,
  rank: 0.2,
  rankLine: 1.12,
  signUnderRank: 0.115,
  sign: 0.2,
}

export const isHouseAce = (deck: CardDeck, rank: string, suit: string) =>
  deck === 'chkobba' && rank === 'A' && suit === 'd'

const outlines = new Map<string, string>()

/**
 * All suit signs of a card as one outline, drawn up once. A table shows some three hundred of them, and each drawn by itself
 * would be a view of its own.
 */
export function faceSigns(deck: CardDeck, rank: string, suit: string): string {
  const card = `${deck} ${rank} ${suit}`
  const outline = outlines.get(card) ?? drawSigns(deck, rank, suit)
  outlines.set(card, outline)
  return outline
}

function drawSigns(deck: CardDeck, rank: string, suit: string): string {
  const sign = toCardSuit(suit)
  if (!sign || isJoker(rank, suit)) return ''
  // The sign of the house takes the upper half of this ace.
  const middle = isHouseAce(deck, rank, suit) ? [{ x: 45, y: 66.4, size: 27 }] : cardPips(deck, rank)
  return [...middle, ...cornerSigns(deck, rank)].map(place => placeSuit(sign, place)).join('')
}

/** Chkobba is read from its pips: only its courts have a sign in the corner, and none of its cards a rank. */
function cornerSigns(deck: CardDeck, rank: string): SuitPlace[] {
  const ranked = deck !== 'chkobba'
  if (!ranked && !'JQK'.includes(rank)) return []
  const size = (ranked ? CORNER.signUnderRank : CORNER.sign) * FACE.width
  const rankHeight = ranked ? CORNER.rank * CORNER.rankLine * FACE.width : 0
  const x = (CORNER.edge + CORNER.width / 2) * FACE.width
  const y = CORNER.top * FACE.height + rankHeight + size / 2
  return [
    { x, y, size },
    { x: FACE.width - x, y: FACE.height - y, size, turned: true },
  ]
}
