/*
 * Tests both housekeeping jobs against an in-memory store: the removal of a retired game's keys,
 * and the decision to keep or clear the picture cache. The tests look at the stored marks as well
 * as the results, since the marks decide what happens at the next start.
 */
import { expect, test, vi } from 'vitest'
import { IMAGE_CACHE_LIMIT_BYTES, IMAGE_CACHE_MARK, trimImageCache } from './imageCache'
import { clearRetiredStorage, RETIRED_STORAGE_MARKER } from './retiredStorage'

/** A device store over a plain record. */
const storeOf = (kept: Record<string, string>) => ({
  // A missing key reads as null, which clearRetiredStorage relies on to count only the keys that
  // were there.
  getItem: async (key: string) => kept[key] ?? null,
  setItem: async (key: string, value: string) => void (kept[key] = value),
  removeItem: async (key: string) => void delete kept[key],
})

test('a retired game leaves the device once, and nothing else does', async () => {
  const kept: Record<string, string> = {
    'Tarvelo:practice:kharbga': '{}',
    'Tarvelo:practice-setup:kharbga': '{}',
    'Tarvelo:practice:rami': '{}',
  }
  expect(await clearRetiredStorage(storeOf(kept))).toBe(2)
  expect(kept).toEqual({ 'Tarvelo:practice:rami': '{}', [RETIRED_STORAGE_MARKER]: '1' })
  // The marker alone answers the second call, which returns 0 before it looks at the retired keys.
  expect(await clearRetiredStorage(storeOf(kept))).toBe(0)
})

test('a store that fails is tried again at the next start', async () => {
  const kept: Record<string, string> = { 'Tarvelo:practice:kharbga': '{}' }
  // Reading and writing still work here, so the missing marker shows that it is written only after
  // the removals succeed.
  const failing = { ...storeOf(kept), removeItem: () => Promise.reject(new Error('disk full')) }
  expect(await clearRetiredStorage(failing)).toBe(0)
  expect(kept).not.toHaveProperty(RETIRED_STORAGE_MARKER)
})

const now = 1_700_000_000_000
const HOUR = 3_600_000
/**
 * Negative hours put the check in the future: checked(-1) is a mark made an hour after `now`, as
 * after a clock that was set back.
 */
const checked = (hoursAgo: number, build = '2.4.0+57') =>
  JSON.stringify({ build, checkedAt: now - hoursAgo * HOUR })
const tooLarge = IMAGE_CACHE_LIMIT_BYTES + 1

// A mark 3 hours old is within the 24 hour limit and waits, while one of 25 hours leads to
// measuring. Exactly the size limit still fits, and one byte more does not.
test.each([
  { mark: undefined, size: 0, result: 'cleared', why: 'a new installation' },
  { mark: checked(1, '2.3.0+56'), size: 0, result: 'cleared', why: 'the app was updated' },
  { mark: 'not json', size: 0, result: 'cleared', why: 'an unreadable mark is none' },
  { mark: checked(3), size: tooLarge, result: 'waiting', why: 'looked at today' },
  { mark: checked(25), size: IMAGE_CACHE_LIMIT_BYTES, result: 'kept', why: 'exactly full' },
  { mark: checked(25), size: null, result: 'kept', why: 'no cache folder' },
  { mark: checked(25), size: tooLarge, result: 'cleared', why: 'too large' },
  { mark: checked(-1), size: tooLarge, result: 'cleared', why: 'the clock was set back' },
  { mark: checked(25), size: tooLarge, clears: false, result: 'skipped', why: 'clearing failed' },
  { mark: checked(25), size: tooLarge, build: null, result: 'skipped', why: 'an unknown build' },
])(
  'the picture cache is $result: $why',
  async ({ mark, size, result, clears = true, build = '2.4.0+57' }) => {
    const kept: Record<string, string> = mark ? { [IMAGE_CACHE_MARK]: mark } : {}
    const clear = vi.fn(async () => clears)
    expect(await trimImageCache({ build, now, store: storeOf(kept), measure: () => size, clear })).toBe(
      result,
    )

    const renewed = result === 'kept' || result === 'cleared'
    // A renewed mark must match as text, with the current build and an age of zero hours. After
    // waiting or skipping, the old mark stays as it was.
    expect(kept[IMAGE_CACHE_MARK]).toBe(renewed ? checked(0) : mark)
    // A clearing that failed was still attempted, so it counts as one call although the result is
    // 'skipped'.
    expect(clear).toHaveBeenCalledTimes(result === 'cleared' || clears === false ? 1 : 0)
  },
)
