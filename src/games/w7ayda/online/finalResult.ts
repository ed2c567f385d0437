import { z } from 'zod'
import { unoRoundResultSchema, unoScoresSchema } from '../matchSchema'
import type { UnoOnlineMatch } from './liveMatch'

/** The end of a match as the results keep it. */
const finalResultSchema = z.object({
  matchId: z.uuid(),
  finishedAt: z.iso.datetime(),
  result: unoRoundResultSchema,
  roundNumber: z.int().min(1),
  scores: unoScoresSchema,
  winnerSeat: z.int().min(0).max(9),
})

export type UnoFinalResult = z.infer<typeof finalResultSchema>

export const readFinalResult = (stored: unknown): UnoFinalResult | null =>
  finalResultSchema.safeParse(stored).data ?? null

/** The end of a match whose last steps this phone has missed. The cards stay as they were last seen. */
export const recoveredW7aydaSnapshot = (
  snapshot: UnoOnlineMatch,
  { finishedAt, matchId, result, roundNumber, scores, winnerSeat }: UnoFinalResult,
): UnoOnlineMatch => ({
  ...snapshot,
  id: matchId,
  roundNumber,
  roundResult: result,
  scores,
  status: 'finished',
  turnExpiresAt: null,
  updatedAt: finishedAt,
  winnerSeat,
})
