import type { LeaderboardEntry } from './leaderboard'

export type ViewerStanding =
  | { kind: 'ranked'; rank: number; points: number }
  /** Has points, but too few for the board. */
  | { kind: 'outside'; points: number }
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
  return entry ? { kind: 'ranked', rank: entry.rank, points: entry.gamePoints } : { kind: 'empty' }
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
  if (standing.kind === 'unknown') return null
  return standing.kind === 'empty' ? 0 : standing.points
}
