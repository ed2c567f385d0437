/*
 * Lets guests at a café table read the menu, order, cancel and discuss orders. The table's code
 * leads to the table and its café, while the guest token tells one diner from another. Whatever
 * changes an existing order goes through openOrderAt first, which ties the order to the table.
 * Both ways of ordering end in placeOrder; the one without a location fills in nowhere for it.
 */
import { z } from 'zod'
import { dinerTokenSchema, GUEST_TEXT_LENGTH, orderLinesSchema } from '@/ordering/guestInputs'
import { isActiveStatus } from '@/ordering/orderStatus'
import { describeCafe, describeMenuItem, findCafe, menuOf } from '../cafes/cafes'
import { findTable, judgePresence, nowhere, requireTable } from '../orders/cafeTables'
import { addComment, orderIdOfComment, toggleLike } from '../orders/discussion'
import { linkToken } from '../orders/loyalty'
import { cancelOrder, describeOrder, findOrder, guestsMayCancel, recentOrders } from '../orders/orders'
import { placeOrder } from '../orders/placing'
import { procedure, Refusal } from '../state/call'
import type { Database } from '../state/database'

/**
 * These argument shapes build on each other: a diner is a table plus a guest token, and a cart is
 * a diner plus the items and a description.
 */
const table = { p_qr_token: z.string() }
const diner = { ...table, p_guest_token: dinerTokenSchema }
/**
 * Trimming comes before the length checks, so a text of blanks is refused as empty.
 */
const words = z.string().trim().min(1).max(GUEST_TEXT_LENGTH)
const cart = { ...diner, p_items: orderLinesSchema, p_description: words.nullable() }
/**
 * Each value may be null, but none may be left out.
 */
const whereabouts = {
  p_latitude: z.number().nullable(),
  p_longitude: z.number().nullable(),
  p_accuracy_m: z.number().min(0).nullable(),
}

/** A guest acts only on the orders of the table whose code they hold, and only while those are open. */
function openOrderAt(db: Database, qrToken: string, orderId = '') {
  const order = findOrder(db, orderId)
  // An order that doesn't exist and one from another table get the same refusal, so the answer
  // doesn't reveal that the other order exists.
  if (order?.qr_token !== qrToken) throw new Refusal('ORDER_NOT_FOUND')
  if (!isActiveStatus(order.status)) throw new Refusal('ORDER_CLOSED')
  return order
}

/** Ordering at a café's table. Its code is the key to all of it; no account is needed. */
export const orderProcedures = {
  read_cafe_menu_by_qr: procedure(table, (call, args) => {
    const found = findTable(call.db, args.p_qr_token)
    // A reader with an unknown code gets null, not a refusal.
    if (!found) return null
    const cafe = findCafe(call.db, found.cafe_id)!
    // The fields are picked by name, so whatever else describeCafe returns stays out of the
    // answer.
    const { id, name, arabicName, logoUrl, tagline, loyaltyEnabled } = describeCafe(call, cafe)
    return {
      cafe: { id, name, arabicName, logoUrl, tagline, loyaltyEnabled, introHeadline: cafe.intro_headline },
      table: { id: found.id, label: found.label, qrToken: found.qr_token },
      menu: menuOf(call.db, id).map(item => describeMenuItem(call, item)),
    }
  }),

  read_guest_orders: procedure(diner, ({ db }, args) => {
    const found = findTable(db, args.p_qr_token)
    // These are the table's recent orders, whoever placed them; the guest token is passed on for
    // describing each one.
    return found && recentOrders(db, found.id).map(order => describeOrder(db, order, args.p_guest_token))
  }),

  check_cafe_presence: procedure({ ...table, ...whereabouts }, ({ db }, args) =>
    judgePresence(db, requireTable(db, args.p_qr_token).cafe_id, args),
  ),

  link_guest_token_to_account: procedure({ p_guest_token: dinerTokenSchema }, (call, args) =>
    linkToken(call, args.p_guest_token),
  ),

  place_cafe_order_here: procedure({ ...cart, ...whereabouts, p_client_key: z.guid() }, placeOrder),

  place_cafe_order_with_description: procedure({ ...cart, p_client_key: z.guid().optional() }, (call, args) =>
    placeOrder(call, { ...args, ...nowhere }),
  ),

  cancel_guest_order: procedure(
    { ...diner, p_order_id: z.guid(), p_reason: words.nullable() },
    (call, args) => {
      const order = openOrderAt(call.db, args.p_qr_token, args.p_order_id)
      // An order can still be open and yet be too far along for its guest to cancel.
      if (!guestsMayCancel(order)) throw new Refusal('ORDER_IN_PREPARATION')
      cancelOrder(call, order, args.p_reason)
      return true
    },
  ),

  add_guest_cafe_order_comment: procedure({ ...diner, p_order_id: z.guid(), p_body: words }, (call, args) => {
    // The order is looked up while the arguments are evaluated, so a refusal comes before any
    // comment is added.
    addComment(call, openOrderAt(call.db, args.p_qr_token, args.p_order_id), args.p_guest_token, args.p_body)
    return true
  }),

  toggle_guest_order_comment_like: procedure({ ...diner, p_comment_id: z.guid() }, (call, args) => {
    // The request names only the comment, so its order is found first. The table check then
    // applies to likes as well.
    const order = openOrderAt(call.db, args.p_qr_token, orderIdOfComment(call.db, args.p_comment_id))
    toggleLike(call, order, args.p_comment_id, args.p_guest_token)
    return true
  }),
}
