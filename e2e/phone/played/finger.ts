import type { Device } from './device'
import { boxOf, centreOf, frameOf, toScreen } from './views/geometry'
import { viewAt } from './views/hitTest'
import { isScroller, lineage, ownersOf, type Point, type View } from './views/view'

export type Aim = { view: View; point: Point } | { obstacle: string }

/** Shares of a control's width and height at which a finger tries it. Most of a card lies under the next one. */
const spots = [0.5, 0.2, 0.8].flatMap(y => [0.5, 0.1, 0.9, 0.3, 0.7].map(x => ({ x, y })))

const isEnabled = (view: View) => !lineage(view).some(({ props }) => props.accessibilityState?.disabled)

/** Where a finger reaches the last of these controls that it can. If it reaches none, it scrolls for the next try. */
export function aim(device: Device, controls: View[]): Aim {
  const { front } = device.windows
  const enabled = controls.filter(isEnabled).toReversed()
  if (enabled.length === 0) return { obstacle: controls.length > 0 ? 'it is disabled' : 'there is none' }
  for (const view of enabled) {
    const { width, height } = frameOf(view)
    const point = spots
      .map(({ x, y }) => toScreen(view, { x: x * width, y: y * height }))
      .map(({ x, y }) => ({ x: Math.round(x), y: Math.round(y) }))
      .find(point => lineage(viewAt(front, point)).includes(view))
    if (point) return { view, point }
  }
  const cover = viewAt(front, centreOf(boxOf(enabled[0])))
  scrollIntoSight(device, enabled[0])
  return { obstacle: cover ? `the finger lands on ${ownersOf(cover)}` : 'it is off the screen' }
}

let touches = 0

/** Puts the finger down. The returned function lifts it. */
function press({ tree, windows }: Device, point: Point) {
  const view = viewAt(windows.front, point)!
  const finger = {
    identifier: 0,
    target: view.tag,
    pageX: point.x,
    pageY: point.y,
    // A journey taps faster than a hand, which would pass for a double tap: so each touch comes a second later.
    timestamp: performance.now() + 1000 * ++touches,
  }
  const event = { ...finger, changedTouches: [finger] }
  tree.send(view, 'topTouchStart', { ...event, touches: [finger] }, { urgent: true })
  return () => tree.send(view, 'topTouchEnd', { ...event, touches: [] }, { urgent: true })
}

export async function touch(device: Device, point: Point) {
  const lift = press(device, point)
  // No timer may come between the two, or a busy machine would make a long press of it.
  await Promise.resolve()
  lift()
}

/** As a phone hands them to a script that was busy: in one task, so that nothing is drawn between them. */
export function touchAtOnce(device: Device, points: Point[]) {
  for (const point of points) press(device, point)()
}

const within = (offset: number, most: number) => Math.max(0, Math.min(most, offset))

/** Brings a view to the middle of each list that it lies in. Pages are not turned. */
function scrollIntoSight(device: Device, view: View) {
  const lists = lineage(view).filter(holder => isScroller(holder) && !holder.props.pagingEnabled)
  for (const list of lists) {
    const [from, to] = [centreOf(boxOf(list)), centreOf(boxOf(view))]
    const [content, frame] = [frameOf(list.children.at(-1)!), frameOf(list)]
    device.scroll(list, {
      x: within(list.scroll.x + to.x - from.x, content.width - frame.width),
      y: within(list.scroll.y + to.y - from.y, content.height - frame.height),
    })
  }
}
