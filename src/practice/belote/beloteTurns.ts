/*
 * Advances a belote match by one automatic step. A bot's turn and a player's expired turn share
 * one path: the chooser picks a card or an auction action, and the matching rules function applies
 * it and returns the step result. The clock refresh is separate and changes no more than the
 * turn's expiry.
 */
import { applyBeloteAuctionAction } from '@/games/belote/auction'
import {
  type BeloteMatch,
  type BeloteStepResult,
  isBeloteTurnPhase,
  stampBeloteTurnExpiry,
} from '@/games/belote/match'
import { applyBeloteCardPlay } from '@/games/belote/tricks'
import { refused } from '@/games/stepResult'
import type { BotDifficulty } from '../difficulty'
import { chooseBeloteBotAuction, chooseBeloteBotCardId } from './beloteBot'

type Turn = { match: BeloteMatch; difficulty: BotDifficulty; random: () => number; now: string }

/** Plays for the seat that is to act, as a bot would; null when none is. */
export function playBeloteBotTurn({ difficulty, ...step }: Turn): BeloteStepResult | null {
  // Difficulty matters to the choosers alone; the rest of step is spread into the rules functions
  // below.
  const { match, random } = step
  const { phase, turnSeat: seatIndex } = match
  if (!isBeloteTurnPhase(phase) || seatIndex === null) return null
  if (phase === 'playing') {
    const cardId = chooseBeloteBotCardId(match, seatIndex, difficulty, random)
    return cardId === null
      ? refused('No legal card to play.')
      : applyBeloteCardPlay({ ...step, seatIndex, cardId })
  }
  // Turn phases other than playing are settled by an auction action, and the chooser falls back to
  // a pass.
  const action = chooseBeloteBotAuction(match, seatIndex, difficulty, random)
  return applyBeloteAuctionAction({ ...step, seatIndex, action })
}

/** A player whose time is up plays like one of the bots at their table. */
export const playBeloteTimedOutTurn = (turn: Turn, seatIndex: number): BeloteStepResult | null =>
  turn.match.turnSeat === seatIndex ? playBeloteBotTurn(turn) : null

export function refreshBeloteClock(match: BeloteMatch, time: number): BeloteMatch {
  if (!isBeloteTurnPhase(match.phase)) return match
  // The resume time goes into a temporary copy, from which the expiry alone is taken, so the match
  // keeps its own updatedAt.
  const { turnExpiresAt } = stampBeloteTurnExpiry({ ...match, updatedAt: new Date(time).toISOString() })
  return { ...match, turnExpiresAt }
}
