import type { SupabaseClient } from '@supabase/supabase-js'
import { TIMED_OUT, withDeadline } from './deadline'

export const REALTIME_AUTH_WAIT_MS = 3_000

/** Gives the realtime connection the token of the moment: the player's, or the client key for a guest. */
export async function prepareRealtimeAuth(
  { auth, realtime }: SupabaseClient,
  clientKey: string,
  waitMs = REALTIME_AUTH_WAIT_MS,
) {
  const answer = await withDeadline(auth.getSession(), waitMs)
  // Without an answer, nobody knows who is signed in: the connection keeps the token that it has.
  if (answer === TIMED_OUT || answer.error) return
  const token = answer.data.session?.access_token ?? clientKey
  if (token !== realtime.accessTokenValue) await realtime.setAuth(token)
}
