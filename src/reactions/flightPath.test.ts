/*
 * Checks that a gift's caption is moved just far enough to stay in the window.
 */
import { expect, test } from 'vitest'
import { captionShift } from './flightPath'

// The caption needs 120 / 2 + 4 = 64 on either side, so 30 moves by 34. Below, 595 + 32 + 20 + 8 =
// 655 exceeds 640, so it rises by 64 + 20 + 8 = 92.
test.each([
  ['in the middle it stays under the gift', { x: 180, y: 300 }, { x: 0, y: 0 }],
  ['at the left seat it moves in', { x: 30, y: 300 }, { x: 34, y: 0 }],
  ['at the right seat it moves in', { x: 330, y: 300 }, { x: -34, y: 0 }],
  ['at the lower edge it stands over the gift', { x: 180, y: 595 }, { x: 0, y: -92 }],
])("a gift's caption: %s", (_, to, shift) => {
  expect(captionShift(to, { width: 120, height: 20 }, { width: 360, height: 640 })).toEqual(shift)
})
