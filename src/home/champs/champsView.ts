import type { Viewer } from '../useViewer'
import type { LeaderboardEntry } from './leaderboard'
import type { ViewerStanding } from './standing'

export type Board = 'week' | 'all'

/** All that the felt of the Champs tab shows. */
export type ChampsTopView = Viewer & {
  isPlayer: boolean
  viewerId: string | null
  board: Board
  /** Absent where the backend has no weekly board. */
  onBoardChange?: (board: Board) => void
  loading: boolean
  podium: LeaderboardEntry[]
  standing: ViewerStanding
  /** The request for the viewer's points has failed. */
  balanceFailed: boolean
  weekEndsAt: string | null
  /** The instant from which the week's time left is counted. */
  now: number
}
