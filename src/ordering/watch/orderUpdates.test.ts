/*
 * Runs the update store through successive readings of a table's orders, and checks which banner
 * shows, for how long and with which tone. The clock is fake, so both the age of a change and the
 * banner's expiry follow the time that a test sets.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import type { OrderStatus } from '@/cafes/tableOrder'
import { createOrderUpdates } from './orderUpdates'

beforeEach(() => void vi.useFakeTimers())
afterEach(() => void vi.useRealTimers())

/**
 * Plays the guest's memory: each reading is compared with the statuses of the one before, which it
 * then replaces. The first reading therefore announces nothing.
 */
function watch() {
  const tones: string[] = []
  let seen: Record<string, OrderStatus> = {}
  const updates = createOrderUpdates(tone => tones.push(tone))
  const shown = () => updates.getState().update?.key
  const read = (statuses: typeof seen, { atTable = false, updatedAt = new Date().toISOString() } = {}) => {
    const orders = Object.entries(statuses).map(([id, status]) => ({ id, status, updatedAt }))
    updates.getState().see({ qrToken: 'table', seen, orders, atTable })
    seen = statuses
    return shown()
  }
  return { read, shown, tones }
}

test('of several changes the most pressing is told, and the others never', () => {
  const { read, tones } = watch()
  expect(read({ a: 'pending', b: 'confirmed', c: 'confirmed' })).toBeUndefined()
  // Both b and c became ready. The sort is stable, so the earlier one wins.
  expect(read({ a: 'confirmed', b: 'ready', c: 'ready' })).toBe('b:ready')
  vi.advanceTimersByTime(8_000)
  // The 8 seconds of a success banner are over. A return to "pending" is not told, and neither are
  // the changes passed over before.
  expect(read({ a: 'confirmed', b: 'ready', c: 'pending' })).toBeUndefined()
  expect(tones).toEqual(['success'])
})

test('what changed hours ago is no news, however late the application comes back to it', () => {
  const { read } = watch()
  read({ a: 'confirmed', b: 'confirmed' })
  const atNoon = '2026-03-05T12:00:00Z'
  vi.setSystemTime('2026-03-05T14:00:00Z')
  expect(read({ a: 'ready', b: 'ready' }, { updatedAt: atNoon })).toBeUndefined()
  expect(read({ a: 'delivered', b: 'ready' })).toBe('a:delivered')
})

test('a newer update gets a whole life of its own', () => {
  const { read, shown } = watch()
  read({ a: 'pending' })
  read({ a: 'confirmed' })
  vi.advanceTimersByTime(7_000)
  // The first banner had 1 second left. Its timer must be cleared, or it would take down this one,
  // which has 20 seconds.
  read({ a: 'cancelled' })
  vi.advanceTimersByTime(19_999)
  expect(shown()).toBe('a:cancelled')
  vi.advanceTimersByTime(1)
  expect(shown()).toBeUndefined()
})

test("what the guest saw on the table's own screen is not told afterwards", () => {
  const { read } = watch()
  read({ a: 'pending' })
  read({ a: 'confirmed' })
  // At the table the reading removes the open banner and still counts as seen, so the next one
  // finds no change.
  expect(read({ a: 'ready' }, { atTable: true })).toBeUndefined()
  expect(read({ a: 'ready' })).toBeUndefined()
})
