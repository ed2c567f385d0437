import { isAuthApiError } from '@supabase/supabase-js'
import { backendClient } from '@/core/backendClient'
import { type MessageKey, t } from '@/messages'

// Signing in with what the player knows or was sent. None of these fails: screens ask only how it went.
// Success brings a new session, by which the application sees the player signed in.

const { auth } = backendClient

type SignInFailure = 'refused' | 'noConnection'
type SignInResult = 'signedIn' | SignInFailure

/** Any other answer, "too many requests" for one, says nothing about the password or the code. */
const REFUSING_STATUSES = [400, 401, 403, 422]

const failureOf = (error: unknown): SignInFailure =>
  isAuthApiError(error) && REFUSING_STATUSES.includes(error.status) ? 'refused' : 'noConnection'

const resultOf = (request: Promise<{ data: { user: unknown }; error: unknown }>): Promise<SignInResult> =>
  request.then(({ data, error }) => (!error && data.user ? 'signedIn' : failureOf(error)), failureOf)

export const signInFailureText = (failure: SignInFailure, refusal: MessageKey) =>
  failure === 'refused' ? t(refusal) : 'No connection to Tarvelo. Check your network and try again.'

export const signInWithPassword = (email: string, password: string) =>
  resultOf(auth.signInWithPassword({ email, password }))

/** A code sent at sign-up. Older servers know it under the second name. */
export async function verifyEmailCode(email: string, token: string): Promise<SignInResult> {
  const result = await resultOf(auth.verifyOtp({ email, token, type: 'email' }))
  return result === 'refused' ? resultOf(auth.verifyOtp({ email, token, type: 'magiclink' })) : result
}

export const verifyRecoveryCode = (email: string, token: string) =>
  resultOf(auth.verifyOtp({ email, token, type: 'recovery' }))

export const updatePassword = (password: string): Promise<boolean> =>
  auth.updateUser({ password, data: { must_change_password: false } }).then(
    ({ error }) => !error,
    () => false,
  )
