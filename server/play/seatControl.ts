import type { RoomRow, SeatRow } from '@/model/rooms/roomRecord'
import { aboutTable, sendPush } from '../notifications/pushes'
import { announceChange, passHostOn } from '../rooms/rooms'
import type { Call } from '../state/call'

/** Whoever lets this many turns run out in a row is taken to be away. */
const MISSED_TURNS = 2

/** Bots take over the seats that were left during the turn that has just ended. */
export function seatPendingBots(call: Call, room: RoomRow) {
  const seated = call.db.run(
    `update room_players set control_mode = 'bot' where room_id = $id and control_mode = 'bot_pending'`,
    { id: room.id },
  )
  if (seated) announceChange(call, room)
}

/** Counts a turn that ran out. A bot takes over from a player who is away; the seat stays theirs. */
export function countMissedTurn(call: Call, room: RoomRow, seat: SeatRow) {
  if (seat.control_mode !== 'human') return
  call.db.run('update room_players set missed_turns = missed_turns + 1 where id = $id', seat)
  const replaced = call.db.run(
    `update room_players set control_mode = 'bot', control_changed_at = $now
     where id = $id and missed_turns >= ${MISSED_TURNS}`,
    { id: seat.id, now: new Date().toISOString() },
  )
  if (!replaced) return
  sendPush(call, seat.user_id!, { kind: 'seat_taken', ...aboutTable(room) })
  passHostOn(call, room)
  announceChange(call, room)
}

export const forgetMissedTurns = (call: Call, seat: SeatRow) =>
  call.db.run('update room_players set missed_turns = 0 where id = $id', seat)
