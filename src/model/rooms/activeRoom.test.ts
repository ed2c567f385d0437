/*
 * Checks which of several held seats newestHeldRoom picks and whose stake it reports, using plain
 * rows and no server.
 */
import { expect, test, vi } from 'vitest'
import { type HeldSeat, newestHeldRoom } from './activeRoom'

vi.mock('@/core/backendClient', () => ({}))

const seatAt = (code: string, updated_at: string, seat: Partial<HeldSeat> = {}): HeldSeat => ({
  room_id: code,
  bot_reason: null,
  stake_points: null,
  rooms: {
    id: code,
    code,
    host_id: 'amira',
    name: code,
    game_key: 'rami',
    status: 'playing',
    fill_at: null,
    stake_points: 200,
    updated_at,
  },
  ...seat,
})

// Two notations of UTC are compared as times. On a tie the first row stays in front, since sorting
// is stable. An unreadable time counts as the oldest, and a seat that was left doesn't count at
// all.
test.each([
  {
    rows: [seatAt('OLD1', '2026-11-13T20:00:00Z'), seatAt('NEW1', '2026-11-13T20:30:00+00:00')],
    code: 'NEW1',
  },
  { rows: [seatAt('ONE1', '2026-11-13T20:00:00Z'), seatAt('TWO2', '2026-11-13T20:00:00Z')], code: 'ONE1' },
  { rows: [seatAt('BAD1', 'yesterday'), seatAt('OLD1', '2026-11-13T20:00:00Z')], code: 'OLD1' },
  { rows: [seatAt('LEFT', '2026-11-13T20:00:00Z', { bot_reason: 'left' })], code: undefined },
])('the player goes back to $code', ({ rows, code }) => {
  expect(newestHeldRoom(rows)?.room.code).toBe(code)
})

test('the stake of the seat comes before that of the room', () => {
  const time = '2026-11-13T20:00:00Z'
  expect(newestHeldRoom([seatAt('ONE1', time)])?.stakePoints).toBe(200)
  expect(newestHeldRoom([seatAt('ONE1', time, { stake_points: 500 })])?.stakePoints).toBe(500)
})
