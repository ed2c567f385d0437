import type { UnoRules } from '@/model/roomRules'
import { nextTurnExpiry } from '../turnExpiry'
import type { UnoCard, UnoColor } from './cards'
import type {
  UnoHands,
  UnoPendingDrawFour,
  UnoRoundResult,
  UnoScores,
  UnoWindow,
  W7aydaLastAction,
} from './matchSchema'
import type { UnoTurnStep } from './turnSteps'

export type UnoMatch = {
  id: string
  /** Null at a practice table. */
  roomId: string | null
  /** 0 for a new match, one more after every move and every new round. */
  version: number
  /** "round_complete" while the match waits for its next round. */
  status: 'playing' | 'round_complete' | 'finished'
  rules: UnoRules
  /** Ascending. */
  seats: number[]
  /** Each hand in the order in which its cards arrived. */
  hands: UnoHands
  /** Both piles have their top card last. */
  drawPile: UnoCard[]
  discardPile: UnoCard[]
  /** 1 goes up the seats, -1 down. */
  direction: 1 | -1
  activeColor: UnoColor
  dealerSeat: number
  /** While a call window is open, the seat that acts after it. */
  turnSeat: number
  turnStep: UnoTurnStep
  /** The card just drawn, when it may or must be played. */
  drawnCardId: string | null
  /** What the played draw cards have added up to; the seat in turn adds one more or takes them all. */
  pendingDraw: number
  /** The last of these draw cards. */
  pendingDrawKind: 'draw2' | 'wild4' | null
  /** The Wild +4 that waits for its answer. */
  pendingDrawFour: UnoPendingDrawFour | null
  unoWindow: UnoWindow | null
  lastAction: W7aydaLastAction | null
  /** Points won: the highest total wins. */
  scores: UnoScores
  roundNumber: number
  /** Of the round that has just ended. */
  roundResult: UnoRoundResult | null
  /** Who won the match; null before its end. */
  winnerSeat: number | null
  turnExpiresAt: string | null
  updatedAt: string
}

/**
 * The copy that a step works on. Steps put new values into its fields and never reach into the old ones, so
 * all that a step leaves alone stays shared with the match before it.
 */
export const cloneUnoMatch = (match: UnoMatch): UnoMatch => ({ ...match })

/** The seat so many places on in the given direction. */
export function nextUnoSeat(seats: readonly number[], seat: number, direction: 1 | -1, steps = 1): number {
  const place = (seats.indexOf(seat) + direction * steps) % seats.length
  return seats[(place + seats.length) % seats.length]
}

/** Hands the turn to the seat after the one that has it. */
export function passUnoTurn(match: UnoMatch) {
  match.turnSeat = nextUnoSeat(match.seats, match.turnSeat, match.direction)
  match.turnStep = 'act'
}

export function setUnoDeadline(match: UnoMatch, now: string) {
  match.turnExpiresAt = nextTurnExpiry(now, match.rules.turnSeconds)
}

/** When the turn is due in epoch milliseconds; not a number without a turn timer. */
export function unoTurnDueAt({
  turnExpiresAt,
  turnStep,
  unoWindow,
}: Pick<UnoMatch, 'turnExpiresAt' | 'turnStep' | 'unoWindow'>): number {
  const turnEnd = turnExpiresAt === null ? NaN : Date.parse(turnExpiresAt)
  return turnStep === 'w7ayda_window' && unoWindow
    ? Math.max(turnEnd, Date.parse(unoWindow.expiresAt))
    : turnEnd
}

/** Tells what the step under way did; its id carries the version that the step will produce. */
export function recordW7aydaAction(
  match: UnoMatch,
  action: Omit<W7aydaLastAction, 'id' | 'at'>,
  now: string,
) {
  match.lastAction = { ...action, id: `${match.id}:${match.version + 1}:${action.kind}`, at: now }
}

/** The end of every move: a new version and, while somebody is to act, a full turn's time. */
export function finishUnoMove(match: UnoMatch, now: string): UnoMatch {
  match.version++
  match.updatedAt = now
  if (match.status === 'playing' && match.turnStep !== 'w7ayda_window') setUnoDeadline(match, now)
  return match
}
