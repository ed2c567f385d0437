import { expect, test } from 'vitest'
import { railSegments } from './rail'
import { layoutSeatRing } from './seatRing'

test('the rail runs all around in four colours', () => {
  const segments = railSegments({ center: { x: 200, y: 150 }, radiusX: 160, radiusY: 100 })
  expect(segments[0].path).toBe('M284.8 65.2A160 100 0 0 1 292.53 231.58')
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
      const apart = Math.abs(other.x - x) >= station.width || Math.abs(other.y - y) >= station.height
      expect(apart, `seat ${index}`).toBe(true)
    }
  }
})

test('on a felt too low for an oval the chevrons still have a heading', () => {
  const felt = { width: 360, height: 40 }
  const { arrows } = layoutSeatRing({ ...felt, count: 3, direction: 1, middle, station: roomy })
  expect(arrows.filter(({ rotation }) => !Number.isFinite(rotation))).toEqual([])
})

test('the chevrons follow the seats, and turn about with the play', () => {
  const table = { width: 390, height: 490, count: 3, middle, station: roomy }
  const { arrows, seats } = layoutSeatRing({ ...table, direction: 1 })
  const [left, top, right] = seats
  expect([left.x < top.x, top.x < right.x, top.y < left.y]).toEqual([true, true, true])
  // Between the left player and the one at the top, play goes up and to the right.
  const rising = arrows.find(({ angle }) => angle === -29)!
  expect(rising.rotation).toBeGreaterThan(-90)
  expect(rising.rotation).toBeLessThan(0)
  const back = layoutSeatRing({ ...table, direction: -1 }).arrows.find(({ angle }) => angle === -29)!
  expect(back.rotation - rising.rotation).toBe(180)
})
