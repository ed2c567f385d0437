import type { Team } from '@/model/teams'
import type { StepResult } from '../stepResult'
import { nextTurnExpiry } from '../turnExpiry'
import type { BeloteCard } from './cards'
import type {
  BeloteAuctionEntry,
  BeloteBid,
  BeloteContract,
  BeloteDeclaration,
  BeloteLastAction,
  BeloteRoundResult,
  BeloteScores,
  BeloteTrick,
} from './matchSchema'

export type BeloteMatch = {
  /** "new" until a server has given the match its own. */
  id: string
  roomId: string
  /** "contre_response" while a Contré waits for its answer, "round_complete" until the next deal. */
  phase: 'bidding' | 'contre_response' | 'playing' | 'round_complete' | 'finished'
  /** Counts every deal, also those that nobody bid on. */
  roundNumber: number
  dealerSeat: number
  /** The cards each seat still holds, by its index as text. */
  hands: Record<string, BeloteCard[]>
  auction: {
    actions: BeloteAuctionEntry[]
    /** Since the highest bid. */
    consecutivePasses: number
    highestBid: BeloteBid | null
    /** Before any bid. */
    openingPasses: number
  }
  contract: BeloteContract | null
  belote: BeloteDeclaration
  currentTrick: BeloteTrick
  completedTricks: BeloteTrick[]
  /** Card points taken in this round, not rounded. */
  roundPoints: BeloteScores
  tricksWon: BeloteScores
  /** The last round that was scored; it stays through the next one, so that its result can be read again. */
  roundResult: BeloteRoundResult | null
  scoringMode: 'simple' | 'contre'
  scores: BeloteScores
  /** 0 for a match of one round. */
  targetScore: number
  lastAction: BeloteLastAction | null
  /** 0 at a table without a timer. */
  turnDurationSeconds: number
  turnSeat: number | null
  turnExpiresAt: string | null
  createdAt: string
  updatedAt: string
  /** Left as it is by every step: whoever serves the match numbers its snapshots. */
  version: number
  winnerTeam: Team | null
}

export type BeloteStepResult = StepResult<BeloteMatch>

/** A seat is to act, or about to. */
export const isBeloteTurnPhase = (phase: BeloteMatch['phase']): boolean =>
  phase === 'bidding' || phase === 'contre_response' || phase === 'playing'

export const emptyScores = (): BeloteScores => ({ houma: 0, nous: 0 })

export const emptyTrick = (leaderSeat: number): BeloteTrick => ({
  leaderSeat,
  plays: [],
  points: 0,
  winnerSeat: null,
  winnerTeam: null,
})

/** Gives the seat to act its whole time, counted from the last step. */
export const stampBeloteTurnExpiry = (match: BeloteMatch): BeloteMatch => ({
  ...match,
  turnExpiresAt: match.turnSeat === null ? null : nextTurnExpiry(match.updatedAt, match.turnDurationSeconds),
})
