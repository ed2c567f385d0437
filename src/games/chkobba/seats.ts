import type { GameRoom } from '@/model/gameRoom'
import { refused, type Refusal } from '../stepResult'

/** The seats in their order of play, or why nobody can play chkobba at this table. */
export function getPlayableSeatIndices(room: GameRoom): { ok: true; seats: number[] } | Refusal {
  if (room.game !== 'chkobba') return refused('This table is not Chkobba.')
  const seated = room.seats.length === room.targetPlayers
  if (!seated || (room.targetPlayers !== 2 && room.targetPlayers !== 4)) {
    return refused('Chkobba currently starts with 2 or 4 seated players.')
  }
  return { ok: true, seats: room.seats.map(({ seatIndex }) => seatIndex).toSorted((a, b) => a - b) }
}

export const getNextSeat = (seat: number, seats: readonly number[]): number =>
  seats[(seats.indexOf(seat) + 1) % seats.length]
