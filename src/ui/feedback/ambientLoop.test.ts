/*
 * Tests the sharing of a loop and the arithmetic of its periods without any animation: start and
 * stop only write to a list, so the order of the changes can be compared.
 */
import { expect, test } from 'vitest'
import { backAndForth, createSharedLoop, loopLength } from './ambientLoop'

test('a shared loop runs while it has users and is not suspended', () => {
  const calls: string[] = []
  const loop = createSharedLoop({ start: () => calls.push('start'), stop: () => calls.push('stop') })

  const leave = loop.acquire()
  const leaveToo = loop.acquire()
  expect(calls).toEqual(['start'])

  leave()
  // A release counts once, so this second call changes nothing.
  leave()
  expect(loop.users).toBe(1)

  loop.setSuspended(true)
  loop.setSuspended(false)
  expect(calls).toEqual(['start', 'stop', 'start'])

  leaveToo()
  // With no users left, lifting the suspension must not start the loop.
  loop.setSuspended(true)
  loop.setSuspended(false)
  expect(calls).toEqual(['start', 'stop', 'start', 'stop'])
  expect(loop.running).toBe(false)
})

test.each([
  [0, 0],
  [9_000, 0.5],
  [18_000, 1],
  [27_000, 0.5],
  [36_000, 0],
  [-9_000, 0.5],
  [-18_000, 1],
])('a drift of 18 s each way is, at %i ms, at %d', (time, place) => {
  // For 27 s the phase is 1.5, which folds back to 2 - 1.5 = 0.5; -9 s is first wrapped to 27 s.
  expect(backAndForth(time, 18_000)).toBe(place)
})

test.each([
  [[], 1],
  [[800, 1600], 1600],
  [[750, 800], 12_000],
])('loops of %j ms are all back at their start after %i ms', (periods, length) => {
  // 750 and 800 share the divisor 50, hence 750 * 800 / 50 = 12,000.
  expect(loopLength(...periods)).toBe(length)
})
