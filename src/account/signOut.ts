import type { SupabaseClient } from '@supabase/supabase-js'
import { isExpired, parseStoredSession } from '@/core/authState'
import { backendClient, readStoredSession } from '@/core/backendClient'
import { TIMED_OUT, withDeadline } from '@/core/deadline'
import { callProcedure } from '@/core/procedures'
import { unregisterPushDevice } from '@/services/push/pushDevice'

/** Nobody waits longer than this for the network in order to leave. */
const FAREWELL_MS = 3000

/** The one way out of an account: tells the backend, and leaves this device whether or not it has heard. */
export async function signOutPlayer() {
  const session = await readStoredSession().then(parseStoredSession, () => null)
  const farewell = new AbortController()
  const { signal } = farewell
  const told = Promise.allSettled([
    unregisterPushDevice(signal),
    callProcedure('release_active_client', { p_app_scope: 'game' }, { signal }),
    session &&
      !isExpired(session, Date.now()) &&
      backendClient.auth.admin.signOut(session.access_token, 'local'),
  ])
  if ((await withDeadline(told, FAREWELL_MS)) === TIMED_OUT) farewell.abort()
  await removeSessionLocally(backendClient.auth)
}

/** The client's public way out asks the network once more. Its own removal doesn't, but has no public name. */
async function removeSessionLocally(auth: SupabaseClient['auth']) {
  const ownRemoval: unknown = Reflect.get(auth, '_removeSession')
  if (typeof ownRemoval === 'function') await ownRemoval.call(auth)
  else await auth.signOut({ scope: 'local' })
}
