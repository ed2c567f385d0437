/*
 * Stores comments on an order and the likes they receive. Both writers finish with `changeOrder`,
 * even when the order's own fields stay the same.
 */
import { randomUUID } from 'node:crypto'
import type { Call } from '../state/call'
import type { Database } from '../state/database'
import { changeOrder, type Order } from './orders'

/** A comment without a diner token is the café's. */
export function addComment(call: Call, order: Order, diner_token: string | null, body: string) {
  call.db.insert('order_comments', { id: randomUUID(), order_id: order.id, diner_token, body })
  // The order goes on as it was given, so a status that the caller set on its copy, such as
  // `info_requested`, goes with it.
  changeOrder(call, order)
}

export const orderIdOfComment = (db: Database, id: string) =>
  db.get<{ order_id: string }>('select order_id from order_comments where id = $id', { id })?.order_id

export function toggleLike(call: Call, order: Order, comment_id: string, liker_token: string) {
  const like = { comment_id, liker_token }
  const taken = call.db.run(
    'delete from comment_likes where comment_id = $comment_id and liker_token = $liker_token',
    like,
  )
  // When nothing was deleted there was no like yet, so one is added.
  if (!taken) call.db.insert('comment_likes', like)
  changeOrder(call, order)
}
