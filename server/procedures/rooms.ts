/*
 * Lets players join, start, leave, close and reclaim rooms, mostly by code. Those procedures run
 * through one helper that finds the room, applies the change and describes the room read afresh. A
 * broken rule is thrown as a Refusal, which skips the rest of the change. Changing rules and the
 * host's heartbeat take a room id instead and stay outside that helper.
 */
import { z } from 'zod'
import { normalizeRoomCode } from '@/model/rooms/roomCode'
import type { RoomRow } from '@/model/rooms/roomRecord'
import { retimeTurnOf, startMatch } from '../play/turns'
import { checkRules } from '../rooms/houseRules'
import {
  changeRules,
  closeRoom,
  findRoom,
  hearHost,
  heldSeat,
  leaveRoom,
  takeSeat,
  takeSeatBack,
} from '../rooms/rooms'
import { type Call, procedure, Refusal } from '../state/call'

/**
 * Handlers receive the code already normalized, so they can look it up as it is.
 */
const byCode = { p_code: z.string().transform(normalizeRoomCode) }

/** Changes the room behind a code, and answers with the room as it stands then. */
function changeRoom(call: Call, code: string, change: (room: RoomRow, playerId: string) => void) {
  const { id: playerId } = call.player
  const room = findRoom(call.db, 'code', code)
  change(room, playerId)
  // The row read before the change may be out of date by now, so the room is read again by its id.
  return describeRoom(findRoom(call.db, 'id', room.id))
}

/** Every procedure about a room answers with a list of this one row. */
export const describeRoom = ({ code, game_key, status, end_reason }: RoomRow) => [
  { code, game_key, status, reason: end_reason },
]

const sitDown = (call: Call, code: string, seatIndex?: number) =>
  changeRoom(call, code, (room, playerId) => {
    // A quick match can't be joined by its code, only through the queue.
    if (room.fill_at && !heldSeat(call.db, room, playerId)) throw new Refusal('ROOM_NOT_WAITING')
    // Joining by code alone leaves seatIndex undefined. A player who already holds a seat gets
    // here even in a quick match.
    takeSeat(call, room, playerId, seatIndex)
  })

function checkWaitingHost(room: RoomRow, playerId: string) {
  // Ownership is checked first, so anyone but the host reads NOT_ROOM_OWNER whatever the room's
  // status.
  if (room.host_id !== playerId) throw new Refusal('NOT_ROOM_OWNER')
  if (room.status !== 'waiting') throw new Refusal('ROOM_NOT_WAITING')
}

export const roomProcedures = {
  join_room_by_code: procedure(byCode, (call, { p_code }) => sitDown(call, p_code)),

  join_room_seat: procedure({ ...byCode, p_seat_index: z.int() }, (call, { p_code, p_seat_index }) =>
    sitDown(call, p_code, p_seat_index),
  ),

  start_room_by_code: procedure(byCode, (call, { p_code }) =>
    changeRoom(call, p_code, (room, playerId) => {
      checkWaitingHost(room, playerId)
      startMatch(call, room)
    }),
  ),

  leave_room_by_code: procedure(byCode, (call, { p_code }) =>
    changeRoom(call, p_code, (room, playerId) => {
      leaveRoom(call, room, playerId)
      // Comes after the leave, so the turn is timed by the seat as it is now.
      retimeTurnOf(call, playerId, room.id)
    }),
  ),

  close_room_by_code: procedure(byCode, (call, { p_code }) =>
    changeRoom(call, p_code, (room, playerId) => closeRoom(call, room, playerId)),
  ),

  reclaim_room_seat_control: procedure(byCode, (call, { p_code }) =>
    changeRoom(call, p_code, (room, playerId) => {
      takeSeatBack(call, room, playerId)
      // Here too the seat changes hands before its turn is timed again.
      retimeTurnOf(call, playerId, room.id)
    }),
  ),

  update_waiting_room_rules: procedure(
    { p_room_id: z.string(), p_rules: z.record(z.string(), z.unknown()) },
    (call, { p_room_id, p_rules }) => {
      const { id: playerId } = call.player
      const room = findRoom(call.db, 'id', p_room_id)
      checkWaitingHost(room, playerId)
      // The rules are checked before changeRules is entered, so a set that fails the check changes
      // nothing.
      changeRules(call, room, checkRules(room.game_key, p_rules, room.target_players))
    },
  ),

  heartbeat_room_host: procedure({ p_room_id: z.string() }, ({ db, player }, { p_room_id }) => {
    hearHost(db, p_room_id, player.id)
  }),
}
