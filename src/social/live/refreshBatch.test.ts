/*
 * Drives the batch with fake timers, so the window can be tested to the millisecond.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { createRefreshBatch } from './refreshBatch'

beforeEach(() => void vi.useFakeTimers())
afterEach(() => void vi.useRealTimers())

test('a burst reads each list once, and later events do not put that off', () => {
  const read: unknown[] = []
  const batch = createRefreshBatch(([name]) => read.push(name))
  batch.add([['social'], ['rooms']])
  vi.advanceTimersByTime(74)
  batch.add([['points'], ['social']])
  expect(read).toEqual([])
  // 74 + 1 = 75 ms after the first add. The repeated 'social' keeps its first place in the order.
  vi.advanceTimersByTime(1)
  expect(read.splice(0)).toEqual(['social', 'rooms', 'points'])

  batch.add([['dropped']])
  batch.drop()
  // A batch that was dropped can be used again.
  batch.add([['social']])
  vi.runAllTimers()
  expect(read).toEqual(['social'])
})
