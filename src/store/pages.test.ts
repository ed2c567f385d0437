/*
 * Checks how a link's `tab` becomes a page: the first of several counts, and an unknown word, even
 * one wrong only in its case, gives the default.
 */
import { expect, test } from 'vitest'
import { linkedStoreTab } from './pages'

test.each([
  { param: 'points', page: 'points' },
  { param: ['gifts', 'points'], page: 'gifts' },
  { param: 'GIFTS', page: 'characters' },
  { param: '', page: null },
  { param: undefined, page: null },
])('a link with the tab $param asks for $page', ({ param, page }) => {
  expect(linkedStoreTab(param)).toBe(page)
})
