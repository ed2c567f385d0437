import { isAuthApiError } from '@supabase/supabase-js'
import { NO_CONNECTION } from '@/core/apiError'
import { backendClient } from '@/core/backendClient'
import { type MessageKey, t } from '@/messages'

// Sign-in by password or mailed code. None of these throws: screens ask only how it went.
// On success the client announces the new session, and `useAuth` follows.

const { auth } = backendClient

type SignInFailure = 'refused' | 'unconfirmed' | 'noConnection'
type SignInResult = 'signedIn' | SignInFailure

/** Any other answer, "too many requests" for one, says nothing about the password or the code. */
const REFUSING_STATUSES = [400, 401, 403, 422]

function failureOf(error: unknown): SignInFailure {
  if (!isAuthApiError(error) || !REFUSING_STATUSES.includes(error.status)) return 'noConnection'
  return error.code === 'email_not_confirmed' ? 'unconfirmed' : 'refused'
}

const resultOf = (request: Promise<{ data: { user: unknown }; error: unknown }>): Promise<SignInResult> =>
  request.then(({ data, error }) => (!error && data.user ? 'signedIn' : failureOf(error)), failureOf)

export const signInFailureText = (failure: SignInFailure, refusal: MessageKey) =>
  failure === 'noConnection' ? NO_CONNECTION : t(refusal)

export const signInWithPassword = (email: string, password: string) =>
  resultOf(auth.signInWithPassword({ email, password }))

/** A code sent at sign-up. Older servers know it under the second name. */
export async function verifyEmailCode(email: string, token: string): Promise<SignInResult> {
  const result = await resultOf(auth.verifyOtp({ email, token, type: 'email' }))
  return result === 'refused' ? resultOf(auth.verifyOtp({ email, token, type: 'magiclink' })) : result
}

export const verifyRecoveryCode = (email: string, token: string) =>
  resultOf(auth.verifyOtp({ email, token, type: 'recovery' }))

/** The password that the player has already counts too: the answer to an earlier try may have been lost. */
export const updatePassword = (password: string): Promise<boolean> =>
  auth.updateUser({ password, data: { must_change_password: false } }).then(
    ({ error }) => !error || error.code === 'same_password',
    () => false,
  )
