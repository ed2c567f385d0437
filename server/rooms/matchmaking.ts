import type { QueueJoinInput } from '@/matchmaking/queue/queueRules'
import { t } from '@/messages'
import { defaultLaunchRules } from '@/model/launchDefaults'
import { isRoomOver } from '@/model/rooms/roomLife'
import type { RoomRow } from '@/model/rooms/roomRecord'
import { startMatch } from '../play/turns'
import { type Call, Refusal } from '../state/call'
import type { Database } from '../state/database'
import { fillWithBots, findRoom, heldSeat, leaveRoom, openRoom, seatsOf, takeSeat } from './rooms'

/** Milliseconds until bots fill the table, and until a player who has stopped polling loses the seat. */
export const queueTimes = { fill: 15_000, silence: 12_000 }

const fromNow = (milliseconds: number) => new Date(Date.now() + milliseconds).toISOString()

/** Seats a player with whoever waits for the same game, size and stake, or opens a table for others to come to. */
export function joinQueue(call: Call, { game, players, stake }: QueueJoinInput): RoomRow {
  const { db, player } = call
  const wanted = { game, players, stake }
  const waiting = db.all<RoomRow>(
    `select * from rooms where status = 'matchmaking' and game_key = $game and target_players = $players
     and stake_points = $stake order by created_at`,
    wanted,
  )
  const room =
    // A retry after a lost answer gets the seat that the player already has.
    waiting.find(open => heldSeat(db, open, player.id)) ??
    waiting.find(open => !isReady(db, open)) ??
    openRoom(call, player.id, {
      game_key: game,
      name: t(`game.${game}`),
      rules: defaultLaunchRules(game, players),
      stake_points: stake,
      target_players: players,
      fill_at: fromNow(queueTimes.fill),
    })
  takeSeat(call, room, player.id)
  hearPlayer(call, room)
  return findRoom(db, 'id', room.id)
}

/** Answers a player's poll, which also keeps their seat. */
export function followQueue(call: Call, code: string): RoomRow {
  const room = findRoom(call.db, 'code', code)
  if (isRoomOver(room.status)) throw new Refusal('ROOM_NOT_FOUND')
  if (!heldSeat(call.db, room, call.player.id)) throw new Refusal('NOT_ROOM_MEMBER')
  hearPlayer(call, room)
  if (room.status === 'matchmaking' && isReady(call.db, room)) seatTable(call, room)
  return findRoom(call.db, 'id', room.id)
}

const hearPlayer = ({ db, player }: Call, room: RoomRow) =>
  db.run('update room_players set heard_at = $now where room_id = $roomId and user_id = $playerId', {
    roomId: room.id,
    playerId: player.id,
    now: fromNow(0),
  })

/** Nobody is missing, or those who are there have waited long enough. */
const isReady = (db: Database, room: RoomRow): boolean =>
  seatsOf(db, room).length === room.target_players || room.fill_at! <= fromNow(0)

function seatTable(call: Call, room: RoomRow) {
  fillWithBots(call, room)
  startMatch(call, room)
}

export function runQueue(call: Call) {
  const silent = call.db.all<{ room_id: string; user_id: string }>(
    `select room_id, user_id from room_players join rooms on rooms.id = room_id
     where status = 'matchmaking' and heard_at < $limit`,
    { limit: fromNow(-queueTimes.silence) },
  )
  for (const { room_id, user_id } of silent) leaveRoom(call, findRoom(call.db, 'id', room_id), user_id)

  const waiting = call.db.all<RoomRow>(`select * from rooms where status = 'matchmaking'`)
  for (const room of waiting) if (isReady(call.db, room)) seatTable(call, room)
}

/** Restarts the players' timeouts, since nobody could poll while the server was down. */
export const excuseQueue = (db: Database) =>
  db.run('update room_players set heard_at = $now where heard_at is not null', { now: fromNow(0) })
