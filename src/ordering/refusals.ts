import { backendCode, normalizeError } from '@/core/errors'
import { isMessageKey, type MessageKey, t } from '@/messages'
import { guestOrderSchema } from './guestInputs'

export const ORDER_OFFLINE_MESSAGE =
  'You are offline, so the order was not sent. Try again once you are connected.'
export const ORDER_UNCONFIRMED_MESSAGE =
  "We could not confirm your order. Check the table's orders before sending it again."
export const MENU_PAUSED_MESSAGE =
  'This café is not taking orders through Tarvelo right now. Please order at the counter.'

export const errorMessage = (error: unknown) => normalizeError(error).message

/** No answer came. The call may have reached the café all the same. */
export const isTransportFailure = (error: unknown) => backendCode(error) === ''

/** The procedure ran and refused. Other codes come from before it: an expired session, a backend that is down. */
export const isRefusal = (error: unknown) => backendCode(error) === 'P0001'

/** The server knows no procedure of that name with those arguments. */
export const isUnknownCall = (error: unknown) => backendCode(error) === 'PGRST202'

/** The server's code words. Of two in one message, the earlier here counts. */
const orderRefusals = [
  'insufficient_points',
  'redeem_not_linked',
  'not_redeemable',
  'menu_paused',
  'location_required',
  'location_imprecise',
  'not_at_cafe',
  'rate_limited',
] as const

export type OrderFailure = (typeof orderRefusals)[number] | 'unavailable'

export const placeOrderFailure = (message: string): OrderFailure =>
  orderRefusals.find(word => message.toLowerCase().includes(word)) ?? 'unavailable'

const presenceFailures = {
  location_required: 'We need your location to send this order. Share it and try again.',
  location_imprecise: 'We cannot see exactly where you are. Turn on precise location (GPS) and try again.',
  not_at_cafe: 'You can order once you are at the café.',
}

export type PresenceFailure = keyof typeof presenceFailures

export const isPresenceFailure = (kind: OrderFailure): kind is PresenceFailure => kind in presenceFailures

const ORDER_FAILURE_MESSAGE = {
  rate_limited: 'cafe.orderRateLimited',
  unavailable: 'cafe.orderFailed',
  insufficient_points: 'cafe.pointsInsufficient',
  redeem_not_linked: 'cafe.pointsNotLinked',
  not_redeemable: 'cafe.pointsNotRedeemable',
} as const

export function orderFailureMessage(kind: OrderFailure): string {
  if (kind === 'menu_paused') return MENU_PAUSED_MESSAGE
  return isPresenceFailure(kind) ? presenceFailures[kind] : t(ORDER_FAILURE_MESSAGE[kind])
}

/** Why an order can't be sent as it is, or null when it can. */
export function orderInputError(input: unknown): MessageKey | null {
  const { error } = guestOrderSchema.safeParse(input)
  if (!error) return null
  return error.issues.map(issue => issue.message).find(isMessageKey) ?? 'cafe.orderFailed'
}

const rateRefusals = [
  ['NOT_A_CUSTOMER', 'cafes.rateNotCustomer'],
  ['INVALID_STARS', 'cafes.rateInvalid'],
  ['BODY_TOO_LONG', 'cafes.rateTooLong'],
  ['UNAUTHORIZED', 'cafes.rateSignIn'],
] as const

export const rateFailureKey = (message: string): MessageKey =>
  rateRefusals.find(([word]) => message.includes(word))?.[1] ?? 'cafes.rateFailed'
