import type { SupabaseClient } from '@supabase/supabase-js'
import { isExpired, parseStoredSession } from '@/core/authState'
import { backendClient, readStoredSession } from '@/core/backendClient'
import { unregisterPushDevice } from '@/services/push/pushDevice'

/** Nobody waits longer than this for the network in order to leave. */
const FAREWELL_MS = 3000

/** The one way out of an account: tells the backend, and leaves this device whether or not it has heard. */
export async function signOutPlayer() {
  const session = await readStoredSession().then(parseStoredSession, () => null)
  const farewell = new AbortController()
  const { signal } = farewell
  const told = Promise.all([
    unregisterPushDevice(signal),
    backendClient.rpc('release_active_client', { p_app_scope: 'game' }).abortSignal(signal),
    session &&
      !isExpired(session, Date.now()) &&
      backendClient.auth.admin.signOut(session.access_token, 'local'),
  ])
  if (!(await settlesWithin(told, FAREWELL_MS))) farewell.abort()
  await removeSessionLocally(backendClient.auth)
}

/** True once the promise has settled, either way; false when the time is up first. */
export function settlesWithin(promise: Promise<unknown>, ms: number): Promise<boolean> {
  return new Promise(resolve => {
    const timer = setTimeout(resolve, ms, false)
    const settle = () => {
      clearTimeout(timer)
      resolve(true)
    }
    promise.then(settle, settle)
  })
}

/** The client's public way out asks the network once more. Its own removal doesn't, but has no public name. */
async function removeSessionLocally(auth: SupabaseClient['auth']) {
  const ownRemoval: unknown = Reflect.get(auth, '_removeSession')
  if (typeof ownRemoval === 'function') await ownRemoval.call(auth)
  else await auth.signOut({ scope: 'local' })
}
