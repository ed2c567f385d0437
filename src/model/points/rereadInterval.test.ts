/*
 * Checks how the wait is rounded and bounded: 1.5 minutes ahead becomes 2, a time already past
 * becomes 1, and 40 days are cut to one.
 */
import { expect, test } from 'vitest'
import { rereadInterval } from './rereadInterval'

const MINUTE = 60_000

test.each([
  { ahead: 90_000, minutes: 2, why: 'never early' },
  { ahead: -90_000, minutes: 1, why: 'the last read has failed' },
  { ahead: 40 * 24 * 60 * MINUTE, minutes: 24 * 60, why: 'a longer timer would end at once' },
])('what holds for $ahead ms is read again after $minutes minutes: $why', ({ ahead, minutes }) => {
  expect(rereadInterval(new Date(Date.now() + ahead).toISOString())).toBe(minutes * MINUTE)
})
