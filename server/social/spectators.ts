/*
 * Manages requests by friends to watch a running game, from asking through approval and heartbeats
 * to the end. `expires_at` has two meanings in turn: first the time left to answer, then, once
 * approved, the longest time to watch. A request gives access just while its status is 'approved'
 * and that time lies ahead, so readers check both. Changes of status are announced to the room and
 * to the two players, while a heartbeat is stored quietly.
 */
import { randomUUID } from 'node:crypto'
import { buildRoomSummary, type RoomRow, type SeatProfile } from '@/model/rooms/roomRecord'
import { tellPlayer, tellRoom } from '../realtime/appEvents'
import { findRoom, heldSeat, seatsOf } from '../rooms/rooms'
import { type Call, Refusal } from '../state/call'
import type { Database } from '../state/database'
import { friendsOf } from './friendships'
import { describePlayer } from './socialSnapshot'

export type WatchRequest = {
  id: string
  room_id: string
  spectator_id: string
  target_id: string
  status: 'pending' | 'approved' | 'declined' | 'expired'
  requested_at: string
  expires_at: string
  /** The time of the watcher's last heartbeat. */
  heard_at: string | null
}

/**
 * An unanswered request lapses after one minute, and an approved one after four hours. An approved
 * watcher not heard from for a minute can be ended sooner.
 */
const ANSWER_TIME = 60_000
const LONGEST_WATCH = 4 * 3_600_000
const WATCHER_SILENCE = 60_000

/**
 * Zero gives the present and a negative number the past. The strings have a fixed width in UTC, so
 * comparing them as text compares times.
 */
const fromNow = (milliseconds: number) => new Date(Date.now() + milliseconds).toISOString()

/** A friend may ask to watch a player's running game of chkobba. Asking twice is one request. */
export function requestWatch(call: Call, targetId: string, roomId: string) {
  const { db, player } = call
  if (!friendsOf(db, player.id).includes(targetId)) throw new Refusal('NOT_FRIENDS')
  const room = db.get<RoomRow>(
    `select * from rooms where id = $roomId and game_key = 'chkobba' and status = 'playing'`,
    { roomId },
  )
  // The target must be playing at this table, and the watcher must not be: a player with a seat
  // can not also watch.
  if (!room || !heldSeat(db, room, targetId) || heldSeat(db, room, player.id)) {
    throw new Refusal('SPECTATING_UNAVAILABLE')
  }
  const request = { room_id: roomId, spectator_id: player.id, target_id: targetId }
  // Just a pending or approved request whose time is not over blocks a new one. After a refusal or
  // a lapse the friend may ask again, which makes a new row.
  const open = db.get(
    `select 1 from watch_requests where room_id = $room_id and spectator_id = $spectator_id
     and target_id = $target_id and status in ('pending', 'approved') and expires_at > $now`,
    { ...request, now: fromNow(0) },
  )
  if (open) return
  db.insert('watch_requests', { id: randomUUID(), ...request, expires_at: fromNow(ANSWER_TIME) })
  announce(call, request)
}

/** The player who was asked lets the friend in, or not. False when it is too late. */
export function answerWatchRequest(call: Call, id: string, approve: boolean): boolean {
  const request = call.db.get<WatchRequest>(
    `select * from watch_requests where id = $id and target_id = $playerId and status = 'pending'`,
    { id, playerId: call.player.id },
  )
  // An overdue request still has the status 'pending', so the time has to be checked as well.
  if (!request || request.expires_at <= fromNow(0)) return false
  // Setting `heard_at` starts the silence clock at the answer. Left null, the comparison in
  // `endSilentWatches` would never hold, and a watcher who never sent a heartbeat would stay for
  // the full four hours. A refusal keeps the old expiry.
  call.db.run(
    'update watch_requests set status = $status, expires_at = $expires_at, heard_at = $now where id = $id',
    {
      id,
      status: approve ? 'approved' : 'declined',
      expires_at: approve ? fromNow(LONGEST_WATCH) : request.expires_at,
      now: fromNow(0),
    },
  )
  announce(call, request)
  return true
}

/** The approved request that lets this player watch a table; nothing once it is over. */
export const findWatch = (db: Database, id: string, spectatorId: string) =>
  db.get<WatchRequest>(
    `select * from watch_requests
     where id = $id and spectator_id = $spectatorId and status = 'approved' and expires_at > $now`,
    { id, spectatorId, now: fromNow(0) },
  )

/**
 * Asks by room instead of by request id, for callers that know the table but not the request.
 */
export const isWatching = (db: Database, roomId: string, spectatorId: string): boolean =>
  db.get(
    `select 1 from watch_requests
     where room_id = $roomId and spectator_id = $spectatorId and status = 'approved' and expires_at > $now`,
    { roomId, spectatorId, now: fromNow(0) },
  ) !== undefined

/**
 * False tells the caller that the watch is over, be it ended, expired or another player's. A late
 * heartbeat can not revive it.
 */
export const hearWatcher = (db: Database, id: string, spectatorId: string): boolean =>
  findWatch(db, id, spectatorId) !== undefined &&
  db.run('update watch_requests set heard_at = $now where id = $id', { id, now: fromNow(0) }) > 0

/** Takes back a request or leaves the table. */
export function endWatch(call: Call, request: WatchRequest) {
  // A request already declined or expired is left alone, so ending it again does not announce it
  // twice.
  if (request.status !== 'pending' && request.status !== 'approved') return
  call.db.run(`update watch_requests set status = 'expired' where id = $id`, request)
  announce(call, request)
}

/** Rows whose time is over keep their status: whoever reads them looks at `expires_at`. */
export function endSilentWatches(call: Call) {
  // Approved at 12:00:00 and not heard from since, a watch is picked up by a call made after
  // 12:01:00. Those past `expires_at` are skipped, because they no longer give access.
  const over = call.db.all<WatchRequest>(
    `select * from watch_requests where status = 'approved' and heard_at < $limit and expires_at > $now`,
    { now: fromNow(0), limit: fromNow(-WATCHER_SILENCE) },
  )
  // Each one ends through `endWatch`, so the room and both players hear of it as if the watcher
  // had left.
  for (const request of over) endWatch(call, request)
}

type Concerned = Pick<WatchRequest, 'room_id' | 'spectator_id' | 'target_id'>

function announce(call: Call, { room_id, spectator_id, target_id }: Concerned) {
  tellRoom(call, room_id, { entity: 'spectate', action: 'update' })
  for (const playerId of [spectator_id, target_id]) tellPlayer(call, playerId, 'spectate')
}

/** A request as both of its players read it, with the seats that a watcher may see. */
export function describeWatch(db: Database, request: WatchRequest, viewerId: string) {
  const room = findRoom(db, 'id', request.room_id)
  // One query fetches the watcher, the target and everyone with a row at the table. A target who
  // is also seated comes back once, as both conditions belong to the same select.
  const profiles = db.all<SeatProfile>(
    `select profiles.* from profiles where id in ($spectator_id, $target_id)
     or id in (select user_id from room_players where room_id = $room_id)`,
    request,
  )
  // Both ids must have a profile, or this throws. The query above asks for them by id, so a target
  // who has left the table is still found.
  const identify = (playerId: string) => describePlayer(profiles.find(({ id }) => id === playerId)!)
  // A viewer who is not the spectator gets 'incoming', so this is meant for the two players
  // concerned. Seats are cut down to index, name and avatar, which keeps the rest of the room
  // summary from the watcher.
  return {
    id: request.id,
    status: request.status,
    direction: request.spectator_id === viewerId ? 'outgoing' : 'incoming',
    requestedAt: request.requested_at,
    expiresAt: request.expires_at,
    roomId: room.id,
    roomCode: room.code,
    roomName: room.name,
    spectator: identify(request.spectator_id),
    target: identify(request.target_id),
    seats: buildRoomSummary(room, seatsOf(db, room), profiles).seats.map(
      ({ avatarColor, avatarUrl, displayName, seatIndex }) => ({
        seatIndex,
        displayName,
        avatarColor,
        avatarUrl,
      }),
    ),
  }
}
