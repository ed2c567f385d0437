import type { RamiRules } from '@/model/roomRules'
import type { Refusal } from '../stepResult'
import { nextTurnExpiry } from '../turnExpiry'
import type { RamiCard } from './cards'
import type {
  RamiDrawContext,
  RamiHands,
  RamiLastMove,
  RamiMeld,
  RamiRoundResult,
  RamiScores,
} from './matchSchema'

export type RamiMatch = {
  /** "new" until a server has given the match its own. */
  id: string
  roomId: string
  rules: RamiRules
  createdAt: string
  updatedAt: string
  /** Left as it is by every step: whoever serves the match numbers its snapshots. */
  version: number
  /** "round_complete" while the match waits for its next deal. */
  status: 'playing' | 'round_complete' | 'finished'
  roundNumber: number
  dealerSeat: number
  turnSeat: number | null
  turnStep: 'draw' | 'arrange'
  /** The card that the turn seat took this turn; the opener's fifteenth card counts as one. */
  turnDraw: RamiDrawContext | null
  turnExpiresAt: string | null
  /** Each hand in the order in which its cards arrived. */
  hands: RamiHands
  /** Both piles have their top card last. */
  drawPile: RamiCard[]
  discardPile: RamiCard[]
  lastDiscardSeat: number | null
  melds: RamiMeld[]
  openedSeats: number[]
  /** What each opened seat opened with in this round. */
  openingValues: RamiScores
  /** The seats that have laid a run without a Joker in this round. */
  cleanTierceSeats: number[]
  lastMove: RamiLastMove | null
  /** Penalty points: the lowest total wins. */
  scores: RamiScores
  roundResult: RamiRoundResult | null
  winnerSeat: number | null
  /** Sizes of what a server keeps from the viewer: the stock and the other hands. */
  drawCount?: number
  handCounts?: RamiScores
}

/** "discard_replaced": the card from the discard pile went back and a stock card came instead. */
export type RamiStepResult = { ok: true; match: RamiMatch; notice?: 'discard_replaced' } | Refusal

/** The seats dealt into the round, in their order of play. */
export const ramiSeats = ({ hands }: Pick<RamiMatch, 'hands'>): number[] =>
  Object.keys(hands)
    .map(Number)
    .toSorted((a, b) => a - b)

export const seatAfter = (seat: number, seats: readonly number[]): number =>
  seats[(seats.indexOf(seat) + 1) % seats.length]

export const nextRamiSeat = (match: RamiMatch, seat: number): number => seatAfter(seat, ramiSeats(match))

export const nextRamiDeadline = (match: Pick<RamiMatch, 'rules'>, now: string): string | null =>
  nextTurnExpiry(now, match.rules.turnSeconds)

export const isRamiTurn = (match: RamiMatch, seatIndex: number, step: RamiMatch['turnStep']): boolean =>
  match.status === 'playing' && match.turnSeat === seatIndex && match.turnStep === step

/** The opener holds fifteen cards and may only throw one. */
export const isRamiOpeningDiscardTurn = ({
  discardPile,
  lastMove,
  status,
  turnSeat,
  turnStep,
}: RamiMatch): boolean =>
  status === 'playing' &&
  turnStep === 'arrange' &&
  discardPile.length === 0 &&
  lastMove?.kind === 'round_start' &&
  lastMove.seatIndex === turnSeat
