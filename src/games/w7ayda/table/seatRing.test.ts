/*
 * Checks the geometry of the table: the rail closes on itself, the plates of the players keep
 * clear of each other and of the edges, and the headings come out as plain decimals. The sizes
 * stand for felts from roomy to almost flat.
 */
import { expect, test } from 'vitest'
import { railSegments } from './rail'
import { layoutSeatRing, railHeading } from './seatRing'

test('the rail runs all around in four colours', () => {
  const segments = railSegments({ center: { x: 200, y: 150 }, radiusX: 160, radiusY: 100 })
  // At 45 degrees the line of sight goes as far right as up, here 84.8 each way from the centre at
  // 200, 150.
  expect(segments[0].path).toBe('M284.8 65.2A160 100 0 0 1 292.53 231.58')
  // The last blend ends at 405 degrees, a full turn past the first band's 45, so the ring has no
  // gap.
  segments.forEach(({ to }, index) => {
    const next = segments[(index + 1) % segments.length].from
    expect(to.x).toBeCloseTo(next.x)
    expect(to.y).toBeCloseTo(next.y)
  })
  expect(railSegments({ center: { x: 0, y: 0 }, radiusX: 0, radiusY: 100 })).toEqual([])
})

const middle = { width: 216, height: 158 }
const roomy = { width: 78, height: 74 }
const compact = { width: 42, height: 48 }

test.each([
  { phone: { width: 390, height: 490 }, count: 5, station: roomy },
  { phone: { width: 360, height: 310 }, count: 3, station: roomy },
  { phone: { width: 360, height: 310 }, count: 5, station: roomy },
  { phone: { width: 360, height: 310 }, count: 9, station: compact },
])('$count others find room on $phone', ({ count, phone, station }) => {
  const { seats } = layoutSeatRing({ ...phone, count, direction: 1, middle, station })
  for (const [index, { x, y }] of seats.entries()) {
    expect(x - station.width / 2).toBeGreaterThanOrEqual(0)
    expect(x + station.width / 2).toBeLessThanOrEqual(phone.width)
    expect(y - station.height / 2).toBeGreaterThanOrEqual(0)
    for (const other of seats.slice(index + 1)) {
      // Two plates are clear of each other once they are a whole width or a whole height apart;
      // one axis is enough.
      const apart = Math.abs(other.x - x) >= station.width || Math.abs(other.y - y) >= station.height
      expect(apart, `seat ${index}`).toBe(true)
    }
  }
})

// At height 40 the vertical radius is cut to 0. At 390 by 383 both radii are 170: (390 - 42) / 2 -
// 4 across, and (368 - 28) / 2 down.
test.each([
  { felt: 'too low for an oval', width: 360, height: 40, count: 3 },
  { felt: 'exactly round', width: 390, height: 383, count: 8 },
])('on a felt $felt a phone can read all headings', ({ width, height, count }) => {
  const ring = layoutSeatRing({ width, height, count, direction: 1, middle, station: compact })
  const headings = [
    ...ring.arrows.map(({ rotation }) => rotation),
    // Cards are fanned about a seat's heading.
    ...ring.seats.flatMap(seat => [-20, 20].map(turn => railHeading(ring, seat) + turn)),
  ]
  // The pattern turns away NaN and exponents such as 3.5e-15.
  expect(headings.filter(heading => !/^-?[\d.]+$/.test(`${heading}`))).toEqual([])
})

test('the chevrons follow the seats, and turn about with the play', () => {
  const table = { width: 390, height: 490, count: 3, middle, station: roomy }
  const { arrows, seats } = layoutSeatRing({ ...table, direction: 1 })
  const [left, top, right] = seats
  expect([left.x < top.x, top.x < right.x, top.y < left.y]).toEqual([true, true, true])
  // Between the left player and the one at the top, play goes up and to the right.
  const rising = arrows.find(({ angle }) => angle === -29)!
  // Three others sit at -58, 0 and 58, so the chevron at -29 is halfway between the first two.
  expect(rising.rotation).toBeGreaterThan(-90)
  expect(rising.rotation).toBeLessThan(0)
  const back = layoutSeatRing({ ...table, direction: -1 }).arrows.find(({ angle }) => angle === -29)!
  expect(back.rotation - rising.rotation).toBe(180)
})
