/*
 * Turns an error from a mail request into the sentence that the player reads, and recognises
 * throttling. The wording depends on the operation, because each has its own fallback and its own
 * advice for a server that lacks the endpoint. `authMailErrorMessage` doesn't look at throttling,
 * so a caller that treats it apart has to ask `isThrottled` as well.
 */
import { ApiError } from '@/core/apiError'
import { isMessageKey, type MessageKey, t } from '@/messages'
import { PRODUCT_DOMAIN } from './accountForms'

const throttlingCodes = ['THROTTLED', 'RATE_LIMITED', 'TOO_MANY_REQUESTS']

/** A mail went out only moments ago, so the player has a code already. */
export const isThrottled = (error: unknown) =>
  error instanceof ApiError && (error.status === 429 || throttlingCodes.includes(error.code))

/**
 * `satisfies` checks each fallback against the message keys, yet keeps the three names exact for
 * `keyof typeof failures`.
 */
const failures = {
  signup: {
    fallback: 'auth.unavailable',
    notDeployed: `Creating an account in the app needs the next Tarvelo server update. For now, sign up at ${PRODUCT_DOMAIN}, then log in here.`,
  },
  resend: {
    fallback: 'auth.resendFailed',
    notDeployed: 'Sending another code from the app needs the next Tarvelo server update. Try again later.',
  },
  recover: {
    fallback: 'auth.resetRequestFailed',
    notDeployed: `Password recovery in the app needs the next Tarvelo server update. For now, reset your password at ${PRODUCT_DOMAIN}.`,
  },
} satisfies Record<string, { fallback: MessageKey; notDeployed: string }>

export function authMailErrorMessage(operation: keyof typeof failures, error: unknown): string {
  const { fallback, notDeployed } = failures[operation]
  if (!(error instanceof ApiError)) return t(fallback)
  // Comes before the codes, so a reason that the server names wins. A key that this application
  // doesn't know falls through to the checks below.
  if (error.messageKey && isMessageKey(error.messageKey)) return t(error.messageKey)
  if (error.code === 'NOT_DEPLOYED') return notDeployed
  if (error.code === 'NETWORK') return error.message
  return t(fallback)
}
