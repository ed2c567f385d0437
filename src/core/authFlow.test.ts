/*
 * Runs followAuth against a test backend, a real QueryClient and a persister over a memory store.
 * start wires them together and records each state and each announced player, and the tests then
 * move a fake clock to let timers and saves happen. Each test calls stop at its end, because
 * onlineManager is shared by them all.
 */
import { onlineManager, QueryClient } from '@tanstack/react-query'
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { createMemoryStore } from '@/platform/memoryStoreFixture'
import { followAuth } from './authFlow'
import type { AuthState } from './authState'
import { CLIENT_KEY, createTestBackend, json, refusedRenewal, sessionOf } from './backendFixture'
import { createQueryPersister, PERSISTED_CACHE_KEY } from './queryPersistence'

beforeEach(() => {
  // followAuth puts part of its work on timers, so a test decides when that work runs.
  vi.useFakeTimers()
  vi.spyOn(console, 'warn').mockImplementation(() => {})
})
afterEach(() => vi.useRealTimers())

/** The application as it starts on a phone that holds the given session, or none. */
function start(answer: Parameters<typeof createTestBackend>[0], stored: object | null) {
  const backend = createTestBackend(answer, stored)
  const cache = new QueryClient()
  const storage = createMemoryStore()
  const persister = createQueryPersister({ cache, storage, build: 'test', savedUserId: async () => null })
  const states: AuthState[] = []
  const users: string[] = []
  const stop = followAuth({
    client: backend.client,
    clientKey: CLIENT_KEY,
    readStoredSession: backend.readStored,
    cache,
    persister,
    onState: state => states.push(state),
    onUser: user => users.push(user.id),
  })
  // Puts a profile in the cache and moves the clock 3 seconds on, which gives the persister time
  // to save it.
  const readProfile = async (name: string) => {
    cache.setQueryData(['profile', 'me', 'amel'], { name })
    await vi.advanceTimersByTimeAsync(3_000)
  }
  return {
    ...backend,
    cache,
    users,
    stop,
    readProfile,
    savedCache: () => storage.records.get(PERSISTED_CACHE_KEY),
    seen: () => states.map(({ status, offline }) => (offline ? `${status} offline` : status)),
    // 10 ms is enough for the timers that followAuth sets with a delay of 0.
    wait: (ms = 10) => vi.advanceTimersByTimeAsync(ms),
  }
}

test('a fresh phone is signed out, and signing in announces the player once', async () => {
  const app = start(() => json(sessionOf('amel')), null)
  await app.wait()
  // 'loading' is missing because onState hears of changes only, not of the initial state.
  expect(app.seen()).toEqual(['signedOut'])
  await app.client.auth.signInWithPassword({ email: 'amel@tarvelo.test', password: 'couscous' })
  await app.client.auth.refreshSession()
  await app.wait()
  expect(app.seen().at(-1)).toBe('signedIn')
  // The renewal reports a new session, but the same id isn't announced again.
  expect(app.users).toEqual(['amel'])
  expect(app.client.realtime.accessTokenValue).toBe(sessionOf('amel').access_token)
  app.stop()
})

test('signing out leaves nothing of the player: no cache, no saved cache, no token for the topics', async () => {
  const app = start(() => json(sessionOf('amel', 2)), sessionOf('amel'))
  await app.wait()
  await app.readProfile('Amel')
  // Proves that there was a saved cache, without which the check after signing out would mean
  // nothing.
  expect(app.savedCache()).toContain('Amel')
  // A renewal just before must not hand its token on afterwards.
  await app.client.auth.refreshSession()
  await app.client.auth.signOut({ scope: 'local' })
  await app.wait()
  expect(app.seen().at(-1)).toBe('signedOut')
  expect(app.cache.getQueryCache().getAll()).toEqual([])
  expect(app.savedCache()).toBeUndefined()
  // The client key takes the place of the player's token.
  expect(app.client.realtime.accessTokenValue).toBe(CLIENT_KEY)
  app.stop()
})

test('an outage at start keeps the player signed in, saves nothing meanwhile and reads again after it', async () => {
  let isOut = true
  const app = start(
    () => (isOut ? json({ message: 'Try later' }, 503) : json(sessionOf('amel', 2))),
    sessionOf('amel', 1, -60),
  )
  await app.wait()
  // This is the device's stored session, shown before the backend has given a usable answer.
  expect(app.seen()).toEqual(['signedIn offline'])
  await app.wait(30_000)
  expect(app.seen().at(-1)).toBe('signedIn offline')
  await app.readProfile("a guest's view")
  // An offline state holds saving, so three seconds are not enough here to write the profile.
  expect(app.savedCache()).toBeUndefined()

  isOut = false
  // onlineManager tells its subscribers of changes only, so it has to go offline before going
  // online can start a renewal.
  onlineManager.setOnline(false)
  onlineManager.setOnline(true)
  await app.wait()
  expect(app.seen().at(-1)).toBe('signedIn')
  // The state during the outage had guestReads set, and the same player came back, so move
  // invalidated the cache.
  expect(app.cache.getQueryState(['profile', 'me', 'amel'])?.isInvalidated).toBe(true)
  expect(app.users).toEqual(['amel'])
  app.stop()
})

test('a refused renewal at start signs the player out', async () => {
  const app = start(refusedRenewal, sessionOf('amel', 1, -60))
  await app.wait(100)
  // Only the last state is checked, since the stored session may be shown as offline before the
  // refusal arrives.
  expect(app.seen().at(-1)).toBe('signedOut')
  expect(await app.readStored()).toBeNull()
  app.stop()
})
