import { LEADERBOARD_SIZE, type LeaderboardEntry } from './leaderboard'

export type ViewerStanding =
  | { kind: 'ranked'; rank: number; points: number }
  /** Has points, but too few for the board. */
  | { kind: 'outside'; points: number }
  /** Not on the week's board, which is full. Nothing else tells what they have won. */
  | { kind: 'unlisted' }
  | { kind: 'empty' }
  /** The balance is known, the board is not. */
  | { kind: 'balance'; points: number }
  | { kind: 'unknown' }

/** The board is null until it has been read. */
type Lookup = { board: LeaderboardEntry[] | null; viewerId: string | null }

const findViewerEntry = (board: LeaderboardEntry[], viewerId: string | null) =>
  board.find(entry => entry.userId === viewerId) ?? null

export function weeklyViewerStanding({ board, viewerId }: Lookup): ViewerStanding {
  if (!board) return { kind: 'unknown' }
  const entry = findViewerEntry(board, viewerId)
  if (entry) return { kind: 'ranked', rank: entry.rank, points: entry.gamePoints }
  return { kind: board.length < LEADERBOARD_SIZE ? 'empty' : 'unlisted' }
}

/** The viewer's all-time standing. For a player who is not on the board it comes from their balance. */
export function viewerStanding({
  balance = null,
  ...lookup
}: Lookup & { balance?: number | null }): ViewerStanding {
  const listed = weeklyViewerStanding(lookup)
  if (listed.kind === 'ranked') return listed
  if (balance === null) return { kind: 'unknown' }
  if (!lookup.board) return { kind: 'balance', points: balance }
  return balance > 0 ? { kind: 'outside', points: balance } : { kind: 'empty' }
}

export function standingPoints(standing: ViewerStanding): number | null {
  if (standing.kind === 'empty') return 0
  return 'points' in standing ? standing.points : null
}
