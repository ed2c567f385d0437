/*
 * Brings answers of different shapes into one record with figures for each game. Reading is
 * lenient: a missing or malformed figure becomes 0, and an unusable answer leaves its game with
 * empty figures.
 */
import { z } from 'zod'
import type { GameKey } from '@/model/games'

/**
 * The fallback works per figure, so one bad value does not cost the rest of its row.
 */
const count = z.number().catch(0)

const statsSchema = z
  .object({ games_played: count, wins: count, points: count, current_streak: count, best_streak: count })
  .transform(row => ({
    gamesPlayed: row.games_played,
    wins: row.wins,
    points: row.points,
    currentStreak: row.current_streak,
    bestStreak: row.best_streak,
  }))

export type GameStats = z.infer<typeof statsSchema>
export type StatsByGame = Record<GameKey, GameStats>

/**
 * Parsing an empty object makes each figure fall back to 0.
 */
export const emptyGameStats: GameStats = statsSchema.parse({})

export const emptyStatsByGame = (): StatsByGame => ({
  chkobba: emptyGameStats,
  rami: emptyGameStats,
  belote: emptyGameStats,
  w7ayda: emptyGameStats,
})

/** The games whose figures are rows of a table. The others have a procedure each. */
export const tableStatsGames = ['chkobba', 'belote'] as const

/**
 * Loose, so that the figure columns survive this parse. A plain object schema would strip them,
 * and the row would read as all zeros.
 */
const tableRowSchema = z.looseObject({ game_key: z.enum(tableStatsGames) })

type Answers = { tableRows: unknown; rami: unknown; w7ayda: unknown }

export function mergeGameStats({ tableRows, rami, w7ayda }: Answers): StatsByGame {
  const stats = emptyStatsByGame()
  for (const payload of Array.isArray(tableRows) ? tableRows : []) {
    const row = tableRowSchema.safeParse(payload)
    // A row of an unlisted game is skipped; a later row of the same game replaces the earlier one.
    if (row.success) stats[row.data.game_key] = statsSchema.parse(row.data)
  }
  return { ...stats, rami: readStats(rami), w7ayda: readStats(w7ayda) }
}

/** A procedure gives its row alone or as the first of a list. */
const readStats = (answer: unknown) =>
  statsSchema.catch(emptyGameStats).parse(Array.isArray(answer) ? answer[0] : answer)

/** In whole percent. */
export const winRate = ({ gamesPlayed, wins }: GameStats) =>
  gamesPlayed > 0 ? Math.round((wins / gamesPlayed) * 100) : 0
