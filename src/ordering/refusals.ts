import { isMessageKey, type MessageKey, t } from '@/messages'
import { guestOrderSchema } from './guestInputs'

/** What a procedure gives in place of data. Its code is empty when the server did not answer. */
export type BackendError = { message: string; code: string }

export const ORDER_OFFLINE_MESSAGE =
  'You are offline, so the order was not sent. Try again once you are connected.'
export const ORDER_UNCONFIRMED_MESSAGE =
  "We could not confirm your order. Check the table's orders before sending it again."
export const MENU_PAUSED_MESSAGE =
  'This café is not taking orders through Tarvelo right now. Please order at the counter.'

function textOf(error: unknown, field: keyof BackendError): string {
  const value = typeof error === 'object' && (error as Partial<BackendError> | null)?.[field]
  return typeof value === 'string' ? value : ''
}

export const errorMessage = (error: unknown) => (typeof error === 'string' ? error : textOf(error, 'message'))

/** No answer came. The call may have reached the café all the same. */
export const isTransportFailure = (error: unknown) => textOf(error, 'code') === ''

/** The server knows no procedure of that name with those arguments. */
export const isUnknownCall = (error: unknown) => textOf(error, 'code') === 'PGRST202'

export const isMissingFunction = (error: unknown) => isUnknownCall(error) || textOf(error, 'code') === '42883'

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
