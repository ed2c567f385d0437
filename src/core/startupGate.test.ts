/*
 * Checks that the gate opens only after the quiet time and an idle moment. The fake clock starts
 * at 0, as do the gates, so the quiet time ends at 3,000 ms.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { createStartupGate } from './startupGate'

beforeEach(() => void vi.useFakeTimers({ now: 0 }))
afterEach(() => {
  vi.useRealTimers()
  vi.unstubAllGlobals()
})

test('work waits for the quiet time and then for an idle moment, together', async () => {
  const whenIdle: (() => void)[] = []
  vi.stubGlobal('requestIdleCallback', (callback: () => void) => whenIdle.push(callback))
  const gate = createStartupGate(0)
  const released: string[] = []
  gate().then(() => released.push('bootstrap'))
  await vi.advanceTimersByTimeAsync(2_999)
  // This call comes 1 ms before the end and gets the same promise, so it starts no wait of its own
  // and asks for no second idle moment.
  gate().then(() => released.push('release check'))
  await vi.advanceTimersByTimeAsync(1)
  expect(released).toEqual([])
  expect(whenIdle).toHaveLength(1)
  whenIdle[0]()
  await vi.advanceTimersByTimeAsync(0)
  expect(released).toEqual(['bootstrap', 'release check'])
})

test('a late first call waits no longer, even where no idle moments are told', async () => {
  vi.stubGlobal('requestIdleCallback', undefined)
  // 0 + 3,000 - 60,000 is negative, so the wait is raised to 0.
  vi.setSystemTime(60_000)
  const released: string[] = []
  createStartupGate(0)().then(() => released.push('bootstrap'))
  await vi.advanceTimersByTimeAsync(0)
  expect(released).toEqual(['bootstrap'])
})
