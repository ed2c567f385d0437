/*
 * Turns the backend's raw answers about the ranking into typed boards and awards. `boardRows`
 * accepts or refuses the answer as a whole, `readableRows` checks it row by row, and `toEntry`
 * gives the rows of both boards one shape, so the screens need not know which board an entry came
 * from. The entries leave sorted by rank. `splitPodium` then cuts a board in two, and
 * `podiumSeats` takes the first part and lays it out from left to right.
 */
import { z } from 'zod'

export const LEADERBOARD_SIZE = 50

export type Place = 1 | 2 | 3

/**
 * `rank` may come as a number or as a numeric string: "3" becomes 3, while "" becomes 0 and "abc"
 * becomes NaN, and both of those fail the check, which drops the row.
 */
const playerRowSchema = z.object({
  rank: z.union([z.number(), z.string().transform(Number)]).pipe(z.int().positive()),
  user_id: z.string().min(1),
  username: z.string(),
  display_name: z.string().trim(),
  avatar_color: z.string().nullish(),
  avatar_url: z.string().nullish(),
})
type PlayerRow = z.infer<typeof playerRowSchema>

const allTimeRowSchema = playerRowSchema.extend({ game_points: z.int().min(0) })
const weekRowSchema = playerRowSchema.extend({
  week_points: z.int().positive(),
  week_ends_at: z.string().min(1),
})

/**
 * The fallbacks use `||` rather than `??`, so that an empty string falls back too: a display name
 * of spaces was trimmed to "" by the schema and shows the username.
 */
const toEntry = (row: PlayerRow, gamePoints: number) => ({
  rank: row.rank,
  userId: row.user_id,
  username: row.username,
  displayName: row.display_name || row.username,
  avatarColor: row.avatar_color || 'bg-red',
  avatarUrl: row.avatar_url || null,
  gamePoints,
})

/** A player on either board. The points are their balance (all time) or their winnings (weekly). */
export type LeaderboardEntry = ReturnType<typeof toEntry>

export type WeeklyBoard = { entries: LeaderboardEntry[]; endsAt: string | null }

/**
 * Sorts a copy, so the caller's array keeps its order. Entries of equal rank stay as they were.
 */
const byRank = (entries: LeaderboardEntry[]) => entries.toSorted((a, b) => a.rank - b.rank)

/** One odd row must not hide the others. */
const readableRows = <Row>(rows: unknown[], schema: z.ZodType<Row>) =>
  rows.map(row => schema.safeParse(row).data).filter(row => row !== undefined)

/** The readable rows in the answer's order; of a player listed twice, only the first row. */
function boardRows<Row extends PlayerRow>(answer: unknown, procedure: string, schema: z.ZodType<Row>) {
  // A null answer counts as an empty board, but any other value that is not a list throws, which
  // puts the query in its error state.
  const list = answer ?? []
  if (!Array.isArray(list)) throw new Error(`${procedure} did not answer a list.`)
  const rows = readableRows(list, schema)
  return rows.filter(row => row === rows.find(first => first.user_id === row.user_id))
}

export function parseLeaderboard(answer: unknown): LeaderboardEntry[] {
  const rows = boardRows(answer, 'top_game_points_leaderboard', allTimeRowSchema)
  return byRank(rows.map(row => toEntry(row, row.game_points)))
}

export function parseWeeklyLeaderboard(answer: unknown): WeeklyBoard {
  const rows = boardRows(answer, 'weekly_game_points_leaderboard', weekRowSchema)
  // The end of the week comes from the first readable row, so a board without rows has none.
  return {
    entries: byRank(rows.map(row => toEntry(row, row.week_points))),
    endsAt: rows.at(0)?.week_ends_at ?? null,
  }
}

const awardSchema = z
  .object({
    week_start: z.string().min(1),
    place: z.literal([1, 2, 3]),
    prize_points: z.int().positive(),
    week_points: z.int().positive(),
  })
  .transform(row => ({
    weekStart: row.week_start,
    place: row.place,
    prizePoints: row.prize_points,
    weekPoints: row.week_points,
  }))

export type WeeklyAward = z.infer<typeof awardSchema>

/** The latest first, as the backend answers. */
export const parseWeeklyAwards = (answer: unknown): WeeklyAward[] =>
  Array.isArray(answer) ? readableRows(answer, awardSchema) : []

/** How many first, second and third places. */
export const placeCounts = (awards: WeeklyAward[]) =>
  [1, 2, 3].map(place => awards.filter(award => award.place === place).length)

export function splitPodium(entries: LeaderboardEntry[]) {
  // The cut goes by position after sorting, not by the rank's value.
  const sorted = byRank(entries)
  return { podium: sorted.slice(0, 3), rest: sorted.slice(3) }
}

/** From left to right: the winner stands in the middle. */
export const PODIUM_ORDER: Place[] = [2, 1, 3]

export type PodiumSeat = { place: Place; entry: LeaderboardEntry | null }

/**
 * A place is one more than its index: with two players the seats are 2, 1 and 3, and the third has
 * a null entry. An empty podium gives no seats at all.
 */
export const podiumSeats = (podium: LeaderboardEntry[]): PodiumSeat[] =>
  podium.length === 0 ? [] : PODIUM_ORDER.map(place => ({ place, entry: podium.at(place - 1) ?? null }))
