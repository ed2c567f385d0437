import type { HostInstance } from 'react-native'

type Point = { x: number; y: number }
export type FlightPath = { from: Point; to: Point }

type Ends = {
  /** Covers the table. Points are told from its corner. */
  sky: HostInstance
  from: HostInstance | null
  to: HostInstance | null
  /** Of the window: a seat that is not on the screen is taken to be in its middle. */
  size: { width: number; height: number }
}

/** From the middle of one seat to the middle of another. */
export function flightPath({ sky, from, to, size }: Ends): FlightPath {
  const corner = sky.getBoundingClientRect()
  const middle = { x: size.width / 2, y: size.height / 2 }
  const placeOf = (seat: HostInstance | null): Point => {
    const box = seat?.getBoundingClientRect()
    if (!box || (box.width === 0 && box.height === 0)) return middle
    return { x: box.x + box.width / 2 - corner.x, y: box.y + box.height / 2 - corner.y }
  }
  return { from: placeOf(from), to: placeOf(to) }
}
