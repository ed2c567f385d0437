/*
 * Plays the life of one phone over several starts: each makes a new cache and persister on the
 * same memory store, so only what was written carries over. Time is fake and begins at noon, which
 * makes save delays and ages exact. The tests then vary player, build, clock and record size, and
 * look at the restored cache or the saved text.
 */
import { QueryClient } from '@tanstack/react-query'
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { createMemoryStore } from '@/platform/memoryStoreFixture'
import { createQueryPersister, PERSIST_MAX_AGE_MS, PERSISTED_CACHE_KEY } from './queryPersistence'

const NOON = Date.parse('2026-01-01T12:00:00Z')
const KEY = ['points', 'summary', 'amel']

beforeEach(() => void vi.useFakeTimers({ now: NOON }))
afterEach(() => vi.useRealTimers())

type Start = { build?: string; savedUser?: string | null }

function phone() {
  const storage = createMemoryStore()
  const start = async ({ build = 'android/45', savedUser = 'amel' }: Start = {}) => {
    const cache = new QueryClient()
    const persister = createQueryPersister({ cache, storage, build, savedUserId: async () => savedUser })
    // Without this wait, a test could read the cache before the record has been put into it.
    await persister.restored
    return { cache, persister }
  }
  return { storage, start, saved: () => storage.records.get(PERSISTED_CACHE_KEY) }
}

/** A phone on which Amel had 120 points when she last closed the application. */
async function usedPhone() {
  const used = phone()
  const { cache, persister } = await used.start()
  // The player must be set first, since the persister ignores results that arrive while it knows
  // no user.
  persister.setUser('amel')
  cache.setQueryData(KEY, 120)
  cache.setQueryData(['rooms', 'lobby'], 'of no use later')
  // Lets the save delay run out. It also puts the next start 3 seconds after the data, so that
  // readThisRun can tell restored entries from new ones.
  await vi.advanceTimersByTimeAsync(3_000)
  return used
}

test('what a player sees first is there again after a restart, and known to be old', async () => {
  const { start, saved } = await usedPhone()
  expect(saved()).not.toContain('of no use later')
  const { cache, persister } = await start()
  expect(cache.getQueryData(KEY)).toBe(120)
  expect(persister.readThisRun(cache.getQueryState(KEY)!.dataUpdatedAt)).toBe(false)
  // The entry is only 3 seconds old, well under 30, so it is stale only because the restore marked
  // it invalidated.
  expect(cache.getQueryCache().find({ queryKey: KEY })!.isStaleByTime(30_000)).toBe(true)
  cache.setQueryData(KEY, 90)
  expect(persister.readThisRun(cache.getQueryState(KEY)!.dataUpdatedAt)).toBe(true)
})

test('a restored entry that no screen has read again is saved with the others', async () => {
  const { start } = await usedPhone()
  const { cache, persister } = await start()
  persister.setUser('amel')
  // Restoring alone leaves nothing to save. This new result makes the flush write, and the
  // restored points must go along although they are invalidated.
  cache.setQueryData(['profile', 'me', 'amel'], 'Amel')
  persister.flush()
  expect((await start()).cache.getQueryData(KEY)).toBe(120)
})

test('discarding takes what was restored and its record, and leaves what was read since', async () => {
  const { start, saved } = await usedPhone()
  const { cache, persister } = await start()
  cache.setQueryData(['profile', 'me', 'amel'], 'Amel')
  expect(persister.holdsRestored()).toBe(true)
  persister.discardRestored()
  expect(persister.holdsRestored()).toBe(false)
  expect(cache.getQueriesData({})).toEqual([[['profile', 'me', 'amel'], 'Amel']])
  expect(saved()).toBeUndefined()
})

test.each([
  { why: 'another player signed in', next: { savedUser: 'sami' }, later: 0 },
  { why: 'nobody is signed in', next: { savedUser: null }, later: 0 },
  { why: 'the application was updated', next: { build: 'android/46' }, later: 0 },
  { why: 'more than a day has passed', next: {}, later: PERSIST_MAX_AGE_MS + 1 },
  { why: 'the clock was set back, so that it would pass for newly read', next: {}, later: -60_000 },
])('nothing is restored when $why', async ({ next, later }) => {
  const { start } = await usedPhone()
  // The record was saved at 12:00:03. One millisecond over a day is too old, and a clock set back
  // to 11:59:03 puts the saving in the future, which is refused too.
  vi.setSystemTime(Date.now() + later)
  const { cache } = await start(next)
  expect(cache.getQueryData(KEY)).toBeUndefined()
})

test('a damaged record and a failing device store restore nothing and stop nothing', async () => {
  const { storage, start } = await usedPhone()
  storage.records.set(PERSISTED_CACHE_KEY, '{"buster"')
  expect((await start()).cache.getQueryData(KEY)).toBeUndefined()
  // The failed read must not reach the caller: the start awaits the restore and would reject with
  // it.
  storage.getItem = () => Promise.reject(new Error('broken'))
  expect((await start()).cache.getQueryData(KEY)).toBeUndefined()
})

test('saving waits while it is held, and for a player to save for', async () => {
  const { start, saved } = phone()
  const { cache, persister } = await start()
  cache.setQueryData(KEY, 'of a guest')
  persister.flush()
  persister.setUser('amel')
  persister.setHeld(true)
  cache.setQueryData(KEY, 120)
  // The timer fires after 3 seconds, but flush returns while held and leaves the change marked as
  // unsaved. Releasing the hold finds that mark and starts a new delay.
  await vi.advanceTimersByTimeAsync(10_000)
  expect(saved()).toBeUndefined()
  persister.setHeld(false)
  await vi.advanceTimersByTimeAsync(3_000)
  expect(saved()).toContain('120')
})

test('a record that grew too long leaves the older one in place', async () => {
  const { start, saved } = await usedPhone()
  const older = saved()
  const { cache, persister } = await start()
  persister.setUser('amel')
  // Over the limit of 524,288 characters. As this is the only query to save, there is none to
  // drop, and nothing is written.
  cache.setQueryData(KEY, 'x'.repeat(600_000))
  persister.flush()
  expect(saved()).toBe(older)
})

test('a list that is too long is left out, and the rest saved', async () => {
  const { start } = phone()
  const { cache, persister } = await start()
  persister.setUser('amel')
  cache.setQueryData(['profile', 'me', 'amel'], 'Amel')
  // The record is too long again, but now there are three queries: the longest is taken out and
  // the other two fit.
  cache.setQueryData(['cafes', 'partners', 'amel'], 'x'.repeat(600_000))
  cache.setQueryData(KEY, 120)
  persister.flush()
  const { cache: next } = await start()
  expect(next.getQueriesData({}).map(([, data]) => data)).toEqual(['Amel', 120])
})

test('a start that ends signed out removes the record, although it never saw the player', async () => {
  const { start, saved } = await usedPhone()
  const { persister } = await start()
  // A new persister's user is undefined, not null, so this counts as a change and goes on to
  // remove the record.
  persister.setUser(null)
  expect(saved()).toBeUndefined()
})
