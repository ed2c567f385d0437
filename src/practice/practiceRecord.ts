import { backendClient } from '@/core/backendClient'
import { callProcedure } from '@/core/procedures'
import type { GameKey } from '@/model/games'
import type { PracticeSetup } from './practiceSetup'

/** Tells the backend that a signed-in player was dealt a practice game. Fire and forget: errors are ignored. */
export async function recordPracticeSession(game: GameKey, setup: PracticeSetup): Promise<void> {
  try {
    const { data } = await backendClient.auth.getSession()
    if (!data.session) return
    await callProcedure('record_practice_session', {
      p_difficulty: setup.difficulty,
      p_game_key: game,
      p_players: setup.players,
      p_rules: setup.rules,
    })
  } catch {
    // Practice is played offline too.
  }
}
