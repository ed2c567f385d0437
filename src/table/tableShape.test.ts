/*
 * Checks when a table counts as low or short, and how wide its dock becomes.
 */
import { expect, test } from 'vitest'
import { tableShape } from './tableShape'

// The last two rows reach the limits of the dock: 0.41 × 640 is about 262 and is raised to 304,
// 0.41 × 1600 is 656 and is cut to 420.
test.each([
  { width: 360, height: 568, low: false, dockWidth: 360, why: 'a short phone that stands upright' },
  { width: 540, height: 400, low: false, dockWidth: 540, why: 'too narrow for two columns' },
  { width: 1280, height: 800, low: false, dockWidth: 1280, why: 'wide, but high enough' },
  { width: 640, height: 360, low: true, dockWidth: 304, why: 'the dock is never too narrow for a hand' },
  { width: 1600, height: 500, low: true, dockWidth: 420, why: 'nor much wider than a phone' },
])('$width × $height: $why', ({ width, height, low, dockWidth }) => {
  expect(tableShape({ width, height })).toMatchObject({ low, dockWidth })
})

// 740 less 72 leaves 668, which is under 700.
test("a phone's window includes its system bars, which leave a table less room", () => {
  expect(tableShape({ width: 360, height: 740 }).short).toBe(false)
  expect(tableShape({ width: 360, height: 740, systemBars: 72 }).short).toBe(true)
})
