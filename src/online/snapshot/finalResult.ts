import { z } from 'zod'
import { throwIfError } from '@/core/errors'
import { t } from '@/messages'
import type { GameKey } from '@/model/games'
import { type Team, teams } from '@/model/teams'
import type { MatchSnapshot, OnlineAdapter } from '../adapter'

/** Where the end of a match stands in a player's row among the results. */
type ResultRow<Result> = { columns: string; schema: z.ZodType<Result> }

export type TeamResult = { finishedAt: string; scores: Record<Team, number> }

/** The row tells the scores from the side of its own player. */
export const teamResultRow: ResultRow<TeamResult> = {
  columns: 'completed_at, opponent_score, team, team_score',
  schema: z
    .object({
      completed_at: z.string(),
      opponent_score: z.int().min(0),
      team: z.enum(teams),
      team_score: z.int().min(0),
    })
    .transform(({ completed_at, opponent_score: other, team, team_score: own }) => ({
      finishedAt: completed_at,
      scores: team === 'nous' ? { nous: own, houma: other } : { nous: other, houma: own },
    })),
}

/** For games without teams, whose rows keep the last round whole. */
export const snapshotResultRow = <Result>(result: z.ZodType<Result>): ResultRow<Result> => ({
  columns: 'result_snapshot',
  schema: z.object({ result_snapshot: result }).transform(row => row.result_snapshot),
})

/** Finds the end of a match among the results. `finish` answers null for one that can't have ended it. */
export const recoverFromResults = <Snapshot extends MatchSnapshot, Result>(
  game: GameKey,
  { columns, schema }: ResultRow<Result>,
  finish: (held: Snapshot, result: Result) => Snapshot | null,
): OnlineAdapter<Snapshot>['recoverFinished'] => ({
  key: ({ snapshot, viewerId }) => [game, 'live', 'terminal', snapshot.id, viewerId],
  async read({ backend, signal, snapshot }) {
    const { data, error } = await backend
      .from('game_results')
      .select(columns)
      .eq('match_id', snapshot.id)
      .eq('game_key', game)
      .abortSignal(signal)
      .maybeSingle()
    throwIfError(error, `Could not recover the final ${t(`game.${game}`)} result.`)
    const result = schema.safeParse(data)
    return result.success ? finish(snapshot, result.data) : null
  },
})
