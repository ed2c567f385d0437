/*
 * Checks the theme choice on both sides of each switching hour, and the wait until the next switch
 * to the millisecond.
 */
import { afterAll, beforeAll, expect, test, vi } from 'vitest'
import { msUntilNextThemeSwitch, resolveTheme } from './resolveTheme'

test.each([
  [0, 'dark'],
  [5, 'dark'],
  [6, 'light'],
  [17, 'light'],
  [18, 'dark'],
  [23, 'dark'],
])('"auto" at hour %i is %s; a chosen theme ignores the hour', (hour, expected) => {
  expect(resolveTheme('auto', hour)).toBe(expected)
  expect(resolveTheme('light', hour)).toBe('light')
  expect(resolveTheme('dark', hour)).toBe('dark')
})

// The dates below carry no offset, so they are read as local time; Paris skips an hour on the last
// night, making 20:00 to 06:00 nine hours, not ten.
beforeAll(() => void vi.stubEnv('TZ', 'Europe/Paris'))
afterAll(() => void vi.unstubAllEnvs())

test.each([
  { now: '2026-01-10T05:59:59.999', wait: 1 },
  { now: '2026-01-10T06:00:00.000', wait: 43_200_000 },
  { now: '2026-01-10T18:00:00.000', wait: 43_200_000 },
  { now: '2026-01-31T23:30:00.000', wait: 23_400_000 },
  { now: '2026-03-28T20:00:00.000', wait: 9 * 3_600_000 }, // the clocks go forward that night
])('the theme switches $wait ms after $now', ({ now, wait }) => {
  expect(msUntilNextThemeSwitch(new Date(now))).toBe(wait)
})
