import { z } from 'zod'
import { callProcedure } from '@/core/procedures'

export const gamePointsSummarySchema = z.object({
  balance: z.int().min(0),
  claimedToday: z.boolean(),
  nextClaimPoints: z.int().min(0),
  /** The server's day. */
  today: z.string(),
  nextClaimAt: z.string(),
})
export type GamePointsSummary = z.infer<typeof gamePointsSummarySchema>

/** The answer to a daily claim: the points after it, and what it brought. */
export const dailyClaimResultSchema = gamePointsSummarySchema.extend({
  claimed: z.boolean(),
  claimedPoints: z.int().nullable().default(null),
})

export const pointsKeys = {
  all: ['points'],
  summary: (userId = 'guest') => ['points', 'summary', userId],
}

export async function fetchGamePoints(): Promise<GamePointsSummary> {
  const data = await callProcedure('read_my_game_points')
  return gamePointsSummarySchema.parse(data)
}
