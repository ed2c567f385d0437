/*
 * Converts points and boxes between a view's own coordinates and those of the screen. `toScreen`
 * does the real work, walking outward from the view and applying the transform, frame and scroll
 * met at each step. `fromScreen` and `boxOf` are built on it: they send a few points through and
 * work from where these land. A view not yet laid out counts as an empty box at the origin.
 */
import { type Box, isWindow, lineage, type Point, type View } from './view'

const NOWHERE: Box = { x: 0, y: 0, width: 0, height: 0 }

export const frameOf = (view: View) => view.frame ?? NOWHERE

export const centreOf = ({ x, y, width, height }: Box): Point => ({ x: x + width / 2, y: y + height / 2 })

/** The layout rounds to pixels. */
const SLACK = 1

/**
 * A pixel of overhang is allowed per side: an inner box from -1 to 101 is held by an outer one
 * from 0 to 100.
 */
export const holds = (outer: Box, inner: Box) =>
  Math.min(inner.x - outer.x, inner.y - outer.y) >= -SLACK &&
  inner.x + inner.width <= outer.x + outer.width + SLACK &&
  inner.y + inner.height <= outer.y + outer.height + SLACK

/**
 * The shared strip must be wider than the slack both ways, so boxes that merely touch, or share
 * one pixel, do not overlap.
 */
export const overlap = (one: Box, other: Box) =>
  Math.min(one.x + one.width, other.x + other.width) - Math.max(one.x, other.x) > SLACK &&
  Math.min(one.y + one.height, other.y + other.height) - Math.max(one.y, other.y) > SLACK

/** Where a point of the view lies on the screen. */
export function toScreen(view: View, point: Point): Point {
  for (const holder of lineage(view)) {
    // A window fills the screen, so a point in its coordinates is already a screen point, whatever
    // it is nested in.
    if (isWindow(holder)) break
    const { x, y } = transformed(holder, point)
    // The parent's scroll counts, not the holder's own: scrolling moves a view's children, not the
    // view.
    const [frame, scroll] = [frameOf(holder), holder.parent?.scroll ?? NOWHERE]
    point = { x: frame.x + x - scroll.x, y: frame.y + y - scroll.y }
  }
  return point
}

/** Where a point of the screen lies in the view. */
export function fromScreen(view: View, point: Point): Point {
  const corner = toScreen(view, { x: 0, y: 0 })
  // The images of the two unit steps and the target, all relative to the corner, make two linear
  // equations. With scale 2 and the corner at (10, 20), screen point (30, 60) gives `to` (20, 40)
  // and area 4, hence (10, 20). A view scaled to 0 has area 0 and gets no finite answer.
  const [right, down, to] = [toScreen(view, { x: 1, y: 0 }), toScreen(view, { x: 0, y: 1 }), point].map(
    ({ x, y }) => ({ x: x - corner.x, y: y - corner.y }),
  )
  const area = right.x * down.y - right.y * down.x
  return { x: (to.x * down.y - to.y * down.x) / area, y: (right.x * to.y - right.y * to.x) / area }
}

/** The upright box on the screen that holds the view. */
export function boxOf(view: View): Box {
  const { width, height } = frameOf(view)
  // All four corners are needed, since after a rotation any of them may be the outermost.
  const corners = [0, width].flatMap(x => [0, height].map(y => toScreen(view, { x, y })))
  const [xs, ys] = [corners.map(({ x }) => x), corners.map(({ y }) => y)]
  const [x, y] = [Math.min(...xs), Math.min(...ys)]
  return { x, y, width: Math.max(...xs) - x, height: Math.max(...ys) - y }
}

const points = (length: number | string, whole: number) =>
  typeof length === 'string' ? (parseFloat(length) * whole) / 100 : length

const radians = (angle: number | string) =>
  parseFloat(String(angle)) * (String(angle).endsWith('deg') ? Math.PI / 180 : 1)

/** Only what moves a point within the screen's plane counts. */
function transformed(view: View, point: Point): Point {
  const { transform, transformOrigin } = view.props
  if (!Array.isArray(transform)) return point
  const { width, height } = frameOf(view)
  const origin = {
    x: points(transformOrigin?.[0] ?? '50%', width),
    y: points(transformOrigin?.[1] ?? '50%', height),
  }
  let [x, y] = [point.x - origin.x, point.y - origin.y]
  // The last transform in the list acts first: `[{ translateX: 10 }, { scale: 2 }]` takes an x of
  // 3 from the origin to 6, then to 16.
  for (const step of transform.toReversed()) {
    const { translateX = 0, translateY = 0, scale = 1, scaleX = scale, scaleY = scale } = step
    const angle = radians(step.rotate ?? step.rotateZ ?? 0)
    const turned = {
      x: x * Math.cos(angle) - y * Math.sin(angle),
      y: x * Math.sin(angle) + y * Math.cos(angle),
    }
    x = turned.x * scaleX + points(translateX, width)
    y = turned.y * scaleY + points(translateY, height)
  }
  return { x: x + origin.x, y: y + origin.y }
}
