/*
 * Drives the seat reveal on fake timers, so that its pauses can be checked to the millisecond. The
 * helper turns the view into one line of text, the visible seat ids followed by the flags that are
 * set. A test syncs a table, moves the clock and compares that line.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import type { RoomSeat } from '@/model/roomSummary'
import { createSeatReveal } from './seatReveal'

beforeEach(() => void vi.useFakeTimers())
afterEach(() => void vi.useRealTimers())

const at = (...ids: string[]) => ids.map(id => ({ id }) as RoomSeat)

function reveal(seats: RoomSeat[], started = false) {
  // A fixed 0.5 makes each arrival take 450 + 0.5 * (950 - 450) = 700 ms.
  const { view, ...table } = createSeatReveal({ seats, started }, () => 0.5)
  const look = () => {
    const { visibleSeats, seated, settled } = view.getState()
    return [visibleSeats.map(seat => seat.id).join(' '), seated && 'seated', settled && 'settled']
      .filter(Boolean)
      .join(', ')
  }
  const after = (milliseconds: number) => {
    vi.advanceTimersByTime(milliseconds)
    return look()
  }
  return { ...table, look, after }
}

test('whoever comes with the start is shown one by one, and the table opens after a pause', () => {
  const table = reveal(at('amira'))
  table.sync({ seats: at('amira', 'youssef'), started: false })
  expect(table.look()).toBe('amira youssef')

  // The bots were not known before the start, so they stay hidden at first. Each then appears at
  // its own place in the seat order, not at the end.
  table.sync({ seats: at('amira', 'bot1', 'youssef', 'bot2'), started: true })
  expect(table.after(699)).toBe('amira youssef')
  expect(table.after(1)).toBe('amira bot1 youssef')
  expect(table.after(700)).toBe('amira bot1 youssef bot2, seated')
  expect(table.after(899)).toBe('amira bot1 youssef bot2, seated')
  expect(table.after(1)).toBe('amira bot1 youssef bot2, seated, settled')
})

test('a full table needs no arrivals, but a late one is still shown', () => {
  const table = reveal(at('amira'))
  table.sync({ seats: at('amira'), started: true })
  expect(table.after(800)).toBe('amira, seated')
  // The final pause of 900 ms is already running and is not restarted. When it ends, 100 ms from
  // here, it shows the late player instead of settling, and a new full pause follows.
  table.sync({ seats: at('amira', 'late'), started: true })
  expect(table.after(100)).toBe('amira late, seated')
  expect(table.after(899)).toBe('amira late, seated')
  expect(table.after(1)).toBe('amira late, seated, settled')
})

test('who comes to a table in play goes there at once', () => {
  expect(reveal(at('amira', 'bot1'), true).look()).toBe('amira bot1, seated, settled')
})

test('nothing happens after the screen is gone', () => {
  const table = reveal(at('amira'))
  table.sync({ seats: at('amira', 'bot1'), started: true })
  table.dispose()
  expect(table.after(10_000)).toBe('amira')
})
