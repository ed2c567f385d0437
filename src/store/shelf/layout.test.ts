/*
 * Checks the store's column at narrow, wide and very wide windows, and the cutting of cards into
 * rows.
 */
import { expect, test } from 'vitest'
import { chunkRows, storeColumn } from './layout'

// At 20 the two gutters of 16 are wider than the window, so the content stops at 0 instead of -12.
test.each([
  { window: 20, content: 0, inset: 16, wide: false },
  { window: 360, content: 328, inset: 16, wide: false },
  { window: 640, content: 608, inset: 16, wide: true },
  { window: 1000, content: 720, inset: 140, wide: true },
])('a window $window wide has shelves of $content', ({ window, ...column }) => {
  expect(storeColumn(window)).toEqual(column)
})

test('no card is lost to a short last row', () => {
  expect(chunkRows([1, 2, 3, 4], 3)).toEqual([[1, 2, 3], [4]])
  expect(chunkRows([], 3)).toEqual([])
})
