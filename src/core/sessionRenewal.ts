import { isAuthApiError, type SupabaseClient } from '@supabase/supabase-js'

/** Starts the renewal that runs by itself while the application is in front, and renews at once if need be. */
export function startRenewal({ auth }: SupabaseClient) {
  // After a failure the client waits a minute before it asks again. The network may be back sooner.
  Reflect.set(auth, 'lastRefreshFailure', null)
  void auth.startAutoRefresh()
}

/** Refreshes the access token after a server has refused it. Null when that fails. */
export async function renewToken({ auth }: SupabaseClient, refused: string): Promise<string | null> {
  const current = await auth.getSession()
  const token = current.data.session?.access_token
  // Another request met the same refusal and was quicker.
  if (token && token !== refused) return token

  const { data, error } = await auth.refreshSession()
  // Both tokens are refused, so the session is over, although the device's clock would give it some time yet.
  if (isAuthApiError(error)) await auth.signOut({ scope: 'local' })
  return data.session?.access_token ?? null
}
