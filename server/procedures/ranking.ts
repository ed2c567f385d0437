/*
 * Answers with standings straight from the database: balances of all time, winnings of the current
 * week and one player's past awards. The boards share one check on their length. Awards need a
 * signed-in caller, and without one the falsy player itself is the answer.
 */
import { z } from 'zod'
import { weekInTunis, weekLeaders } from '../progress/weeks'
import { procedure } from '../state/call'

const board = { p_limit: z.int().min(1).max(100) }

/** The two boards, which guests may read too, and the awards of past weeks. */
export const rankingProcedures = {
  top_game_points_leaderboard: procedure(board, ({ db }, args) =>
    db.all(
      `select row_number() over (order by balance desc, username) as rank,
         user_id, username, coalesce(display_name, username) as display_name, avatar_color, avatar_url,
         balance as game_points
       from game_points join profiles on id = user_id
       where balance > 0 and role = 'player' order by rank limit $p_limit`,
      args,
    ),
  ),

  weekly_game_points_leaderboard: procedure(board, ({ db }, { p_limit }) => {
    // The week turns at 23:00 UTC on Sunday, so from that instant the board starts out empty.
    const { start, endsAt } = weekInTunis(new Date())
    // The end travels on each row, so an empty board carries none.
    return weekLeaders(db, start, p_limit).map(row => ({ ...row, week_ends_at: endsAt }))
  }),

  read_weekly_awards: procedure(
    { p_user_id: z.string() },
    (call, args) =>
      call.player &&
      call.db.all(
        `select week_start, place, prize_points, week_points from weekly_awards
         where user_id = $p_user_id order by week_start desc`,
        args,
      ),
  ),
}
