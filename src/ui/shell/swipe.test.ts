/*
 * Checks the arithmetic that turns drags and scroll offsets into steps, tabs and pages, and the
 * order in which neighbouring pages are mounted. The functions take plain numbers, so no gesture
 * or view is needed. The settling test feeds made-up scroll events to the handler and records
 * which offsets get through.
 */
import { expect, test, vi } from 'vitest'
import { useScrollSettled } from './scrollSettled'
import { nextPageToWarm, pageAt, restsOnPage, swipeStep, tabAfter } from './swipe'

test.each([
  { drag: [-64, 0], step: 1, why: 'a long drag counts without speed' },
  { drag: [63, 0], step: undefined, why: 'one point short' },
  { drag: [30, 600], step: -1, why: 'a flick to the right' },
  { drag: [30, -600], step: undefined, why: 'the finger turned back' },
  { drag: [-24, -500], step: 1, why: 'the shortest flick' },
  { drag: [-23, -900], step: undefined, why: 'too short for a flick' },
  { drag: [100, -2000], step: -1, why: 'a long drag counts whatever its speed' },
])('a drag of $drag gives $step: $why', ({ drag: [translation, velocity], step }) => {
  expect(swipeStep(translation, velocity)).toBe(step)
})

test('the tabs have two ends', () => {
  expect(tabAfter('home', -1)).toBeUndefined()
  expect(tabAfter('home', 1)).toBe('store')
  expect(tabAfter('friends', 1)).toBeUndefined()
  // An unknown tab has index -1, so without its own check one step on would land on 'home'.
  expect(tabAfter('elsewhere', 1)).toBeUndefined()
})

// 1000 / 375 rounds to 3 and is held at the last page, 2; 187.5 is exactly half a page and rounds
// up.
test.each([
  { offset: 1000, width: 375, count: 3, page: 2 },
  { offset: 187.5, width: 375, count: 3, page: 1 },
  { offset: -50, width: 375, count: 3, page: 0 },
  { offset: 100, width: 0, count: 3, page: 0 },
  { offset: Number.NaN, width: 375, count: 3, page: 0 },
])('offset $offset on pages of $width shows page $page', ({ offset, width, count, page }) => {
  expect(pageAt(offset, width, count)).toBe(page)
})

test('a page boundary may be half a point off', () => {
  expect([375, 374.6, 374].map(offset => restsOnPage(offset, 375))).toEqual([true, true, false])
  expect(restsOnPage(0, 0)).toBe(false)
})

test('a slide that the next tap breaks off settles on no page', () => {
  const settled = vi.fn()
  const { onMomentumScrollEnd } = useScrollSettled(null, { width: 375, selected: 2 }, settled)
  // 150 is far from any multiple of 375 and is dropped, while 750 is exactly two pages.
  for (const x of [150, 750]) onMomentumScrollEnd({ nativeEvent: { contentOffset: { x } } } as never)
  expect(settled.mock.calls).toEqual([[750]])
})

test('neighbours are warmed to the right first, and no further than asked', () => {
  expect(nextPageToWarm(4, 1, new Set([1]))).toBe(2)
  expect(nextPageToWarm(4, 1, new Set([1, 2]))).toBe(0)
  expect(nextPageToWarm(4, 1, new Set([0, 1, 2]))).toBeUndefined()
  // Page 1 is mounted and -1 does not exist, so the search goes on to distance 2.
  expect(nextPageToWarm(4, 0, new Set([0, 1]), 4)).toBe(2)
  expect(nextPageToWarm(4, 0, new Set([0]), 0)).toBeUndefined()
})
