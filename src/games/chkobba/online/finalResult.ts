import { z } from 'zod'
import { getTargetWinner } from '../../targetWinner'
import type { ChkobbaScores } from '../matchSchema'
import type { ChkobbaOnlineMatch } from './liveMatch'

const scoreSchema = z.int().min(0)

/** One player's row among the results of a match. `team` is their side, and `team_score` its score. */
export const chkobbaResultRowSchema = z.object({
  completed_at: z.string(),
  opponent_score: scoreSchema,
  team_score: scoreSchema,
  team: z.enum(['nous', 'houma']),
})

export type ChkobbaFinalResult = { finishedAt: string; scores: ChkobbaScores }

export function readFinalResult(row: unknown): ChkobbaFinalResult | null {
  const { data: result } = chkobbaResultRowSchema.safeParse(row)
  if (!result) return null
  const { team_score: own, opponent_score: other } = result
  return {
    finishedAt: result.completed_at,
    scores: result.team === 'nous' ? { nous: own, houma: other } : { nous: other, houma: own },
  }
}

/** The end of a match whose last steps this phone has missed. Null for a result that can't have ended it. */
export function recoveredChkobbaMatch(
  match: ChkobbaOnlineMatch,
  { finishedAt, scores }: ChkobbaFinalResult,
): ChkobbaOnlineMatch | null {
  const winnerTeam = getTargetWinner(scores, match.targetScore)
  return (
    winnerTeam && {
      ...match,
      scores,
      winnerTeam,
      status: 'finished',
      turnSeat: null,
      turnExpiresAt: null,
      updatedAt: finishedAt,
    }
  )
}
