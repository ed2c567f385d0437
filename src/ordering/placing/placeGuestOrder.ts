/*
 * Sends one cart to the café and turns refusals and lost calls into results that the screen can
 * show. The input and the connection are checked first, then the token is fetched and, where the
 * café goes by location, a fix is taken. The call starts with the newest procedure and steps down
 * to older forms only when the server does not know the one it was given. Errors from the calls
 * pass through refusedBy, which separates an order that may have arrived from one that was turned
 * down.
 */
import { isMissingRpc } from '@/core/errors'
import type { CallProcedure } from '@/core/procedures'
import { t } from '@/messages'
import type { CartLine } from '../cart/cart'
import {
  fixArguments,
  type LocateFailure,
  type LocateOutcome,
  type Presence,
  presenceFromFailure,
  presenceFromRefusal,
} from '../presence/presence'
import {
  errorMessage,
  isPresenceFailure,
  isRefusal,
  isTransportFailure,
  isUnknownCall,
  ORDER_OFFLINE_MESSAGE,
  ORDER_UNCONFIRMED_MESSAGE,
  type OrderFailure,
  orderFailureMessage,
  orderInputError,
  placeOrderFailure,
  type PresenceFailure,
} from '../refusals'

export type OrderRequest = {
  qrToken: string
  guestToken: string
  items: readonly CartLine[]
  description: string
  clientKey: string
  /** The café goes by the phone's location. */
  located: boolean
}

export type OrderOperations = {
  callProcedure: CallProcedure
  locate: () => Promise<LocateOutcome>
  isOnline: () => boolean
  /** The diner token to send: a player's is linked first, and may change by that. */
  orderToken: () => Promise<string>
}

/**
 * The reason decides which further fields exist: a presence to show, or whether a lost order can
 * be resent. byCafe is set only when an answer came back, so it is absent for input, offline and
 * location failures and for unconfirmed orders.
 */
type Refused = {
  ok: false
  message: string
  /** The order procedure itself refused, so the café holds no order under this key. */
  byCafe?: boolean
} & (
  | { reason: 'invalid' | 'offline' | Exclude<OrderFailure, PresenceFailure> }
  | { reason: 'presence'; presence: Presence }
  | { reason: 'unconfirmed'; resendable: boolean }
)

export type Unconfirmed = Extract<Refused, { reason: 'unconfirmed' }>

export type OrderResult = { ok: true; orderId: string | null; guestToken: string } | Refused

/** Sends a cart to the café. An order that is refused or lost on the way is a result like any other. */
export async function placeGuestOrder(
  operations: OrderOperations,
  request: OrderRequest,
): Promise<OrderResult> {
  // Comes before the connection check, so an empty cart is reported as such even when the phone is
  // offline.
  const invalid = orderInputError(request)
  if (invalid) return { ok: false, reason: 'invalid', message: t(invalid) }
  if (!operations.isOnline()) return { ok: false, reason: 'offline', message: ORDER_OFFLINE_MESSAGE }

  const guestToken = await operations.orderToken()
  // Uses the token just fetched, not request.guestToken, and the result returns the same one. A
  // description of only spaces is sent as null.
  const order = {
    p_qr_token: request.qrToken,
    p_guest_token: guestToken,
    p_items: request.items,
    p_description: request.description.trim() || null,
  }
  const keyedOrder = { ...order, p_client_key: request.clientKey }
  // An answer that is not a string still counts as a placed order, with a null orderId.
  const send = async (procedure: string, args: object): Promise<OrderResult> => {
    const orderId = await operations.callProcedure(procedure, args)
    return { ok: true, orderId: typeof orderId === 'string' ? orderId : null, guestToken }
  }

  if (request.located) {
    const found = await operations.locate()
    if (!found.ok) return notLocated(found.reason)
    try {
      // The await keeps a rejection inside this try. Returning the bare promise would skip the
      // catch and with it the fallback below.
      return await send('place_cafe_order_here', { ...keyedOrder, ...fixArguments(found.fix) })
    } catch (error) {
      // Only a missing procedure leads on to the next form. After any other error, such as a lost
      // connection, the order may already be placed, so it is not sent again here.
      if (!isMissingRpc(error)) return refusedBy(error, { keyed: true })
    }
  }
  try {
    return await send('place_cafe_order_with_description', keyedOrder)
  } catch (error) {
    if (!isUnknownCall(error)) return refusedBy(error, { keyed: true })
  }
  // An older server takes no key.
  return send('place_cafe_order_with_description', order).catch(error => refusedBy(error, { keyed: false }))
}

function refusedBy(error: unknown, { keyed }: { keyed: boolean }): Refused {
  // Without an answer nobody knows whether the order was placed. Only one that carried a key is
  // marked resendable; the keyless form asks the guest to check the table's orders first.
  if (isTransportFailure(error)) {
    const message = keyed ? t('cafe.orderUnconfirmed') : ORDER_UNCONFIRMED_MESSAGE
    return { ok: false, reason: 'unconfirmed', resendable: keyed, message }
  }
  const reason = placeOrderFailure(errorMessage(error))
  // byCafe is true for code P0001 alone. A backend error such as XX000 also ends as 'unavailable',
  // but with byCafe false, so it does not rule out an earlier sending under the same key.
  const refused = { ok: false, message: orderFailureMessage(reason), byCafe: isRefusal(error) } as const
  return isPresenceFailure(reason)
    ? { ...refused, reason: 'presence', presence: presenceFromRefusal(reason) }
    : { ...refused, reason }
}

/**
 * Filled when the module loads. The two borrowed texts belong to presence failures, which are
 * plain strings, so no translation is looked up that early.
 */
const locateMessages: Record<LocateFailure, string> = {
  undetermined: orderFailureMessage('location_required'),
  denied: "Location is off for Tarvelo. Allow it in your phone's settings to order.",
  services_off: 'Turn on location (GPS) so we can see you are at the café, then send your order.',
  unavailable: orderFailureMessage('location_imprecise'),
}

const notLocated = (failure: LocateFailure): Refused => ({
  ok: false,
  reason: 'presence',
  presence: presenceFromFailure(failure),
  message: locateMessages[failure],
})
