import type { SupabaseClient } from '@supabase/supabase-js'
import { isExpired, parseStoredSession } from '@/core/authState'
import { backendClient, readStoredSession } from '@/core/backendClient'
import { TIMED_OUT, withDeadline } from '@/core/deadline'
import { callProcedure } from '@/core/procedures'
import { unregisterPushDevice } from '@/services/push/pushDevice'

/** Sign-out waits no longer than this for the backend. */
const SIGN_OUT_WAIT_MS = 3000

let signingOut = false

/** Meanwhile the backend's answers say what the player knows: that the session is over. */
export const isSigningOut = () => signingOut

/** The only sign-out: tells the backend, and removes the session from the device whether or not that answers. */
export function signOutPlayer() {
  signingOut = true
  return endSession().finally(() => {
    signingOut = false
  })
}

async function endSession() {
  const session = await readStoredSession().then(parseStoredSession, () => null)
  const requests = new AbortController()
  const { signal } = requests
  const told = Promise.allSettled([
    unregisterPushDevice(signal),
    callProcedure('release_active_client', { p_app_scope: 'game' }, { signal }),
    session &&
      !isExpired(session, Date.now()) &&
      backendClient.auth.admin.signOut(session.access_token, 'local'),
  ])
  if ((await withDeadline(told, SIGN_OUT_WAIT_MS)) === TIMED_OUT) requests.abort()
  await removeSessionLocally(backendClient.auth)
}

/** The client's public `signOut` makes another request. Its private `_removeSession` does not. */
async function removeSessionLocally(auth: SupabaseClient['auth']) {
  const ownRemoval: unknown = Reflect.get(auth, '_removeSession')
  if (typeof ownRemoval === 'function') await ownRemoval.call(auth)
  else await auth.signOut({ scope: 'local' })
}
