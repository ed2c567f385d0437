import type { Team } from '@/model/teams'
import type { StepResult } from '../stepResult'
import type { ChkobbaCard } from './cards'
import type {
  ChkobbaCaptured,
  ChkobbaHands,
  ChkobbaMove,
  ChkobbaPointEvent,
  ChkobbaScores,
  ChkobbaStats,
} from './matchSchema'

export type ChkobbaMatch = {
  /** "new" until a server has given the match its own. */
  id: string
  roomId: string
  /** "round_complete" while the match waits for its next round. */
  status: 'playing' | 'round_complete' | 'finished'
  roundNumber: number
  dealerSeat: number
  /** The cards not yet dealt, the next one first. */
  deck: ChkobbaCard[]
  hands: ChkobbaHands
  /** In the order they arrived. */
  tableCards: ChkobbaCard[]
  captured: ChkobbaCaptured
  scores: ChkobbaScores
  stats: ChkobbaStats
  /** Every point of the match, the oldest first. */
  pointEvents: ChkobbaPointEvent[]
  lastMove: ChkobbaMove | null
  lastCaptureTeam: Team | null
  /** 0 for a match of one round. */
  targetScore: number
  turnDurationSeconds: number | null
  turnSeat: number | null
  turnExpiresAt: string | null
  createdAt: string
  updatedAt: string
  /** Left as it is by every step: whoever serves the match numbers its snapshots. */
  version: number
  winnerTeam: Team | null
}

export type ChkobbaStepResult = StepResult<ChkobbaMatch>

/** Every round begins with one card, which its player keeps or throws before anything else is dealt. */
export const isAwaitingOpeningDecision = (match: ChkobbaMatch): boolean =>
  match.status === 'playing' && match.lastMove !== null && match.lastMove.events.includes('opening_deal')
