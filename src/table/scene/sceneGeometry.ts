import type { Rect } from '@/ui/rect'

/** In reading order around the box: top left, top right, bottom right, bottom left. */
export type CornerRadii = readonly [number, number, number, number]

export type EllipseShape = { cx: number; cy: number; rx: number; ry: number }

type Point = readonly [number, number]
type Sides = { top: number; right: number; bottom: number; left: number }

/** Less room than this across or down holds nothing worth drawing. */
const LEAST_SIDE = 24

export const roundTo = (decimals: number, value: number) =>
  Math.round(value * 10 ** decimals) / 10 ** decimals

const hundredths = (value: number) => roundTo(2, value)

export const insetRect = ({ x, y, width, height }: Rect, by: number): Rect => ({
  x: x + by,
  y: y + by,
  width: Math.max(0, width - 2 * by),
  height: Math.max(0, height - 2 * by),
})

export const outsetRect = (rect: Rect, { top, right, bottom, left }: Sides): Rect => ({
  x: rect.x - left,
  y: rect.y - top,
  width: rect.width + left + right,
  height: rect.height + top + bottom,
})

/** What of the rectangle lies inside the bounds less their margin, or null when hardly anything does. */
export function keepInside(rect: Rect, bounds: Rect, margin: number): Rect | null {
  const left = Math.max(rect.x, bounds.x + margin)
  const top = Math.max(rect.y, bounds.y + margin)
  const right = Math.min(rect.x + rect.width, bounds.x + bounds.width - margin)
  const bottom = Math.min(rect.y + rect.height, bounds.y + bounds.height - margin)
  if (right - left < LEAST_SIDE || bottom - top < LEAST_SIDE) return null
  return { x: left, y: top, width: right - left, height: bottom - top }
}

/** The rectangle no larger than `max` either way, about the same centre. */
export function capRect(rect: Rect, max: number): Rect {
  const width = Math.min(rect.width, max)
  const height = Math.min(rect.height, max)
  return {
    x: rect.x + (rect.width - width) / 2,
    y: rect.y + (rect.height - height) / 2,
    width,
    height,
  }
}

/** Shrinks radii that overlap on a side, all by one factor, as browsers and phones do with border radii. */
export function fitCorners(width: number, height: number, radii: CornerRadii): CornerRadii {
  const [topLeft, topRight, bottomRight, bottomLeft] = radii
  const sides = [
    { length: width, corners: topLeft + topRight },
    { length: height, corners: topRight + bottomRight },
    { length: width, corners: bottomRight + bottomLeft },
    { length: height, corners: bottomLeft + topLeft },
  ]
  const factor = Math.min(
    1,
    ...sides.filter(side => side.corners > 0).map(side => side.length / side.corners),
  )
  return scaleCorners(radii, radius => radius * factor)
}

export const insetCorners = (radii: CornerRadii, by: number): CornerRadii =>
  scaleCorners(radii, radius => Math.max(0, radius - by))

const scaleCorners = ([a, b, c, d]: CornerRadii, scale: (radius: number) => number): CornerRadii => [
  scale(a),
  scale(b),
  scale(c),
  scale(d),
]

export function roundedRectPath({ x, y, width, height }: Rect, radii: CornerRadii): string {
  if (width <= 0 || height <= 0) return ''
  const [topLeft, topRight, bottomRight, bottomLeft] = scaleCorners(
    fitCorners(width, height, radii),
    hundredths,
  )
  const right = x + width
  const bottom = y + height
  const at = (px: number, py: number) => `${hundredths(px)} ${hundredths(py)}`
  const corner = (radius: number, px: number, py: number) =>
    radius === 0 ? '' : `A${radius} ${radius} 0 0 1 ${at(px, py)}`

  return [
    `M${at(x + topLeft, y)}`,
    `H${hundredths(right - topRight)}`,
    corner(topRight, right, y + topRight),
    `V${hundredths(bottom - bottomRight)}`,
    corner(bottomRight, right - bottomRight, bottom),
    `H${hundredths(x + bottomLeft)}`,
    corner(bottomLeft, x, bottom - bottomLeft),
    `V${hundredths(y + topLeft)}`,
    corner(topLeft, x + topLeft, y),
    'Z',
  ].join('')
}

/** An ellipse whose centre and radii are shares of a box. */
export const sizedEllipse = (
  width: number,
  height: number,
  [centerX, centerY]: Point,
  [radiusX, radiusY]: Point,
): EllipseShape => ({
  cx: width * centerX,
  cy: height * centerY,
  rx: width * radiusX,
  ry: height * radiusY,
})

/** The ellipse of a style sheet's `ellipse farthest-corner`, for drawings that must match such a gradient. */
export function farthestCornerEllipse(width: number, height: number, [fx, fy]: Point): EllipseShape {
  const cx = width * fx
  const cy = height * fy
  return {
    cx,
    cy,
    rx: Math.max(cx, width - cx) * Math.SQRT2,
    ry: Math.max(cy, height - cy) * Math.SQRT2,
  }
}

/** The two lines of a double border, measured inwards from its outer edge. */
export function doubleLines(width: number) {
  const line = Math.max(1, Math.floor((width + 1) / 3))
  return { outer: { offset: 0, width: line }, inner: { offset: width - line, width: line } }
}

export const strokeDashes = (style: string, width: number): Point =>
  style === 'dashed' ? [3 * width, 2 * width] : [width, width]

/** Where tiles start along a length: from its beginning, or spreading from one tile in its middle. */
export function tileOffsets(length: number, tile: number, align: 'center' | 'start'): number[] {
  if (length <= 0 || tile <= 0) return []
  const middle = (length - tile) / 2
  const first = align === 'center' ? middle - Math.max(0, Math.ceil(middle / tile)) * tile : 0
  const count = Math.ceil((length - first) / tile)
  return Array.from({ length: count }, (_, index) => hundredths(first + index * tile))
}

/** The lamp hangs over a box somewhat larger than the table, so its light runs out past the edges. */
export function lampGeometry(width: number, height: number) {
  const reach = sizedEllipse(1.4 * width, 1.4 * height, [0.5, 0.4], [0.46, 0.38])
  return {
    pool: { ...reach, cx: reach.cx - 0.2 * width, cy: reach.cy - 0.2 * height },
    still: { opacity: 0.55, translateX: 0, translateY: 0, scale: 1 },
  }
}
