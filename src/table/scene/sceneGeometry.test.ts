/*
 * Pins down the pure geometry helpers with small hand-checkable numbers. Most cases sit on a
 * boundary: the least size kept, a radius of zero, an empty box, a tile as long as its length.
 */
import { describe, expect, test } from 'vitest'
import type { Rect } from '@/ui/rect'
import {
  capRect,
  type CornerRadii,
  doubleLines,
  farthestCornerEllipse,
  fitCorners,
  keepInside,
  lampGeometry,
  roundedRectPath,
  tileOffsets,
} from './sceneGeometry'

const rect = (x: number, y: number, width: number, height: number): Rect => ({ x, y, width, height })

test('a rectangle is clipped to its bounds, and dropped when less than 24 across is left', () => {
  // 36 less a margin of 6 on both sides leaves exactly 24, which is still kept; 30 leaves 18,
  // which is not.
  expect(keepInside(rect(0, 0, 100, 100), rect(0, 0, 36, 36), 6)).toEqual(rect(6, 6, 24, 24))
  expect(keepInside(rect(0, 0, 100, 100), rect(0, 0, 30, 90), 6)).toBeNull()
})

test('a capped rectangle keeps its centre', () => {
  // The 424 cut from the width is split evenly, hence x 212; the height is under the cap and
  // stays.
  expect(capRect(rect(0, 0, 1000, 300), 576)).toEqual(rect(212, 0, 576, 300))
})

// In the second case the height decides: 45 / (56 + 16) is 0.625, which turns 56 into 35 and 16
// into 10. With all radii zero no side enters the division, so 0 / 0 never arises.
test.each<{ width: number; height: number; radii: CornerRadii; fitted: CornerRadii; why: string }>([
  { width: 100, height: 50, radii: [40, 40, 40, 40], fitted: [25, 25, 25, 25], why: 'the low side decides' },
  {
    width: 95,
    height: 45,
    radii: [56, 16, 56, 16],
    fitted: [35, 10, 35, 10],
    why: 'all shrink by one factor',
  },
  { width: 200, height: 100, radii: [56, 16, 56, 16], fitted: [56, 16, 56, 16], why: 'there is room' },
  { width: 0, height: 0, radii: [0, 0, 0, 0], fitted: [0, 0, 0, 0], why: 'square corners always fit' },
])('corners $radii on $width by $height: $why', ({ width, height, radii, fitted }) => {
  expect(fitCorners(width, height, radii)).toEqual(fitted)
})

// A zero radius leaves its arc out, and a box without area gives an empty path.
test.each<{ box: Rect; radii: CornerRadii; path: string }>([
  {
    box: rect(0, 0, 100, 50),
    radii: [10, 10, 10, 10],
    path: 'M10 0H90A10 10 0 0 1 100 10V40A10 10 0 0 1 90 50H10A10 10 0 0 1 0 40V10A10 10 0 0 1 10 0Z',
  },
  {
    box: rect(0, 0, 100, 50),
    radii: [0, 10, 0, 10],
    path: 'M0 0H90A10 10 0 0 1 100 10V50H10A10 10 0 0 1 0 40V0Z',
  },
  { box: rect(0, 0, 0, 50), radii: [10, 10, 10, 10], path: '' },
])('the outline of $box with corners $radii', ({ box, radii, path }) => {
  expect(roundedRectPath(box, radii)).toBe(path)
})

test('the lines of a double border leave a gap between them, or share a border too thin for two', () => {
  expect(doubleLines(5)).toEqual({ outer: { offset: 0, width: 2 }, inner: { offset: 3, width: 2 } })
  // A third of this border rounds down to 0 and is raised to 1, so both lines coincide.
  expect(doubleLines(1)).toEqual({ outer: { offset: 0, width: 1 }, inner: { offset: 0, width: 1 } })
})

describe('tiles', () => {
  // Centred tiles of 30 on 100 put one at 35 and step back two, to -25, so that the start is
  // covered. A tile longer than the length stays single and overhangs both ends, as at -136.
  test.each([
    { length: 100, tile: 30, align: 'center' as const, offsets: [-25, 5, 35, 65, 95] },
    { length: 100, tile: 30, align: 'start' as const, offsets: [0, 30, 60, 90] },
    { length: 1000, tile: 672, align: 'center' as const, offsets: [-508, 164, 836] },
    { length: 400, tile: 672, align: 'center' as const, offsets: [-136] },
    { length: 672, tile: 672, align: 'center' as const, offsets: [0] },
    { length: 0, tile: 30, align: 'center' as const, offsets: [] },
  ])('of $tile along $length from the $align', ({ length, tile, align, offsets }) => {
    expect(tileOffsets(length, tile, align)).toEqual(offsets)
  })
})

test('the lamp lights an ellipse above the middle of the table', () => {
  const { cx, cy, rx, ry } = lampGeometry(400, 300).pool
  // The box is 560 by 420, shifted back by 80 and 60: 280 - 80 is 200 and 168 - 60 is 108.
  expect([cx, cy, rx, ry].map(value => value.toFixed(1))).toEqual(['200.0', '108.0', '257.6', '159.6'])
})

test('a farthest-corner ellipse passes through the corner farthest from its centre', () => {
  const { cx, cy, rx, ry } = farthestCornerEllipse(100, 50, [0.2, 0.25])
  // From the centre 20 12.5 the farthest corner is 100 50. Both terms come to a half; rounding in
  // the square root calls for a close match, not an exact one.
  expect(((100 - cx) / rx) ** 2 + ((50 - cy) / ry) ** 2).toBeCloseTo(1)
})
