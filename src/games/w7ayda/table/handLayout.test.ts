/*
 * Checks the spacing of a hand and its scrolling against worked numbers.
 */
import { expect, test } from 'vitest'
import { handLayout, scrollToCard } from './handLayout'

const row = { cardWidth: 64, inset: 8, viewport: 360 }

// Seven cards on 360: (360 - 16 - 64) / 6 = 46.67. Twelve would get 25.45, so the least step of 44
// holds and the row outgrows the screen.
test.each([
  { count: 1, step: 64, contentWidth: 80 },
  { count: 3, step: 52.48, contentWidth: 184.96 },
  { count: 7, step: 46.67, contentWidth: 360 },
  { count: 12, step: 44, contentWidth: 564 },
  { count: 7, viewport: 320, step: 40, contentWidth: 320 },
])('$count cards take $contentWidth', ({ step, contentWidth, ...hand }) => {
  const laid = handLayout({ ...row, ...hand })
  expect(laid.step).toBeCloseTo(step)
  expect(laid.contentWidth).toBeCloseTo(contentWidth)
})

test.each([
  { index: 9, to: 204 },
  { index: 7, to: 168 },
  { index: 5, to: null },
])('the row scrolls for card $index only when it is out of sight', ({ index, to }) => {
  expect(scrollToCard({ ...row, count: 12, index, offset: 0 })).toBe(to)
})
