import { z } from 'zod'
import { profileSchema } from '@/home/profile/profileSchema'
import { claimDailyPoints, readGamePoints } from '../progress/gamePoints'
import { gameKey } from '../progress/gameResults'
import { procedure, type Call, Refusal } from '../state/call'

const recordOf =
  (game: string) =>
  ({ db, player }: Call) =>
    db.all(
      `select games_played, wins, points, current_streak, best_streak from game_stats
       where user_id = $id and game_key = $game`,
      { id: player.id, game },
    )

/** A player's profile, points, records and history. */
export const progressProcedures = {
  /** The table itself refuses a username that somebody else has. */
  update_own_profile: procedure(
    { p_username: z.string(), p_display_name: z.string(), p_avatar_color: z.string() },
    ({ db, player }, { p_username: username, p_display_name: displayName, p_avatar_color: avatarColor }) => {
      const fields = profileSchema.safeParse({ username, displayName, avatarColor })
      if (!fields.success) throw new Refusal('INVALID_PROFILE')
      db.run(
        `update profiles set username = $username, display_name = $displayName, avatar_color = $avatarColor
         where id = $id`,
        { ...fields.data, id: player.id },
      )
    },
  ),

  claim_daily_game_points: procedure({}, call => claimDailyPoints(call, call.player.id)),
  read_my_game_points: procedure({}, ({ db, player }) => readGamePoints(db, player.id)),

  // The records of chkobba and belote are read as a table.
  my_rami_profile_stats: procedure({}, recordOf('rami')),
  my_w7ayda_profile_stats: procedure({}, recordOf('w7ayda')),

  /** Newest first. A further page holds what lies strictly before the last match of the one above it. */
  my_game_match_history: procedure(
    {
      p_game: gameKey,
      p_limit: z.int().min(1).max(100),
      p_before_completed_at: z.string().nullish(),
      p_before_match_id: z.string().nullish(),
    },
    ({ db, player }, args) =>
      db.all(
        `select match_id, won, completed_at, room_id, room_name, room_code, team, team_score, opponent_score,
           player_score, winner_score, placement, game_key
         from game_results
         where user_id = $id and game_key = $p_game
           and ($p_before_completed_at is null
             or (completed_at, match_id) < ($p_before_completed_at, $p_before_match_id))
         order by completed_at desc, match_id desc limit $p_limit`,
        { p_before_completed_at: null, p_before_match_id: null, ...args, id: player.id },
      ),
  ),
}
