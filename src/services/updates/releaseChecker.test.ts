/*
 * Tests when the checker asks the site and what it remembers between launches. openPhone keeps one
 * storage and one clock, and each launch makes a new checker on them, so a second launch knows
 * only what the first one stored.
 */
import { expect, test, vi } from 'vitest'
import { createMemoryStore } from '@/platform/memoryStoreFixture'
import { createReleaseChecker, RELEASE_CHECK_INTERVAL_MS } from './releaseChecker'

const release = { android: { latest: null, minVersionCode: 42 } }

function openPhone() {
  const storage = createMemoryStore()
  const clock = { now: 1000 }
  const heard = {
    fetchRelease: vi.fn(async (): Promise<unknown> => release),
    onRelease: vi.fn(),
    onLater: vi.fn(),
  }
  const launch = () => createReleaseChecker({ platform: 'android', storage, now: () => clock.now, ...heard })
  return { ...heard, clock, launch }
}

test('the answer and a postponement serve the next launch without a request', async () => {
  const phone = openPhone()
  const first = phone.launch()
  // Both calls wait for the same request, so both give true, forced or not.
  expect(await Promise.all([first.check(), first.check({ force: true })])).toEqual([true, true])
  await first.later(45)
  // From here on the mocks count only what the second launch does.
  vi.clearAllMocks()

  expect(await phone.launch().check()).toBe(false)
  expect(phone.fetchRelease).not.toHaveBeenCalled()
  expect(phone.onRelease).toHaveBeenCalledWith(release)
  expect(phone.onLater).toHaveBeenCalledWith(45)
})

// At the full interval a check is due, one millisecond earlier it is not. A passed time of -1 is a
// clock that was set back.
test.each([
  { passed: RELEASE_CHECK_INTERVAL_MS - 1, force: false, asks: false },
  { passed: RELEASE_CHECK_INTERVAL_MS, force: false, asks: true },
  { passed: -1, force: false, asks: true },
  { passed: 1, force: true, asks: true },
])('$passed ms after a check, forced $force: asks is $asks', async ({ passed, force, asks }) => {
  const phone = openPhone()
  const checker = phone.launch()
  await checker.check()
  phone.clock.now += passed
  expect(await checker.check({ force })).toBe(asks)
})

test('neither a failure nor an unreadable answer counts as a check', async () => {
  const phone = openPhone()
  // Neither answer sets the time of the last check, so the next call asks again at once.
  phone.fetchRelease.mockRejectedValueOnce(new Error('offline')).mockResolvedValueOnce({ ios: {} })
  const checker = phone.launch()
  expect([await checker.check(), await checker.check(), await checker.check()]).toEqual([false, false, true])
})
