import { plainStrength, trumpStrength, type BeloteCard, type BeloteSuit } from './cards'

/** The order in which suits are offered on screen. */
export const beloteDisplaySuits = ['s', 'h', 'd', 'c'] as const satisfies readonly BeloteSuit[]

/** The hand as a player fans it: colours alternating, each suit from its strongest card down. */
export function sortBeloteHand(hand: readonly BeloteCard[], trump: BeloteSuit | null): BeloteCard[] {
  const suits = alternateColours(beloteDisplaySuits.filter(suit => hand.some(card => card.suit === suit)))
  return suits.flatMap(suit => {
    const strength = suit === trump ? trumpStrength : plainStrength
    return hand.filter(card => card.suit === suit).toSorted((a, b) => strength[b.rank] - strength[a.rank])
  })
}

/** The colour with more suits leads, red when both have as many. */
function alternateColours(suits: BeloteSuit[]): BeloteSuit[] {
  const red = suits.filter(suit => suit === 'h' || suit === 'd')
  const black = suits.filter(suit => suit === 's' || suit === 'c')
  const [first, second] = red.length >= black.length ? [red, black] : [black, red]
  return first.flatMap((suit, place) => [suit, ...second.slice(place, place + 1)])
}
