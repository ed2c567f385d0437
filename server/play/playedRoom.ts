import type { RoomRow } from '@/model/rooms/roomRecord'
import { teamForSeat } from '@/model/teams'
import { seatsOf } from '../rooms/rooms'
import type { Database } from '../state/database'
import type { PlayedRoom } from './onlineGame'

/** The room as the rules of its game read it. */
export const playedRoom = (db: Database, room: RoomRow): PlayedRoom => ({
  id: room.id,
  game: room.game_key,
  targetPlayers: room.target_players,
  rules: room.rules,
  seats: seatsOf(db, room).map(seat => ({
    seatIndex: seat.seat_index,
    team: teamForSeat(seat.seat_index),
    controlMode: seat.control_mode,
    botReason: seat.bot_reason,
  })),
})
