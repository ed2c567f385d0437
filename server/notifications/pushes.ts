/*
 * Turns an event into translated notifications and broadcasts one to each device its player has
 * registered. Callers name a kind and its values; `sendPush` looks up the devices and `textsOf`
 * the words. The daily reminder takes the same path, with a date on the device row to keep it from
 * repeating.
 */
import { randomUUID } from 'node:crypto'
import { type MessageValues, t } from '@/messages'
import type { RoomRow } from '@/model/rooms/roomRecord'
import { type PushData, type PushKind, pushChannel, pushTtlSeconds } from '@/services/push/pushKinds'
import { dayInTunis } from '../progress/gamePoints'
import type { Call } from '../state/call'
import type { Database } from '../state/database'

/**
 * `textsOf` looks up every kind but `order_status` here, so a new kind needs an entry as well as
 * its texts: `match_won` leads to `push.matchWon.title` and `push.matchWon.body`.
 */
const textKeys = {
  friend_request: 'friendRequest',
  friend_accepted: 'friendAccepted',
  room_invite: 'roomInvite',
  match_ready: 'matchReady',
  seat_taken: 'seatTaken',
  match_won: 'matchWon',
  match_lost: 'matchLost',
  daily_ready: 'dailyReady',
  app_update: 'appUpdate',
  weekly_award: 'weeklyAward',
} as const

/**
 * Each value is the last part of a message key: `ready` takes its body from `push.order.ready`.
 */
export type OrderNews = 'infoRequested' | 'confirmed' | 'ready' | 'cancelled'

/** `values` fill the texts; `data` tells the application what the notification is about. */
export type Push = { values?: MessageValues; data?: Omit<PushData, 'kind'> } & (
  | { kind: Exclude<PushKind, 'order_status'> }
  | { kind: 'order_status'; news: OrderNews }
)

const textsOf = (push: Push) =>
  push.kind === 'order_status'
    ? { title: t('push.order.title'), body: t(`push.order.${push.news}`, push.values) }
    : {
        title: t(`push.${textKeys[push.kind]}.title`, push.values),
        body: t(`push.${textKeys[push.kind]}.body`, push.values),
      }

/** The stand-in is its own push service: a browser listens on the topic of its token. */
export function sendPush(call: Call, playerId: string, push: Push) {
  const { kind, data } = push
  const devices = call.db.all<{ token: string }>('select token from push_devices where user_id = $playerId', {
    playerId,
  })
  // A player without a registered device gets nothing, and nothing is kept for later. Two devices
  // get two notifications with different ids.
  for (const { token } of devices) {
    call.broadcast(`push:${token}`, 'notification', {
      id: randomUUID(),
      ...textsOf(push),
      channelId: pushChannel(kind),
      ttl: pushTtlSeconds(kind),
      data: { kind, ...data },
    })
  }
}

/** What every notification about a table carries. */
export const aboutTable = (room: RoomRow, values?: MessageValues) => ({
  values: { game: t(`game.${room.game_key}`), stake: room.stake_points, ...values },
  data: { roomCode: room.code, game: room.game_key },
})

export const senderName = (db: Database, id: string) =>
  db.get<{ name: string }>('select coalesce(display_name, username) as name from profiles where id = $id', {
    id,
  })?.name ?? t('push.someone')

/** Once a day, for whoever has not collected the day's points yet. */
export function announceDailyPoints(call: Call) {
  const { today } = dayInTunis(new Date())
  // `distinct` matters because `sendPush` already goes through a player's devices: two rows for
  // two devices would make four notifications. `is not` also lets through a player whose
  // `claimed_on` is null.
  const waiting = call.db.all<{ user_id: string }>(
    `select distinct user_id from push_devices join game_points using (user_id)
     where reminded_on < $today and claimed_on is not $today`,
    { today },
  )
  // This has to follow the query, which would find nobody once the dates are set. It also marks
  // devices of players who have already collected.
  call.db.run('update push_devices set reminded_on = $today where reminded_on < $today', { today })
  for (const { user_id } of waiting) sendPush(call, user_id, { kind: 'daily_ready' })
}
