import type { OrderStatus, TableOrder } from '@/cafes/tableOrder'
import { FINISHED_ORDER_VISIBILITY_MS, isActiveStatus } from '@/ordering/orderStatus'
import type { Call } from '../state/call'
import type { Database } from '../state/database'
import { givePoints } from './loyalty'

export type Order = {
  id: string
  table_id: string
  status: OrderStatus
  /** The café has begun preparing it. Stays true when an addition sets the status back to new. */
  accepted: boolean
  settlement: TableOrder['settlement']
  description: string | null
  cancellation_reason: string | null
  created_at: string
  updated_at: string
  // Joined from the order's café table.
  cafe_id: string
  qr_token: string
  label: string
}

type Line = {
  id: string
  diner_token: string
  menu_item_id: string
  name: string
  quantity: number
  unit_price_millimes: number
  points_paid: number
  points_earned: number
  is_new_addition: boolean
}

const ORDERS = `select table_orders.*, cafe_id, qr_token, label
  from table_orders join cafe_tables on cafe_tables.id = table_id`

export const findOrder = (db: Database, id: string) =>
  db.get<Order>(`${ORDERS} where table_orders.id = $id`, { id })

/** Open orders and those finished a short while ago, the newest first: of one table, or of all. */
export const recentOrders = (db: Database, tableId: string | null) =>
  db.all<Order>(
    `${ORDERS} where ($tableId is null or table_id = $tableId)
       and (status not in ('delivered', 'cancelled') or updated_at >= $since)
     order by table_orders.rowid desc`,
    { tableId, since: new Date(Date.now() - FINISHED_ORDER_VISIBILITY_MS).toISOString() },
  )

const linesOf = (db: Database, { id }: Order) =>
  db.all<Line>('select * from order_lines where order_id = $id order by rowid', { id })

export const guestsMayCancel = ({ status, accepted }: Order) => isActiveStatus(status) && !accepted

type Changes = Partial<
  Pick<Order, 'status' | 'accepted' | 'settlement' | 'description' | 'cancellation_reason'>
>

/** Every change of an order or its discussion goes through here, to be broadcast to the table. */
export function changeOrder(call: Call, order: Order, changes: Changes = {}) {
  call.db.run(
    `update table_orders set status = $status, accepted = $accepted, settlement = $settlement,
       description = $description, cancellation_reason = $cancellation_reason, updated_at = $updated_at
     where id = $id`,
    { ...order, ...changes, updated_at: new Date().toISOString() },
  )
  call.broadcast(`table:${order.qr_token}`, 'order', {})
}

/** What was taken for the order goes back: the stock to the café, the points to whoever paid with them. */
export function cancelOrder(call: Call, order: Order, reason: string | null) {
  for (const line of linesOf(call.db, order)) {
    call.db.run(
      'update menu_items set stock_quantity = stock_quantity + $quantity where id = $menu_item_id',
      line,
    )
    givePoints(call.db, line.diner_token, order.cafe_id, line.points_paid, 'returned')
  }
  changeOrder(call, order, { status: 'cancelled', cancellation_reason: reason })
}

/** Each guest earns the points of what they themselves ordered. */
export function deliverOrder(call: Call, order: Order) {
  for (const line of linesOf(call.db, order)) {
    givePoints(call.db, line.diner_token, order.cafe_id, line.points_earned, 'earned')
  }
  changeOrder(call, order, { status: 'delivered', settlement: 'unpaid' })
}

type Comment = {
  id: string
  diner_token: string | null
  body: string
  created_at: string
  likes: number
  liked: number
}

/** The order as the holder of a diner token reads it. */
export function describeOrder(db: Database, order: Order, token: string): TableOrder {
  const lines = linesOf(db, order)
  const comments = db.all<Comment>(
    `select *,
       (select count(*) from comment_likes where comment_id = id) as likes,
       (select count(*) from comment_likes where comment_id = id and liker_token = $token) as liked
     from order_comments where order_id = $id order by rowid`,
    { id: order.id, token },
  )
  return {
    id: order.id,
    status: order.status,
    canCancel: guestsMayCancel(order),
    canComment: isActiveStatus(order.status),
    ownerNote: null,
    guestReply: null,
    cancellationReason: order.cancellation_reason,
    guestDescription: order.description,
    totalMillimes: lines.reduce((sum, line) => sum + line.quantity * line.unit_price_millimes, 0),
    createdAt: order.created_at,
    updatedAt: order.updated_at,
    settlement: order.settlement,
    comments: comments.map(comment => ({
      id: comment.id,
      author: comment.diner_token === null ? 'owner' : 'guest',
      body: comment.body,
      createdAt: comment.created_at,
      isMine: comment.diner_token === token,
      likeCount: comment.likes,
      likedByViewer: comment.liked > 0,
    })),
    items: lines.map(line => ({
      id: line.id,
      name: line.name,
      menuItemId: line.menu_item_id,
      quantity: line.quantity,
      unitPriceMillimes: line.unit_price_millimes,
      isNewAddition: line.is_new_addition,
    })),
  }
}
