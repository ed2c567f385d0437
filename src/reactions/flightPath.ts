import type { HostInstance } from 'react-native'

type Point = { x: number; y: number }
type Size = { width: number; height: number }
export type FlightPath = { from: Point; to: Point }

type Ends = {
  /** The overlay that covers the table. Points are relative to its top left corner. */
  overlay: HostInstance
  from: HostInstance | null
  to: HostInstance | null
  /** Of the window: a seat that is not on the screen is taken to be in its middle. */
  size: Size
}

/** From the middle of one seat to the middle of another. */
export function flightPath({ overlay, from, to, size }: Ends): FlightPath {
  const corner = overlay.getBoundingClientRect()
  const middle = { x: size.width / 2, y: size.height / 2 }
  const placeOf = (seat: HostInstance | null): Point => {
    const box = seat?.getBoundingClientRect()
    if (!box || (box.width === 0 && box.height === 0)) return middle
    return { x: box.x + box.width / 2 - corner.x, y: box.y + box.height / 2 - corner.y }
  }
  return { from: placeOf(from), to: placeOf(to) }
}

export const GIFT_SIZE = 64
/** Between a gift and its caption, and between the caption and the window's edge. */
export const CAPTION_GAP = 4

/** How far a caption moves from its place under the gift at `to`, so that all of it is in the window. */
export function captionShift(to: Point, caption: Size, window: Size): Point {
  const reach = caption.width / 2 + CAPTION_GAP
  const fitsBelow = to.y + GIFT_SIZE / 2 + caption.height + 2 * CAPTION_GAP <= window.height
  return {
    x: Math.min(Math.max(to.x, reach), window.width - reach) - to.x,
    y: fitsBelow ? 0 : -(GIFT_SIZE + caption.height + 2 * CAPTION_GAP),
  }
}
