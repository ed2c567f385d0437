import { isAuthApiError, type Session, type SupabaseClient } from '@supabase/supabase-js'

/** Starts the renewal that runs by itself while the application is in front, and renews at once if need be. */
export function startRenewal({ auth }: SupabaseClient) {
  // After a failure the client waits a minute before it asks again. The network may be back sooner.
  Reflect.set(auth, 'lastRefreshFailure', null)
  void auth.startAutoRefresh()
}

/** Refreshes the access token after a server has refused it, and gives the session. Null when that fails. */
export async function renewToken({ auth }: SupabaseClient, refused: string): Promise<Session | null> {
  const readSession = async () => (await auth.getSession()).data.session
  const current = await readSession()
  // Another request met the same refusal and was quicker.
  if (current && current.access_token !== refused) return current

  const { data, error } = await auth.refreshSession()
  // Both tokens are refused, so the session is over, although the device's clock would give it some time yet. Another
  // may have begun meanwhile.
  if (isAuthApiError(error) && (await readSession())?.access_token === refused) {
    await auth.signOut({ scope: 'local' })
  }
  return data.session
}
