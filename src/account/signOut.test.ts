/*
 * Signs a player out against a test backend that records the requests, and looks at what is left
 * in the session store. The modules around `signOutPlayer` are mocked, and each test puts its own
 * backend into `current` before it starts.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { createTestBackend, json, sessionOf } from '@/core/backendFixture'
import { signOutPlayer } from './signOut'

type Backend = ReturnType<typeof createTestBackend>
/**
 * Vitest moves `vi.mock` above the other statements, so what its factories use has to be hoisted
 * too.
 */
const backend = vi.hoisted(() => ({ current: null as unknown as Backend }))

vi.mock('@/core/backendClient', async () => ({
  sessionStore: (await import('@/platform/memoryStoreFixture')).createMemoryStore(),
  // A getter, so that the backend of the running test is looked up at each use.
  get backendClient() {
    return backend.current.client
  },
  readStoredSession: () => backend.current.readStored(),
}))

vi.mock('@/platform/installedApp', () => ({ installedApp: { platform: 'android' } }))
vi.mock('@/platform/notifications', () => ({}))
vi.mock('@/platform/storage', async () => ({
  storage: (await import('@/platform/memoryStoreFixture')).createMemoryStore({
    'Tarvelo:push-token': 'this-phone',
  }),
}))

// Only the timeouts are faked. `Date.now()` stays real, and sign-out compares it with the
// session's expiry.
beforeEach(() => vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] }))
afterEach(() => vi.useRealTimers())

test('the backend hears of it, and the session is gone', async () => {
  backend.current = createTestBackend(() => json(true), sessionOf('amel'))
  await signOutPlayer()
  expect(await backend.current.readStored()).toBeNull()
  // Sorted, because the three requests go out together. The full list also shows that removing the
  // session locally sends no second logout.
  expect(backend.current.requests.toSorted()).toEqual([
    '/auth/v1/logout?scope=local',
    '/rest/v1/rpc/release_active_client',
    '/rest/v1/rpc/unregister_push_device',
  ])
})

test('a phone that is two hours ahead keeps its session until it ends it', async () => {
  const session = sessionOf('amel')
  backend.current = createTestBackend(path =>
    path.includes('/logout')
      ? new Response(null, { status: 204 })
      : json(path.includes('/token') ? { ...session, expires_at: session.expires_at - 7_200 } : true),
  )
  const { client, requests } = backend.current
  await client.auth.signInWithPassword({ email: 'amel@tarvelo.test', password: 'couscous' })
  await signOutPlayer()
  // No refresh appears between the two, and the logout is sent, which sign-out skips for a session
  // it takes as expired.
  expect(requests.filter(path => path.includes('/auth/'))).toEqual([
    '/auth/v1/token?grant_type=password',
    '/auth/v1/logout?scope=local',
  ])
})

test('a network that says nothing holds nobody for more than three seconds', async () => {
  backend.current = createTestBackend(() => new Promise(() => {}), sessionOf('amel'))
  // Not awaited yet: the requests never settle, and the deadline passes only when the fake clock
  // is moved.
  const leaving = signOutPlayer()
  await vi.advanceTimersByTimeAsync(2999)
  expect(await backend.current.readStored()).not.toBeNull()
  await vi.advanceTimersByTimeAsync(1)
  await leaving
  expect(await backend.current.readStored()).toBeNull()
})
