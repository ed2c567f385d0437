import { getDefaultRoomName } from '@/model/roomName'
import type { RoomSummary } from '@/model/roomSummary'
import { people, previewRoomId, previewViewerId, seatsOf } from './previewSeats'

/** A private table in play, hosted by the viewer: chkobba for two, unless the overrides say otherwise. */
export function previewTableRoom(overrides: Partial<RoomSummary> = {}): RoomSummary {
  const { game = 'chkobba', seats = seatsOf(people.viewer, people.opponent) } = overrides
  const players = seats.length
  return {
    id: previewRoomId,
    code: 'KAHWA',
    name: getDefaultRoomName(people.viewer.displayName, game),
    game,
    hostId: previewViewerId,
    status: 'playing',
    endReason: null,
    mode: 'friends',
    visibility: 'private',
    minPlayers: players,
    maxPlayers: players,
    targetPlayers: players,
    rules: { players, target: 21, turnSeconds: 15 },
    stakePoints: 200,
    fillAt: null,
    createdAt: '2026-09-14T19:00:00.000Z',
    updatedAt: '2026-09-14T19:05:00.000Z',
    seats,
    ...overrides,
  }
}

/** The room after the player of that seat has left it to a bot. */
export const leftToBot = (room: RoomSummary, seatIndex: number): RoomSummary => ({
  ...room,
  seats: room.seats.map(seat =>
    seat.seatIndex === seatIndex ? { ...seat, controlMode: 'bot', botReason: 'left' } : seat,
  ),
})
