import { roundTo } from '@/table/scene/sceneGeometry'
import { type Point, RAIL_WIDTH, type RailOval } from './rail'

/** A chevron on the rail: it points right before it is turned. Its angle tells it from the others. */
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
/** Three others sit this far apart, which keeps the two at the sides above the piles. */
const GAP_OF_THREE = 58
/** A stretch of rail from this angle on carries two chevrons. */
const LONG_STRETCH = 110

/**
 * Lays the table out, as large as the felt allows. Angles are those of the circle from which the oval is stretched,
 * clockwise from its top: even steps of them leave no end of a long table empty.
 */
export function layoutSeatRing({ count, direction, width, height, middle, station }: Table): SeatRing {
  // Nobody sits at the lower end, so there the rail may come close to the edge.
  const top = station.height / 2 + MARGIN
  const bottom = height - RAIL_WIDTH / 2 - 2 * MARGIN
  const widest = (width - station.width) / 2 - MARGIN
  const highest = (bottom - top) / 2
  const radiusY = Math.max(0, Math.min(highest, LONGEST * Math.max(widest, middle.width / 2)))
  const radiusX = Math.max(0, Math.min(widest, LONGEST * Math.max(highest, middle.height / 2)))
  const oval = { center: { x: width / 2, y: (top + bottom) / 2 }, radiusX, radiusY }

  const gap = count === 3 ? GAP_OF_THREE : 360 / (count + 1)
  const angles = Array.from({ length: count }, (_, index) => (index - (count - 1) / 2) * gap)
  return {
    ...oval,
    seats: angles.map(angle => pointAt(oval, angle)),
    arrows: anglesBetween([-180, ...angles, 180]).map(angle => {
      const point = pointAt(oval, angle)
      return { angle, ...point, rotation: railHeading(oval, point) + (direction === 1 ? 0 : 180) }
    }),
  }
}

function pointAt({ center, radiusX, radiusY }: RailOval, angle: number): Point {
  const turn = (angle * Math.PI) / 180
  return { x: center.x + radiusX * Math.sin(turn), y: center.y - radiusY * Math.cos(turn) }
}

/** One between any two neighbours, and two for those who sit far apart. */
const anglesBetween = (places: number[]) =>
  places.slice(1).flatMap((to, index) => {
    const stretch = to - places[index]
    return (stretch >= LONG_STRETCH ? [0.7, 0.3] : [0.5]).map(share => to - share * stretch)
  })

/** Which way the rail runs clockwise at a point of it: 0 at the top, where it runs to the right. */
export function railHeading({ center, radiusX, radiusY }: RailOval, { x, y }: Point): number {
  // Multiplied, since a very low felt leaves no radius to divide by.
  const heading = Math.atan2((x - center.x) * radiusY ** 2, (center.y - y) * radiusX ** 2)
  // A phone can't read an angle like 3.5e-15.
  return roundTo(3, (heading * 180) / Math.PI)
}
