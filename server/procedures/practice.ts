/*
 * Records a practice deal with its game, difficulty, player count and rules.
 */
import { z } from 'zod'
import { gameKey } from '../progress/gameResults'
import { procedure } from '../state/call'

export const practiceProcedures = {
  /** Counts the deals of practice games. They move no points and no ranks. */
  record_practice_session: procedure(
    {
      p_difficulty: z.enum(['easy', 'medium', 'hard']),
      p_game_key: gameKey,
      p_players: z.int().min(2).max(10),
      p_rules: z.record(z.string(), z.unknown()),
    },
    ({ db, player }, args) => {
      // The rules are stored as the phone sent them, and the range of 2 to 10 players is the same
      // for every game.
      db.insert('practice_sessions', {
        user_id: player.id,
        game_key: args.p_game_key,
        difficulty: args.p_difficulty,
        players: args.p_players,
        rules: args.p_rules,
      })
      return true
    },
  ),
}
