/*
 * Pages through a player's finished matches and words them for the screen. `historyArgs` builds
 * the request from a game and a cursor, and `parseHistoryPage` turns the answer into entries and
 * the cursor for the next request. `historyScore` and `formatMatchDate` then make text from the
 * entries' values.
 */
import { z } from 'zod'
import { t } from '@/messages'
import { type GameKey, isGameKey } from '@/model/games'

/**
 * Serves both as the limit that is asked for and as the mark of a full page, so the two can't
 * drift apart.
 */
const PAGE_SIZE = 10

const score = z.number().nullable().catch(null)

/**
 * Only the match id, the result and the time are indispensable. Any other field that is missing or
 * malformed gets its default, and the row stays.
 */
const rowSchema = z.object({
  match_id: z.string().min(1),
  won: z.boolean(),
  completed_at: z.string().min(1),
  room_id: z.string().nullable().catch(null),
  room_name: z.string().catch(''),
  room_code: z.string().catch(''),
  team: z.enum(['nous', 'houma']).nullable().catch(null),
  team_score: score,
  opponent_score: score,
  player_score: score,
  winner_score: score,
  placement: score,
  game_key: z.string().catch(''),
})

const toEntry = (row: z.infer<typeof rowSchema>, askedGame: GameKey) => ({
  matchId: row.match_id,
  roomId: row.room_id,
  roomName: row.room_name,
  roomCode: row.room_code,
  team: row.team,
  won: row.won,
  teamScore: row.team_score,
  opponentScore: row.opponent_score,
  playerScore: row.player_score,
  winnerScore: row.winner_score,
  placement: row.placement,
  completedAt: row.completed_at,
  game: isGameKey(row.game_key) ? row.game_key : askedGame,
})

/** One finished match, as the player saw it. */
export type MatchHistoryEntry = ReturnType<typeof toEntry>

export type HistoryCursor = Pick<MatchHistoryEntry, 'completedAt' | 'matchId'>
export type HistoryPage = { items: MatchHistoryEntry[]; nextCursor: HistoryCursor | null }

/**
 * Without a cursor the two `p_before_` arguments are left out altogether, which asks for the first
 * page.
 */
export const historyArgs = (game: GameKey, cursor: HistoryCursor | null) => ({
  p_game: game,
  p_limit: PAGE_SIZE,
  ...(cursor && { p_before_completed_at: cursor.completedAt, p_before_match_id: cursor.matchId }),
})

/** Leaves unreadable rows out. They count when it is decided whether another page follows. */
export function parseHistoryPage(answer: unknown, game: GameKey): HistoryPage {
  const rows = answer ?? []
  if (!Array.isArray(rows)) throw new Error('my_game_match_history did not answer a list.')
  const items = rows.flatMap(payload => {
    const row = rowSchema.safeParse(payload)
    return row.success ? [toEntry(row.data, game)] : []
  })
  // Counts the raw rows: ten rows with one unreadable give nine items and still a cursor, taken
  // from the last readable one. A full page without a readable row ends the list.
  const last = rows.length >= PAGE_SIZE ? items.at(-1) : undefined
  return { items, nextCursor: last ? { completedAt: last.completedAt, matchId: last.matchId } : null }
}

/**
 * A missing placement shows as a dash and missing points as 0, so w7ayda with only 310 points
 * gives "#- · 310 pts".
 */
export function historyScore(entry: MatchHistoryEntry): string {
  const placement = entry.placement ?? '-'
  const points = entry.playerScore ?? 0
  switch (entry.game) {
    case 'rami':
      return `${t('profile.ramiPlacement', { placement })} · ${t('profile.ramiPenalty', { points })}`
    case 'w7ayda':
      return `#${placement} · ${points} pts`
    default:
      return `${entry.teamScore ?? 0}–${entry.opponentScore ?? 0}`
  }
}

export const MONTHS = 'Jan Feb Mar Apr May Jun Jul Aug Sep Oct Nov Dec'.split(' ')

/** In the phone's own time. Written out here, because script engines word dates differently. */
export function formatMatchDate(time: string): string {
  const date = new Date(time)
  if (Number.isNaN(date.getTime())) return ''
  const day = `${MONTHS[date.getMonth()]} ${date.getDate()}, ${date.getFullYear()}`
  const hour = date.getHours()
  const minutes = String(date.getMinutes()).padStart(2, '0')
  // Hours 0 and 12 both leave 0 after the division and become 12; 21 becomes 9 PM.
  return `${day}, ${hour % 12 || 12}:${minutes} ${hour < 12 ? 'AM' : 'PM'}`
}
