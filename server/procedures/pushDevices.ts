/*
 * Keeps the list of phones that push messages go to, one row per token. Registering claims the
 * token for the calling player, and unregistering removes it only while it is still theirs.
 */
import { z } from 'zod'
import { dayInTunis } from '../progress/gamePoints'
import { procedure } from '../state/call'

export const pushDeviceProcedures = {
  // A phone can change hands without a sign-out, so a token belongs to whoever registered it last.
  register_push_device: procedure(
    {
      p_token: z.string().trim().min(1),
      p_platform: z.enum(['android', 'ios']),
      p_app_version: z.string().nullable(),
      p_app_version_code: z.int().positive().nullable(),
      p_locale: z.string(),
    },
    ({ db, player }, { p_token, p_app_version_code }) => {
      // A token already in the table keeps its reminded_on: the conflict clause changes only owner
      // and version, so today's date goes into new rows alone.
      db.insert(
        'push_devices',
        {
          token: p_token,
          user_id: player.id,
          version_code: p_app_version_code,
          reminded_on: dayInTunis(new Date()).today,
        },
        '(token) do update set user_id = excluded.user_id, version_code = excluded.version_code',
      )
      return null
    },
  ),

  unregister_push_device: procedure({ p_token: z.string() }, ({ db, player }, { p_token }) => {
    // Once the token has passed to another player, this deletes nothing and the answer is still
    // null.
    db.run('delete from push_devices where token = $p_token and user_id = $id', { p_token, id: player.id })
    return null
  }),
}
