/*
 * Pins the resend countdown at its edges: rounding up, running out and a clock set back.
 */
import { expect, test } from 'vitest'
import { cooldownSecondsLeft } from './cooldown'

// Five seconds back would leave 65, capped to 60. An hour back gives 3660, over the bound of 120,
// so 0.
test.each([
  [1, 60],
  [59_001, 1],
  [60_000, 0],
  [90_000, 0],
  [-5000, 60],
  [-3_600_000, 0],
])('%i ms after the mail, %i seconds are left', (passed, left) => {
  expect(cooldownSecondsLeft(1_000_000, 1_000_000 + passed)).toBe(left)
})
