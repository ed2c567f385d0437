import { shuffle } from '../shuffle'
import type { ChkobbaCard } from './cards'
import type { ChkobbaHands } from './matchSchema'

const CARDS_PER_DEAL = 3
const TABLE_CARDS = 4
const MAX_DRAWS = 100

/** Three cards for every seat, one at a time from the top of the deck, as far as it reaches. */
export function dealHands(deck: readonly ChkobbaCard[], seats: readonly number[], hands: ChkobbaHands) {
  const dealt = deck.slice(0, CARDS_PER_DEAL * seats.length)
  const filled = { ...hands }
  seats.forEach((seat, place) => {
    const cards = dealt.filter((_, index) => index % seats.length === place)
    filled[seat] = [...(hands[seat] ?? []), ...cards]
  })
  return { deck: deck.slice(dealt.length), hands: filled }
}

/**
 * The table that a round opens with: the thrown opening card, if any, and what the deck adds to it. With three
 * jacks, queens or kings on it the whole deck is shuffled again.
 */
export function drawOpeningTable(
  deck: readonly ChkobbaCard[],
  thrown: readonly ChkobbaCard[],
  random: () => number,
) {
  const drawn = TABLE_CARDS - thrown.length
  let remaining = deck
  for (let draw = 0; draw < MAX_DRAWS; draw++) {
    const tableCards = [...thrown, ...remaining.slice(0, drawn)]
    if (!hasInvalidOpeningTriplet(tableCards)) return { deck: remaining.slice(drawn), tableCards }
    remaining = shuffle(remaining, random)
  }
  throw new Error('Could not draw a valid Chkobba opening table.')
}

export const hasInvalidOpeningTriplet = (cards: readonly ChkobbaCard[]): boolean =>
  ['J', 'Q', 'K'].some(rank => cards.filter(card => card.rank === rank).length >= 3)

export const allHandsEmpty = (hands: ChkobbaHands, seats: readonly number[]): boolean =>
  seats.every(seat => !hands[seat]?.length)
