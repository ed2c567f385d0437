/*
 * Advances a chkobba match by one step for a bot or for a player whose time is up. Both paths
 * first make sure that the turn is open, then settle a pending opening decision before any
 * ordinary move, and hand the choice to the rules functions. They differ in the choice: a bot
 * ranks its plays, while a timeout keeps the opening card or plays at random.
 */
import type { ChkobbaMatch, ChkobbaStepResult } from '@/games/chkobba/match'
import { isAwaitingOpeningDecision } from '@/games/chkobba/match'
import { applyChkobbaMove, chooseRandomTimedMove } from '@/games/chkobba/moves'
import { applyChkobbaOpeningDecision } from '@/games/chkobba/opening'
import { nextTurnExpiry } from '@/games/turnExpiry'
import type { GameRoom } from '@/model/gameRoom'
import type { BotDifficulty } from '../difficulty'
import { chooseChkobbaBotMove, chooseChkobbaBotOpening } from './chkobbaBot'

type Turn = { match: ChkobbaMatch; room: GameRoom; random: () => number; now: string }

/** Plays the turn of the bot who has it; null when there is nothing to play. */
export function playChkobbaBotTurn(turn: Turn, difficulty: BotDifficulty): ChkobbaStepResult | null {
  const { match, random } = turn
  const { status, turnSeat: seatIndex } = match
  // Between rounds there is no turn to play, so bots do not start the next round themselves.
  if (status !== 'playing' || seatIndex === null) return null
  if (isAwaitingOpeningDecision(match)) {
    const decision = chooseChkobbaBotOpening(match, difficulty, random)
    return applyChkobbaOpeningDecision({ ...turn, seatIndex, decision })
  }
  const move = chooseChkobbaBotMove(match, difficulty, random)
  // A null move, as with an empty hand, is returned as it is instead of reaching the rules.
  return move && applyChkobbaMove({ ...turn, ...move, seatIndex })
}

/** Plays for a player whose time is up: an opening card is kept, and of the legal moves any one is made. */
export function applyChkobbaTimeout(turn: Turn, seatIndex: number): ChkobbaStepResult | null {
  const { match, random } = turn
  // An expiry that arrives after the turn has moved on finds another seat here and changes
  // nothing.
  if (match.status !== 'playing' || match.turnSeat !== seatIndex) return null
  if (isAwaitingOpeningDecision(match)) {
    // The timedOut flag ends up as a timeout event on the last move, beside the ordinary ones.
    return applyChkobbaOpeningDecision({ ...turn, seatIndex, decision: 'keep', timedOut: true })
  }
  const move = chooseRandomTimedMove(match, random)
  return move && applyChkobbaMove({ ...turn, ...move, seatIndex, timedOut: true })
}

/**
 * Counts a whole turn from the given time and leaves updatedAt alone. A match with no open turn
 * comes back as the same object.
 */
export const refreshChkobbaClock = (match: ChkobbaMatch, time: number): ChkobbaMatch =>
  match.status === 'playing' && match.turnSeat !== null
    ? {
        ...match,
        turnExpiresAt: nextTurnExpiry(new Date(time).toISOString(), match.turnDurationSeconds),
      }
    : match
