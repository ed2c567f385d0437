/*
 * Checks that hex colours become rgba text, and that rgba text splits into a colour and its
 * opacity.
 */
import { expect, test } from 'vitest'
import { splitRgba, withAlpha } from './colors'

test.each([
  ['#c08a2d', 0.25, 'rgba(192, 138, 45, 0.25)'],
  ['c08a2d', 1, 'rgba(192, 138, 45, 1)'],
  ['#fff', 0.5, 'rgba(255, 255, 255, 0.5)'],
])('%s at %d is %s', (hex, alpha, expected) => {
  expect(withAlpha(hex, alpha)).toBe(expected)
})

// Text without an alpha counts as opaque, and a hex colour comes back unchanged.
test.each([
  ['rgba(244, 236, 200, 0.14)', 'rgb(244, 236, 200)', 0.14],
  ['rgba(8, 6, 4, 0)', 'rgb(8, 6, 4)', 0],
  ['rgb(8, 6, 4)', 'rgb(8, 6, 4)', 1],
  ['#c08a2d', '#c08a2d', 1],
])('%s splits into %s at %d', (text, color, opacity) => {
  expect(splitRgba(text)).toEqual({ color, opacity })
})
