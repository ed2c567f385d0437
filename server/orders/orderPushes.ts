/*
 * Tells the players who share an order that its status has changed. The status picks the news, the
 * order's lines lead through their diner tokens to accounts, and `sendPush` does the rest.
 */
import type { OrderStatus } from '@/cafes/tableOrder'
import { type OrderNews, sendPush } from '../notifications/pushes'
import type { Call } from '../state/call'
import type { Order } from './orders'

/**
 * A status without an entry here is passed over silently.
 */
const newsOf: Partial<Record<OrderStatus, OrderNews>> = {
  info_requested: 'infoRequested',
  confirmed: 'confirmed',
  ready: 'ready',
  cancelled: 'cancelled',
}

/** Sends a push notification of the order's status to each player with a line in it. */
export function pushOrderStatus(call: Call, { id, cafe_id, status }: Order) {
  const news = newsOf[status]
  if (!news) return
  // `distinct` gives a player with three lines one notification. Lines whose token is linked to no
  // account drop out of the join.
  const diners = call.db.all<{ user_id: string; cafe: string }>(
    `select distinct user_id, cafes.name as cafe
     from order_lines join diner_tokens on token = diner_token join cafes on cafes.id = $cafe_id
     where order_id = $id`,
    { id, cafe_id },
  )
  for (const { user_id, cafe } of diners) {
    sendPush(call, user_id, { kind: 'order_status', news, values: { cafe }, data: { orderId: id } })
  }
}
