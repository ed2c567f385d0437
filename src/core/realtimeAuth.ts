import type { SupabaseClient } from '@supabase/supabase-js'

export const REALTIME_AUTH_WAIT_MS = 3_000

/** Gives the realtime connection the token of the moment: the player's, or the client key for a guest. */
export async function prepareRealtimeAuth(
  { auth, realtime }: SupabaseClient,
  clientKey: string,
  waitMs = REALTIME_AUTH_WAIT_MS,
) {
  let timer: ReturnType<typeof setTimeout> | undefined
  const tooLate = new Promise<null>(resolve => {
    timer = setTimeout(resolve, waitMs, null)
  })
  try {
    const answer = await Promise.race([auth.getSession(), tooLate])
    // Without an answer, nobody knows who is signed in: the connection keeps the token that it has.
    if (!answer || answer.error) return
    const token = answer.data.session?.access_token ?? clientKey
    if (token !== realtime.accessTokenValue) await realtime.setAuth(token)
  } finally {
    clearTimeout(timer)
  }
}
