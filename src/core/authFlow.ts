/*
 * Holds one AuthState and passes its changes on to the persister, the cache and the two callbacks.
 * At start the device's stored session and the client's own answer race, and whichever comes
 * second is weighed against the state that the first one left. Auth events go through the same
 * move function, while a read without the token only adjusts the hold on saving. When the network
 * returns, a renewal is started, whose outcome comes back as an auth event.
 */
import { isAuthRetryableFetchError, type SupabaseClient } from '@supabase/supabase-js'
import { onlineManager, type QueryClient } from '@tanstack/react-query'
import { onAnonymousRead } from './anonymousReads'
import {
  type AuthState,
  authStateAfterAnonymousRead,
  authStateAfterEvent,
  authStateAfterLoad,
  authStateAfterWait,
  holdsSavedReads,
  initialAuthState,
  parseStoredSession,
  type PlayerUser,
  shouldRefetchAfter,
} from './authState'
import { startRenewal } from './sessionRenewal'

type Parts = {
  client: SupabaseClient
  clientKey: string
  readStoredSession: () => Promise<string | null>
  cache: QueryClient
  persister: { setHeld: (held: boolean) => void; setUser: (userId: string | null) => void }
  onState: (state: AuthState) => void
  /** Called once for each player who is found signed in, on the next tick. */
  onUser: (user: PlayerUser) => void
}

/** Works out who is signed in, and keeps everything that depends on it in step. Returns a function that stops it. */
export function followAuth(parts: Parts): () => void {
  const { client, clientKey, readStoredSession, cache, persister, onState, onUser } = parts
  let state = initialAuthState
  let lastUserId: string | null = null
  let stopped = false

  const move = (next: AuthState) => {
    // The state functions return the same object when nothing changes, so identity is enough to
    // skip a repeat. The flag stops timers and answers that arrive after the end.
    if (stopped || next === state) return
    const before = state
    state = next
    onState(next)
    const user = next.session?.user ?? null
    persister.setHeld(holdsSavedReads(next))
    persister.setUser(user?.id ?? null)
    // The delay lets an auth callback finish before onUser can call the client. Signing out resets
    // lastUserId, so the same player is announced again at the next sign-in.
    if (user && user.id !== lastUserId) setTimeout(onUser, 0, user)
    lastUserId = user?.id ?? null
    if (shouldRefetchAfter(before, next)) setTimeout(() => cache.invalidateQueries(), 0)
  }

  const storedSession = () => readStoredSession().then(parseStoredSession, () => null)

  const showStoredSession = async () => {
    const stored = await storedSession()
    // The state is read when the timer fires, so a backend answer that came first wins.
    if (stored) setTimeout(() => move(authStateAfterWait(state, stored)), 0)
  }

  const askBackend = async () => {
    const { data, error } = await client.auth.getSession()
    // The stored session matters only after an error. No session without an error simply means
    // signed out.
    const stored = !data.session && error ? await storedSession() : null
    const unreachable = isAuthRetryableFetchError(error)
    move(authStateAfterLoad(state, { session: data.session, unreachable, stored }))
  }

  void showStoredSession()
  askBackend().catch(() => {
    move(authStateAfterLoad(state, { session: null, unreachable: false, stored: null }))
  })

  const { data } = client.auth.onAuthStateChange((event, session) => {
    move(authStateAfterEvent(state, event, session))
    // A guest must not join a topic with the last player's token.
    const token = event === 'SIGNED_OUT' ? clientKey : session?.access_token
    // Timers with equal delays run in order, so the client key of a sign-out follows the token of
    // a renewal just before it.
    if (token) setTimeout(() => client.realtime.setAuth(token), 0)
    if (event === 'SIGNED_OUT') cache.clear()
  })

  // Bypasses move: onState isn't told, because only saving changes.
  const stopAnonymousReads = onAnonymousRead(() => {
    state = authStateAfterAnonymousRead(state)
    persister.setHeld(holdsSavedReads(state))
  })

  const stopOnline = onlineManager.subscribe(online => {
    if (online) startRenewal(client)
  })

  return () => {
    // Set first, as unsubscribing doesn't cancel timers that are already waiting.
    stopped = true
    data.subscription.unsubscribe()
    stopAnonymousReads()
    stopOnline()
  }
}
