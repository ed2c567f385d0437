import { isUnoStackable } from './legalCards'
import { passUnoTurn, type UnoMatch } from './match'
import { drawUnoCards } from './piles'

/**
 * Makes the seat in turn take the pending draw, unless it holds a card to add to it. Tells how many cards it
 * had to take, even if the piles gave fewer.
 */
export function settleUnoPendingDraw(match: UnoMatch, random: () => number): number {
  const { hands, pendingDraw, turnSeat, turnStep } = match
  if (pendingDraw === 0 || turnStep !== 'act') return 0
  if (hands[turnSeat].some(card => isUnoStackable(match, card))) return 0
  payPendingDraw(match, turnSeat, pendingDraw, random)
  passUnoTurn(match)
  return pendingDraw
}

/** The seat takes so many cards, and nothing is pending any more. */
export function payPendingDraw(match: UnoMatch, seat: number, count: number, random: () => number) {
  drawUnoCards(match, seat, count, random)
  match.pendingDraw = 0
  match.pendingDrawKind = null
  match.pendingDrawFour = null
}
