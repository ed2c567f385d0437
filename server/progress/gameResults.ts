import { z } from 'zod'
import type { GameKey } from '@/model/games'
import type { Database } from '../state/database'

export const gameKey = z.enum(['chkobba', 'rami', 'belote', 'w7ayda'] satisfies GameKey[])

/** How a finished match came out for one player. */
export type Outcome = { won: boolean; result_snapshot?: object } & (
  | { team: 'nous' | 'houma'; team_score: number; opponent_score: number }
  | { player_score: number; winner_score: number; placement: number }
)

/** What one player takes home from a finished match, as their history shows it. */
export type Result = Outcome & {
  match_id: string
  user_id: string
  game_key: GameKey
  room_id: string
  room_name: string
  room_code: string
  completed_at: string
}

const WIN_POINTS = 3

/** Writes a result into the player's history and record. */
export function recordResult(db: Database, result: Result) {
  const { user_id, game_key, won } = result
  db.insert('game_results', result)
  db.insert('game_stats', { user_id, game_key }, 'do nothing')
  db.run(
    `update game_stats set
       games_played = games_played + 1,
       wins = wins + $won,
       points = points + $won * ${WIN_POINTS},
       current_streak = (current_streak + 1) * $won,
       best_streak = max(best_streak, (current_streak + 1) * $won)
     where user_id = $user_id and game_key = $game_key`,
    { user_id, game_key, won },
  )
}
