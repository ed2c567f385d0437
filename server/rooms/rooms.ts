import { randomInt, randomUUID } from 'node:crypto'
import type { GameRuleSet } from '@/model/gameRoom'
import { isPlayedSeat } from '@/model/playedSeats'
import { payoutForStake } from '@/model/points/economy'
import { isRoomOver } from '@/model/rooms/roomLife'
import type { RoomRow, SeatRow } from '@/model/rooms/roomRecord'
import type { RoomEndReason } from '@/model/roomSummary'
import { teamForSeat } from '@/model/teams'
import { aboutTable, sendPush } from '../notifications/pushes'
import { movePoints } from '../progress/gamePoints'
import { countWinnings } from '../progress/weeks'
import { tellCircle, tellRoom } from '../realtime/appEvents'
import { type Call, Refusal } from '../state/call'
import type { Database } from '../state/database'
import { personas } from './personas'

export const HOST_SILENCE = 60_000

/** For this long a repeated leave is the same one: a browser sends a request again when its connection breaks. */
const SAME_LEAVE = 30_000

const now = () => new Date().toISOString()

export const findRoom = (db: Database, column: 'id' | 'code', value: string): RoomRow => {
  const room = db.get<RoomRow>(`select * from rooms where ${column} = $value`, { value })
  if (!room) throw new Refusal('ROOM_NOT_FOUND')
  return room
}

export const seatsOf = (db: Database, { id }: RoomRow): SeatRow[] =>
  db.all('select * from room_players where room_id = $id order by seat_index', { id })

/** The player's seat at the room, unless they have given it up for good. */
export const heldSeat = (db: Database, room: RoomRow, playerId: string): SeatRow | undefined =>
  seatsOf(db, room).find(seat => seat.user_id === playerId && seat.bot_reason !== 'left')

/** The room in which a player sits right now. */
export const liveRoomOf = (db: Database, playerId: string): RoomRow | undefined =>
  db.get(
    `select rooms.* from room_players join rooms on rooms.id = room_id
     where user_id = $playerId and bot_reason is not 'left' and status in ('waiting', 'matchmaking', 'playing')`,
    { playerId },
  )

type NewRoom = Pick<RoomRow, 'game_key' | 'name' | 'target_players' | 'rules' | 'stake_points'> & {
  /** When bots take the free seats. Makes the room a quick match, which has no host to wait for. */
  fill_at?: string
}

/** Opens a room with its host at the first seat. */
export function openRoom(call: Call, hostId: string, room: NewRoom): RoomRow {
  const id = randomUUID()
  call.db.insert('rooms', {
    id,
    code: inventCode(call.db),
    host_id: hostId,
    host_seen_at: now(),
    ...(room.fill_at && { status: 'matchmaking', mode: 'quick', visibility: 'public' }),
    ...room,
  })
  const opened = findRoom(call.db, 'id', id)
  takeSeat(call, opened, hostId)
  return opened
}

/** A room code of five characters, without those that look alike. */
function inventCode(db: Database): string {
  const signs = 'ABCDEFGHJKMNPQRSTUVWXYZ23456789'
  const code = Array.from({ length: 5 }, () => signs[randomInt(signs.length)]).join('')
  return db.get('select 1 from rooms where code = $code', { code }) ? inventCode(db) : code
}

/** Seats a player, who pays the stake, or moves one who sits there already. Without an index, any seat will do. */
export function takeSeat(call: Call, room: RoomRow, playerId: string, seatIndex?: number) {
  const { db } = call
  if (isRoomOver(room.status)) throw new Refusal('ROOM_NOT_FOUND')
  const held = heldSeat(db, room, playerId)
  if (held && (seatIndex ?? held.seat_index) === held.seat_index) return
  if (room.status === 'playing') throw new Refusal('ROOM_NOT_WAITING')
  if (!held && liveRoomOf(db, playerId)) throw new Refusal('ALREADY_IN_ROOM')

  const free = freeSeats(db, room)
  if (!held && free.length === 0) throw new Refusal('ROOM_FULL')
  const chosen = seatIndex ?? free[0]
  if (chosen < 0 || chosen >= room.target_players) throw new Refusal('INVALID_SEAT')
  if (!free.includes(chosen)) throw new Refusal('SEAT_TAKEN')

  const place = { seat_index: chosen, team: teamForSeat(chosen) }
  if (held) {
    db.run('update room_players set seat_index = $seat_index, team = $team where id = $id', {
      ...place,
      id: held.id,
    })
  } else {
    const { id: room_id, stake_points } = room
    movePoints(call, playerId, -stake_points)
    db.insert('room_players', { id: randomUUID(), room_id, user_id: playerId, stake_points, ...place })
  }
  announceChange(call, room)
}

export function freeSeats(db: Database, room: RoomRow): number[] {
  const taken = new Set(seatsOf(db, room).map(seat => seat.seat_index))
  return Array.from({ length: room.target_players }, (_, seat) => seat).filter(seat => !taken.has(seat))
}

/** Puts a bot with a name of its own at every free seat. */
export function fillWithBots(call: Call, room: RoomRow) {
  const used = new Set(seatsOf(call.db, room).map(seat => seat.persona_name))
  const guests = personas.filter(({ name }) => !used.has(name))
  for (const seat_index of freeSeats(call.db, room)) {
    const [{ name, avatarColor }] = guests.splice(randomInt(guests.length), 1)
    call.db.insert('room_players', {
      id: randomUUID(),
      room_id: room.id,
      seat_index,
      team: teamForSeat(seat_index),
      control_mode: 'bot',
      bot_reason: 'fill',
      persona_name: name,
      persona_avatar_color: avatarColor,
    })
  }
  announceChange(call, room)
}

/** From here on the cards may be dealt, and stakes no longer come back. */
export function startRoom(call: Call, room: RoomRow) {
  if (room.status !== 'waiting' && room.status !== 'matchmaking') throw new Refusal('ROOM_NOT_WAITING')
  if (freeSeats(call.db, room).length > 0) throw new Refusal('ROOM_NOT_FULL')
  call.db.run(`update rooms set status = 'playing' where id = $id`, { id: room.id })
  for (const id of playersOf(call.db, room)) sendPush(call, id, { kind: 'match_ready', ...aboutTable(room) })
  announceChange(call, room)
}

export function changeRules(call: Call, room: RoomRow, rules: GameRuleSet) {
  call.db.run('update rooms set rules = $rules where id = $id', { id: room.id, rules })
  announceChange(call, room)
}

/** Takes a player out of the room, on their own wish or because they were silent for too long. */
export function leaveRoom(call: Call, room: RoomRow, playerId: string) {
  if (isRoomOver(room.status)) return
  const seat = heldSeat(call.db, room, playerId)
  if (!seat) throw new Refusal('NOT_ROOM_MEMBER')
  if (room.status === 'playing') return leaveToBot(call, room, seat)
  if (room.status === 'waiting' && room.host_id === playerId) return endRoom(call, room, 'host_closed')
  if (!seatsOf(call.db, room).some(other => other.user_id && other.id !== seat.id)) {
    return endRoom(call, room, 'abandoned')
  }
  call.db.run('delete from room_players where id = $id', { id: seat.id })
  movePoints(call, playerId, seat.stake_points ?? 0)
  passHostOn(call, room)
  announceChange(call, room)
  tellCircle(call, [playerId])
}

/**
 * A bot plays on for whoever leaves a running match. Among friends it keeps the seat until its player is back; a
 * quick match is left for good, and so is a table that is left a second time.
 */
function leaveToBot(call: Call, room: RoomRow, seat: SeatRow) {
  const { left_at } = call.db.get<{ left_at: string | null }>(
    'select left_at from room_players where id = $id',
    seat,
  )!
  if (left_at && Date.now() - Date.parse(left_at) < SAME_LEAVE) return
  call.db.run(
    `update room_players set control_mode = $mode, bot_reason = $reason, control_changed_at = $now, left_at = $now
     where id = $id`,
    {
      id: seat.id,
      // The turn that is running may end first.
      mode: seat.control_mode === 'human' ? 'bot_pending' : seat.control_mode,
      reason: room.fill_at || left_at ? 'left' : null,
      now: now(),
    },
  )
  if (!seatsOf(call.db, room).some(other => other.control_mode === 'human')) {
    return endRoom(call, room, 'abandoned')
  }
  passHostOn(call, room)
  announceChange(call, room)
}

/** A player who comes back takes the cards from the bot that held the seat. */
export function takeSeatBack(call: Call, room: RoomRow, playerId: string) {
  if (room.status !== 'playing') throw new Refusal('ROOM_NOT_PLAYING')
  const seat = heldSeat(call.db, room, playerId)
  if (!seat) throw new Refusal('NOT_ROOM_MEMBER')
  call.db.run(
    `update room_players set control_mode = 'human', bot_reason = null, control_changed_at = $now, missed_turns = 0,
     left_at = null where id = $id`,
    { id: seat.id, now: now() },
  )
  passHostOn(call, room)
  announceChange(call, room)
}

/** Gives an absent host's role to a player who is present: only the host closes a table, or deals w7ayda. */
export function passHostOn(call: Call, room: RoomRow) {
  const present = seatsOf(call.db, room).filter(seat => seat.user_id && seat.control_mode === 'human')
  if (present.length === 0 || present.some(seat => seat.user_id === room.host_id)) return
  call.db.run('update rooms set host_id = $heir where id = $id', { id: room.id, heir: present[0].user_id })
}

export function closeRoom(call: Call, room: RoomRow, playerId: string) {
  if (room.host_id !== playerId) throw new Refusal('NOT_ROOM_OWNER')
  if (isRoomOver(room.status)) return
  const others = seatsOf(call.db, room).filter(seat => seat.user_id !== playerId)
  if (room.status !== 'waiting' && others.some(seat => isPlayedSeat(controlOf(seat)))) {
    throw new Refusal('ROOM_ALREADY_STARTED')
  }
  endRoom(call, room, 'host_closed')
}

const controlOf = (seat: SeatRow) => ({ controlMode: seat.control_mode, botReason: seat.bot_reason })

/** Ends a match that was played out, and pays its winners. */
export function finishRoom(call: Call, room: RoomRow, winnerIds: string[]) {
  if (findRoom(call.db, 'id', room.id).status !== 'playing') throw new Refusal('ROOM_NOT_PLAYING')
  for (const { user_id, stake_points } of seatsOf(call.db, room)) {
    if (!user_id || !winnerIds.includes(user_id)) continue
    const payout = payoutForStake(stake_points ?? 0)
    movePoints(call, user_id, payout)
    countWinnings(call.db, user_id, payout)
  }
  endRoom(call, room, 'completed')
}

/** Before the start everybody gets the stake back. The room and its seats stay, so that all can read why it ended. */
export function endRoom(call: Call, room: RoomRow, reason: RoomEndReason) {
  // The caller may have started or ended the room since it read it, and no stake may be paid back twice.
  const before = findRoom(call.db, 'id', room.id).status
  if (isRoomOver(before)) return
  if (before !== 'playing') {
    for (const { user_id, stake_points } of seatsOf(call.db, room)) {
      if (user_id) movePoints(call, user_id, stake_points ?? 0)
    }
  }
  const status = reason === 'completed' ? 'finished' : 'cancelled'
  call.db.run('update rooms set status = $status, end_reason = $reason, updated_at = $now where id = $id', {
    id: room.id,
    status,
    reason,
    now: now(),
  })
  if (room.stake_points > 0) tellRoom(call, room.id, { entity: 'balance', action: 'update' })
  tellRoom(
    call,
    room.id,
    // The players of a finished match still read its last cards, and leave by themselves.
    reason === 'completed'
      ? { entity: 'room', action: 'update' }
      : { entity: 'room', action: 'delete', endReason: reason, status },
  )
  tellCircle(call, playersOf(call.db, room))
}

export function announceChange(call: Call, room: RoomRow) {
  call.db.run('update rooms set updated_at = $now where id = $id', { id: room.id, now: now() })
  tellRoom(call, room.id, { entity: 'room', action: 'update' })
  tellCircle(call, playersOf(call.db, room))
}

const playersOf = (db: Database, room: RoomRow) =>
  seatsOf(db, room)
    .map(seat => seat.user_id)
    .filter(id => id !== null)

/** The host's heartbeat, which keeps a waiting room open. */
export const hearHost = (db: Database, roomId: string, playerId: string) =>
  db.run('update rooms set host_seen_at = $now where id = $roomId and host_id = $playerId', {
    roomId,
    playerId,
    now: now(),
  })

export function closeRoomsOfSilentHosts(call: Call) {
  const deserted = call.db.all<RoomRow>(
    `select * from rooms where status = 'waiting' and host_seen_at < $limit`,
    { limit: new Date(Date.now() - HOST_SILENCE).toISOString() },
  )
  for (const room of deserted) endRoom(call, room, 'abandoned')
}

/** Restarts the hosts' timeouts, since no heartbeat could arrive while the server was down. */
export const excuseHosts = (db: Database) =>
  db.run(`update rooms set host_seen_at = $now where status = 'waiting'`, { now: now() })
