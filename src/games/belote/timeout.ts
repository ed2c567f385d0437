import { refused } from '../stepResult'
import { applyBeloteAuctionAction } from './auction'
import { getBeloteCardPoints, plainStrength, trumpStrength, type BeloteCard, type BeloteSuit } from './cards'
import { getLegalBeloteCardIds } from './legalCards'
import type { BeloteMatch, BeloteStepResult } from './match'
import { applyBeloteCardPlay } from './tricks'

type ExpiredTurn = {
  match: BeloteMatch
  seatIndex: number
  /** Shuffles the new deal when this is the fourth opening pass. */
  random: () => number
  now: string
}

/** Acts for a seat whose time is up: it passes, accepts a Contré or plays its weakest legal card. */
export function applyBeloteTimeout({ match, seatIndex, random, now }: ExpiredTurn): BeloteStepResult {
  if (match.turnSeat !== seatIndex) return refused("It is not this seat's turn.")
  if (match.phase === 'bidding' || match.phase === 'contre_response') {
    const kind = match.phase === 'bidding' ? 'pass' : 'accept'
    return applyBeloteAuctionAction({ match, seatIndex, action: { kind }, random, now })
  }
  if (match.phase !== 'playing') return refused('There is nothing to time out.')
  const legalIds = getLegalBeloteCardIds(match, seatIndex)
  if (legalIds.length === 0) return refused('No legal card to auto-play.')
  const cardId = pickWeakestBeloteCard(match.hands[seatIndex], legalIds, match.contract?.suit ?? null)
  return applyBeloteCardPlay({ match, seatIndex, cardId, now })
}

/** Small plain cards go first, trumps last. */
export function pickWeakestBeloteCard(
  hand: readonly BeloteCard[],
  legalIds: readonly string[],
  trump: BeloteSuit | null,
): string {
  const weight = (card: BeloteCard) =>
    10 * getBeloteCardPoints(card, trump) +
    (card.suit === trump ? 1000 + trumpStrength[card.rank] : plainStrength[card.rank])
  const [weakest] = hand.filter(({ id }) => legalIds.includes(id)).toSorted((a, b) => weight(a) - weight(b))
  return weakest?.id ?? legalIds[0]
}
