import { roundTo } from '@/table/scene/sceneGeometry'

export type Point = { x: number; y: number }

/** The ellipse on whose line the rail lies. */
export type RailOval = { center: Point; radiusX: number; radiusY: number }

export const RAIL_WIDTH = 14

/** The coloured bands. Bearings are in degrees from the top, clockwise. */
export const RAIL_STOPS = [
  { color: '#d35b74', from: 45, to: 131.4 },
  { color: '#edbd63', from: 138.6, to: 221.4 },
  { color: '#56bea7', from: 228.6, to: 311.4 },
  { color: '#699eda', from: 318.6, to: 401.4 },
] as const

export type RailSegment = { key: string; from: Point; to: Point; path: string } & (
  | { color: string }
  | { blend: readonly [string, string] }
)

/** Where the line of sight from the centre meets the rail. */
export function railPoint({ center, radiusX, radiusY }: RailOval, bearing: number): Point {
  const angle = (bearing * Math.PI) / 180
  const [x, y] = [Math.sin(angle), -Math.cos(angle)]
  const distance = 1 / Math.hypot(x / radiusX, y / radiusY)
  return { x: center.x + distance * x, y: center.y + distance * y }
}

/** The inverse of `railPoint`: a bearing from 0 to 360. */
export const bearingOf = ({ x, y }: Point, center: Point): number =>
  ((Math.atan2(x - center.x, center.y - y) * 180) / Math.PI + 360) % 360

/** Four bands of colour, each running over into the next. */
export function railSegments(oval: RailOval): RailSegment[] {
  if (oval.radiusX <= 0 || oval.radiusY <= 0) return []
  return RAIL_STOPS.flatMap(({ color, from, to }, index) => {
    const next = RAIL_STOPS[(index + 1) % RAIL_STOPS.length]
    const nextFrom = next.from > to ? next.from : next.from + 360
    return [
      { key: `solid${index}`, color, ...arc(oval, from, to) },
      { key: `blend${index}`, blend: [color, next.color] as const, ...arc(oval, to, nextFrom) },
    ]
  })
}

function arc(oval: RailOval, fromBearing: number, toBearing: number) {
  const from = railPoint(oval, fromBearing)
  const to = railPoint(oval, toBearing)
  const [x1, y1, rx, ry, x2, y2] = [from.x, from.y, oval.radiusX, oval.radiusY, to.x, to.y].map(value =>
    roundTo(2, value),
  )
  const large = toBearing - fromBearing > 180 ? 1 : 0
  return { from, to, path: `M${x1} ${y1}A${rx} ${ry} 0 ${large} 1 ${x2} ${y2}` }
}
