/*
 * Checks how a style's padding and a surface's own combine on each side.
 */
import { expect, test } from 'vitest'
import { surfacePadding } from './surfacePadding'

// The narrower setting wins: `paddingTop: 0` beats `paddingVertical: 8`, because a zero counts as
// set, and the sides left open fall back to 14.
test.each([
  { style: {}, sides: [14, 14, 14, 14] },
  { style: { padding: 0 }, sides: [0, 0, 0, 0] },
  { style: { paddingHorizontal: 20 }, sides: [14, 20, 14, 20] },
  { style: { paddingVertical: 8, paddingTop: 0 }, sides: [0, 14, 8, 14] },
  { style: { paddingStart: 3, paddingEnd: 5, paddingHorizontal: 9 }, sides: [14, 5, 14, 3] },
  { style: { paddingLeft: 1, paddingStart: 3 }, sides: [14, 14, 14, 1] },
])('$style on a surface of padding 14 gives $sides (top, right, bottom, left)', ({ style, sides }) => {
  const { paddingTop, paddingRight, paddingBottom, paddingLeft } = surfacePadding(style, 14)
  expect([paddingTop, paddingRight, paddingBottom, paddingLeft]).toEqual(sides)
})
