/*
 * Checks the two pure decisions of the search screen from tables of cases: which phase a player
 * sees, and what closing the sheet does. Each phase row overrides a few fields of one ordinary
 * waiting player, so it names just what matters to it.
 */
import { expect, test } from 'vitest'
import type { RoomSeat, RoomSummary } from '@/model/roomSummary'
import { searchCloseAction, searchPhase } from './searchPhase'

type Status = RoomSummary['status']

const waiting = {
  evicted: false,
  fillDue: false,
  leaving: false,
  seated: false,
  seatedHere: true,
  status: 'matchmaking' as Status,
}

// The last row would be 'lost' twice over, by its status and its missing seat. Leaving skips that
// check, and a cancelled status then falls through to 'searching'.
test.each([
  { change: {}, phase: 'searching' },
  { change: { fillDue: true }, phase: 'seating' },
  { change: { status: 'playing' as Status }, phase: 'seating' },
  { change: { status: 'playing' as Status, seated: true }, phase: 'ready' },
  { change: { evicted: true }, phase: 'lost' },
  { change: { seatedHere: false, status: 'playing' as Status, seated: true }, phase: 'lost' },
  { change: { status: 'cancelled' as Status }, phase: 'lost' },
  { change: { status: 'cancelled' as Status, seatedHere: false, leaving: true }, phase: 'searching' },
])('a search with $change is $phase', ({ change, phase }) => {
  expect(searchPhase({ ...waiting, ...change })).toBe(phase)
})

test.each<{ status: Status; seated: boolean; action: string }>([
  { status: 'matchmaking', seated: true, action: 'leave' },
  { status: 'matchmaking', seated: false, action: 'close' },
  { status: 'playing', seated: true, action: 'stay' },
  { status: 'playing', seated: false, action: 'close' },
  { status: 'cancelled', seated: true, action: 'close' },
])('closing the sheet at a $status table, seated: $seated, means: $action', ({ status, seated, action }) => {
  const seats = seated ? [{ userId: 'amira' } as RoomSeat] : []
  expect(searchCloseAction({ seats, status }, 'amira')).toBe(action)
  // A room that has not been read yet counts as seated, whatever the row says.
  expect(searchCloseAction(null, 'amira')).toBe('leave')
})
