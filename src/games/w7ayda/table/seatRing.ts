import { type Point, RAIL_WIDTH, type RailOval, railPoint } from './rail'

/** A chevron on the rail: it points right before it is turned. Its bearing tells it from the others. */
export type RingArrow = Point & { angle: number; rotation: number }

/** The oval table with who sits around it. */
export type SeatRing = RailOval & { seats: Point[]; arrows: RingArrow[] }

type Box = { width: number; height: number }

type Table = Box & {
  /** The others at the table; the viewer sits below it. */
  count: number
  direction: 1 | -1
  /** What lies in the middle, and the plate of one player. */
  middle: Box
  station: Box
}

const MARGIN = 4
/** An oval longer than this looks like a racecourse. */
const LONGEST = 1.45

/** Lays the table out: as large as the felt allows, with the seats at even bearings. */
export function layoutSeatRing({ count, direction, width, height, middle, station }: Table): SeatRing {
  // Nobody sits at the lower end, so there the rail may come close to the edge.
  const top = station.height / 2 + MARGIN
  const bottom = height - RAIL_WIDTH / 2 - 2 * MARGIN
  const widest = (width - station.width) / 2 - MARGIN
  const highest = (bottom - top) / 2
  const radiusY = Math.max(0, Math.min(highest, LONGEST * Math.max(widest, middle.width / 2)))
  const radiusX = Math.max(0, Math.min(widest, LONGEST * Math.max(highest, middle.height / 2)))
  const oval = { center: { x: width / 2, y: (top + bottom) / 2 }, radiusX, radiusY }

  const gap = 360 / (count + 1)
  const bearings = Array.from({ length: count }, (_, index) => 180 + (index + 1) * gap)
  return {
    ...oval,
    seats: bearings.map(bearing => railPoint(oval, bearing)),
    arrows: arrowBearings(gap).map(bearing => railArrow(oval, bearing, direction)),
  }
}

/** Between any two neighbours, and two for those who sit far apart. */
function arrowBearings(gap: number): number[] {
  const step = gap >= 120 ? gap / 2 : gap
  return Array.from({ length: Math.round(360 / step) }, (_, index) => (180 + (index + 0.5) * step) % 360)
}

/** Lies along the rail and points the way that play goes. */
function railArrow(oval: RailOval, angle: number, direction: 1 | -1): RingArrow {
  const point = railPoint(oval, angle)
  const acrossX = (point.x - oval.center.x) / oval.radiusX ** 2
  const acrossY = (point.y - oval.center.y) / oval.radiusY ** 2
  const clockwise = (Math.atan2(acrossX, -acrossY) * 180) / Math.PI
  return { angle, ...point, rotation: direction === 1 ? clockwise : clockwise + 180 }
}
