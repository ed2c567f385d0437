/*
 * Runs `startLeaseRun` on a fake clock against a made-up phone and backend, so that the renewals
 * every twenty seconds can be stepped through exactly. `phone` logs the claims that go out and
 * what the run reports back. A test changes the backend's answer or moves the application to the
 * front or back, lets time pass, and compares the logs.
 */
import type { AppStateStatus } from 'react-native'
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { createMemoryStore } from '@/platform/memoryStoreFixture'
import { readClientId } from './clientId'
import { startLeaseRun } from './leaseRun'

beforeEach(() => vi.useFakeTimers())
afterEach(() => vi.useRealTimers())

/** A signed-in phone whose backend answers as the test says. */
function phone({ state = 'active' as AppStateStatus, store = createMemoryStore() } = {}) {
  const claims: string[] = []
  const seen: (string | null)[] = []
  const names = new Set<string>()
  const listeners = new Set<(state: AppStateStatus) => void>()
  const appState = {
    currentState: state,
    addEventListener: (_type: string, listener: (state: AppStateStatus) => void) => {
      listeners.add(listener)
      return { remove: () => listeners.delete(listener) }
    },
  }
  // Kept in an object because tests replace `answer` while the run goes on, and `claim` looks it
  // up afresh each time.
  const backend = { answer: async (): Promise<unknown> => true }
  const run = startLeaseRun({
    appState: appState as never,
    readClientId: () => readClientId(store),
    claim: async (id, force) => {
      names.add(id)
      claims.push(force ? 'take' : 'renew')
      return backend.answer()
    },
    onObstacle: obstacle => seen.push(obstacle && obstacle.kind),
    onInvalid: () => seen.push('signed out'),
  })
  const turn = (next: AppStateStatus) => listeners.forEach(listener => listener(next))
  return { run, claims, seen, names, backend, turn, store }
}

/**
 * Even 0 ms lets waiting promises go on, so `later()` brings the first claim to its answer.
 */
const later = (ms = 0) => vi.advanceTimersByTimeAsync(ms)

test('takes the lease at once, and renews it only while the application is in front', async () => {
  const { claims, turn, run } = phone({ state: 'background' })
  await later(60_000)
  expect(claims).toEqual(['take'])
  turn('active')
  await later(19_999)
  expect(claims).toEqual(['take', 'renew'])
  await later(1)
  expect(claims).toHaveLength(3)
  turn('background')
  await later(60_000)
  expect(claims).toHaveLength(3)
  turn('active')
  // The claim of this last turn is already under way and still goes out, which makes four.
  // Stopping prevents the ones after it.
  run.stop()
  await later(60_000)
  expect(claims).toHaveLength(4)
})

test('an installation keeps one client id, also when two claims come first', async () => {
  const first = phone()
  // Comes before the first client id has been read, so both claims have to wait for the same
  // promise.
  first.turn('active')
  await later()
  const again = phone({ store: first.store })
  await later()
  expect(first.claims).toHaveLength(2)
  expect(new Set([...first.names, ...again.names]).size).toBe(1)
})

// Only a clear refusal becomes an obstacle. Null, an unknown word and a thrown error all turn into
// `unavailable`, which is reported as null.
test.each([
  { answer: false, sees: 'inactive' },
  { answer: { status: 'inactive' }, sees: 'inactive' },
  { answer: { status: 'review_required' }, sees: 'review' },
  { answer: { status: 'active' }, sees: null },
  { answer: { status: 'some new word' }, sees: null },
  { answer: null, sees: null },
  { answer: new Error('The backend is out of order.'), sees: null },
])('the answer $answer is seen as $sees', async ({ answer, sees }) => {
  const { backend, run, seen } = phone()
  await later()
  backend.answer = async () => {
    if (answer instanceof Error) throw answer
    return answer
  }
  await run.retry()
  expect(seen.at(-1)).toBe(sees)
})

test('"Try again" takes the lease only until it has once been granted; nothing else does', async () => {
  const { backend, run, turn, claims } = phone()
  backend.answer = async () => {
    throw new Error('The first claim is lost.')
  }
  await later()
  backend.answer = async () => ({ status: 'inactive' })
  await later(20_000)
  turn('active')
  backend.answer = async () => ({ status: 'active' })
  // The renewal from `turn` has no answer yet, so `granted` is still false and this retry takes
  // the lease. The next one finds it true and renews.
  await run.retry()
  await run.retry()
  expect(claims).toEqual(['take', 'renew', 'renew', 'take', 'renew'])
})

test('a session that is over signs the player out once, whatever is still on its way', async () => {
  const { backend, run, seen, turn, claims } = phone()
  await later()
  backend.answer = async () => ({ status: 'invalid' })
  // Both claims hear `invalid`. The first answer stops the run, and the second finds `over` set
  // and reports nothing.
  await Promise.all([run.retry(), run.retry()])
  turn('active')
  await later(60_000)
  expect(seen).toEqual([null, 'signed out'])
  expect(claims).toHaveLength(3)
})
