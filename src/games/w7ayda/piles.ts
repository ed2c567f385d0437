import { shuffle } from '../shuffle'
import type { UnoCard } from './cards'
import type { UnoMatch } from './match'

/** Gives the seat so many cards, or as many as there are: the discard pile is turned over but for its top. */
export function drawUnoCards(match: UnoMatch, seat: number, count: number, random: () => number): UnoCard[] {
  const drawn: UnoCard[] = []
  while (drawn.length < count) {
    if (match.drawPile.length === 0) turnOverDiscardPile(match, random)
    if (match.drawPile.length === 0) break
    const taken = match.drawPile.slice(drawn.length - count)
    match.drawPile = match.drawPile.slice(0, -taken.length)
    drawn.push(...taken.toReversed())
  }
  match.hands = { ...match.hands, [seat]: [...match.hands[seat], ...drawn] }
  return drawn
}

function turnOverDiscardPile(match: UnoMatch, random: () => number) {
  match.drawPile = shuffle(match.discardPile.slice(0, -1), random)
  match.discardPile = match.discardPile.slice(-1)
}
