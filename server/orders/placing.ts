/*
 * Turns a guest's cart into stored order lines. A call first looks for an earlier sending with the
 * same client key, then goes through the pause, presence and rate checks, and only then writes.
 * Each wish is priced, taken from stock and paid for in turn, so a refusal can come after earlier
 * writes, and placing relies on its caller to undo them when it throws. The closing changeOrder
 * tells the table.
 */
import { randomUUID } from 'node:crypto'
import { isActiveStatus } from '@/ordering/orderStatus'
import type { PresenceAnswer } from '@/ordering/presence/presence'
import { findCafe, menuOf } from '../cafes/cafes'
import { type Call, Refusal } from '../state/call'
import type { Database } from '../state/database'
import { type CafeTable, counterOf, judgePresence, requireTable, type Whereabouts } from './cafeTables'
import { spendPoints } from './loyalty'
import { changeOrder, findOrder, type Order, recentOrders } from './orders'

const SENDINGS_A_MINUTE = 6

type Wish = { id: string; quantity: number; redeem?: boolean }

type Sending = Whereabouts & {
  p_qr_token: string
  p_guest_token: string
  p_items: Wish[]
  p_description: string | null
  p_client_key?: string
}

const absences: Partial<Record<PresenceAnswer, string>> = {
  unknown: 'LOCATION_REQUIRED',
  imprecise: 'LOCATION_IMPRECISE',
  outside: 'NOT_AT_CAFE',
}

/** Takes a guest's cart, into the table's open order if there is one, and gives the order's id. */
export function placeOrder(call: Call, sending: Sending): string {
  const { db } = call
  const { p_guest_token: diner_token, p_client_key: client_key } = sending
  const table = requireTable(db, sending.p_qr_token)

  // Checked before any refusal: a resend of a stored order succeeds, whatever has changed since.
  const earlier = db.get<{ order_id: string }>(
    'select order_id from order_sendings where table_id = $id and client_key = $client_key',
    { id: table.id, client_key },
  )
  if (earlier) return earlier.order_id

  if (counterOf(db, table.cafe_id).paused) throw new Refusal('MENU_PAUSED')
  // Inside and uncertain have no entry in absences, so both let the order pass.
  const absence = absences[judgePresence(db, table.cafe_id, sending)]
  if (absence) throw new Refusal(absence)
  // Counts stored sendings only, so refused carts and resends use up nothing; with six in the last
  // minute, the seventh is refused.
  if (sentInLastMinute(db, diner_token) >= SENDINGS_A_MINUTE) throw new Refusal('RATE_LIMITED')

  const open = recentOrders(db, table.id).find(({ status }) => isActiveStatus(status))
  const order = open ?? openOrder(db, table, diner_token)
  for (const wish of sending.p_items) {
    const line = takeFromMenu(call, table.cafe_id, diner_token, wish)
    db.insert('order_lines', {
      ...line,
      id: randomUUID(),
      order_id: order.id,
      is_new_addition: order === open,
    })
  }
  db.insert('order_sendings', { table_id: table.id, client_key, order_id: order.id, diner_token })
  // Notes add up line by line: "No sugar" and later "Two spoons" become two lines, and if neither
  // side has text the result is null.
  const description = [order.description, sending.p_description].filter(Boolean).join('\n') || null
  changeOrder(call, order, { status: 'pending', description })
  return order.id
}

const sentInLastMinute = (db: Database, token: string) =>
  db.all('select 1 from order_sendings where diner_token = $token and created_at > $since', {
    token,
    since: new Date(Date.now() - 60_000).toISOString(),
  }).length

function openOrder(db: Database, table: CafeTable, diner_token: string): Order {
  const id = randomUUID()
  db.insert('table_orders', { id, table_id: table.id, diner_token })
  return findOrder(db, id)!
}

/** Prices a line by the café's own menu, and takes the stock and the points that it costs. */
function takeFromMenu(call: Call, cafeId: string, diner_token: string, { id, quantity, redeem }: Wish) {
  const { db } = call
  const item = menuOf(db, cafeId).find(offered => offered.id === id)
  // A null stock means no limit. An item of another café is not found in this menu and counts as
  // unavailable.
  if (!item || quantity > (item.stock_quantity ?? Infinity)) throw new Refusal('ITEM_UNAVAILABLE')
  // In SQL null minus a quantity stays null, so unlimited items stay unlimited.
  db.run('update menu_items set stock_quantity = stock_quantity - $quantity where id = $id', { id, quantity })

  const line = { diner_token, menu_item_id: id, name: item.name, quantity }
  const loyalty = findCafe(db, cafeId)!.loyalty_enabled
  if (!redeem) {
    const points_earned = loyalty ? quantity * item.fidelity_points : 0
    return { ...line, unit_price_millimes: item.price_millimes, points_earned }
  }
  // Without the check for a cost of 0, such an item would be given away for no points.
  if (!loyalty || item.fidelity_points_cost === 0) throw new Refusal('NOT_REDEEMABLE')
  const points_paid = quantity * item.fidelity_points_cost
  spendPoints(call, diner_token, cafeId, points_paid)
  // The points paid stay on the line, where cancelOrder reads how many to give back.
  return { ...line, unit_price_millimes: 0, points_paid }
}
