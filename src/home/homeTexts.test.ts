/*
 * Checks the greeting at the hours where it changes, and the line under the balance for a claimed
 * day.
 */
import { expect, test } from 'vitest'
import { claimStatus, timeOfDayGreeting } from './homeTexts'

test.each([
  [4, 'Good evening'],
  [5, 'Good morning'],
  [11, 'Good morning'],
  [12, 'Good afternoon'],
  [17, 'Good afternoon'],
  [18, 'Good evening'],
])('at %i: %s', (hour, greeting) => {
  expect(timeOfDayGreeting(hour)).toBe(greeting)
})

const midnight = '2026-11-13T23:00:00.000Z'
const claimed = { balance: 0, claimedToday: true, nextClaimPoints: 100, today: '2026-11-13' }

// The wait rounds up to whole minutes: 1 ms gives 1 minute, and 3,599,999 ms gives 60, shown as 1h
// 0m. A date that cannot be parsed gives no countdown.
test.each([
  { nextClaimAt: midnight, before: 1, line: 'Done for today · Opens in 0h 1m' },
  { nextClaimAt: midnight, before: 3_599_999, line: 'Done for today · Opens in 1h 0m' },
  { nextClaimAt: midnight, before: 3_660_000, line: 'Done for today · Opens in 1h 1m' },
  { nextClaimAt: midnight, before: 0, line: 'Done for today' },
  { nextClaimAt: 'some day', before: 1, line: 'Done for today' },
])('$before ms before $nextClaimAt: $line', ({ nextClaimAt, before, line }) => {
  expect(claimStatus({ ...claimed, nextClaimAt }, false, Date.parse(midnight) - before)).toBe(line)
})
