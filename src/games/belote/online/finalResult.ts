import type { Team } from '@/model/teams'
import { type BeloteScores, beloteTerminalRowSchema } from '../matchSchema'
import type { BeloteOnlineMatch } from './liveMatch'

export type BeloteFinalResult = { finishedAt: string; scores: BeloteScores; winnerTeam: Team }

/** Reads one player's row among the results. Null for a tie, which can't have ended the match. */
export function readFinalResult(row: unknown): BeloteFinalResult | null {
  const { data: result } = beloteTerminalRowSchema.safeParse(row)
  if (!result || result.team_score === result.opponent_score) return null
  const { team_score: own, opponent_score: other } = result
  const scores = result.team === 'nous' ? { nous: own, houma: other } : { nous: other, houma: own }
  return {
    finishedAt: result.completed_at,
    scores,
    winnerTeam: scores.nous > scores.houma ? 'nous' : 'houma',
  }
}

/** The end of a match whose last steps this phone has missed. */
export const recoveredBeloteMatch = (
  match: BeloteOnlineMatch,
  { finishedAt, scores, winnerTeam }: BeloteFinalResult,
): BeloteOnlineMatch => ({
  ...match,
  phase: 'finished',
  roundResult: null,
  scores,
  turnSeat: null,
  turnExpiresAt: null,
  updatedAt: finishedAt,
  winnerTeam,
})
