/*
 * Checks single readings of a turn at a fixed moment, then running clocks under fake timers that
 * start at that moment. The running clocks put their seconds and their end into one list, so the
 * tests also check the order of the calls.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { readTurnClock, startTurnClock } from './turnClock'

const NOON = Date.parse('2026-03-01T12:00:00.000Z')
const dueIn = (ms: number) => new Date(NOON + ms).toISOString()

// Progress is taken from the rounded seconds: 14,200 ms count as 15 of 30, so 0.5. A duration of 0
// is raised to 1, which also caps the seconds at 1.
test.each([
  { left: 25_000, duration: 20, seconds: 20, progress: 1, why: 'never more than the turn' },
  { left: 14_200, duration: 30, seconds: 15, progress: 0.5, why: 'a begun second counts whole' },
  { left: 5001, duration: 20, seconds: 6, progress: 0.3, why: 'not urgent yet' },
  { left: 5000, duration: 20, seconds: 5, progress: 0.25, urgent: true, why: 'urgent from here' },
  { left: 1, duration: 20, seconds: 1, progress: 0.05, urgent: true, why: 'still time to play' },
  { left: 0, duration: 20, seconds: 0, progress: 0, urgent: true, expired: true, why: 'out of time' },
  { left: 10_000, duration: 0, seconds: 1, progress: 1, urgent: true, why: 'a turn lasts at least a second' },
])('$left ms of $duration s left: $why', ({ left, duration, seconds, progress, urgent, expired }) => {
  const clock = readTurnClock({ durationSeconds: duration, expiresAt: dueIn(left), now: NOON })
  expect(clock).toEqual({
    remainingSeconds: seconds,
    progress,
    urgent: urgent ?? false,
    expired: expired ?? false,
  })
})

// The date is faked along with the timers, so advancing them also moves the time that the clock
// reads from Date.now.
beforeEach(() => vi.useFakeTimers({ now: NOON }))
afterEach(() => vi.useRealTimers())

function run(expiresAt: string) {
  const heard: (number | 'out')[] = []
  const stop = startTurnClock({
    durationSeconds: 20,
    expiresAt,
    onSecond: clock => heard.push(clock.remainingSeconds),
    onExpire: () => heard.push('out'),
  })
  return { heard, stop }
}

test('every second is told once, then the end, once', () => {
  const { heard } = run(dueIn(2600))
  vi.advanceTimersByTime(10_000)
  expect(heard).toEqual([3, 2, 1, 0, 'out'])
})

// Setting the time back leaves 2000 ms. The next look, at 1750, tells 2, and the fourth, at 1000,
// tells 1.
test('a turn that seemed over runs on when the time is put right', () => {
  const { heard } = run(dueIn(-60_000))
  vi.setSystemTime(NOON - 62_000)
  vi.advanceTimersByTime(1_000)
  expect(heard).toEqual([0, 'out', 2, 1])
})

// A text that is no date parses to NaN, which is not above 0 and so counts as no time left.
test.each([dueIn(-1), 'soon'])('a turn due at %s is over before the clock has started', expiresAt => {
  expect(run(expiresAt).heard).toEqual([0, 'out'])
})

test('a stopped clock is silent', () => {
  const { heard, stop } = run(dueIn(2600))
  stop()
  vi.advanceTimersByTime(10_000)
  // The 3 was told by the look at the start, before the clock was stopped.
  expect(heard).toEqual([3])
})
