import { AuthInvalidTokenResponseError, isAuthRetryableFetchError } from '@supabase/supabase-js'
import { backendClient } from '@/core/backendClient'

const { auth } = backendClient

/**
 * Signing in with what the player knows or was sent. None of these fails: screens ask only whether it worked.
 * Success brings a new session, by which the application sees the player signed in.
 */

export async function signInWithPassword(email: string, password: string) {
  const { error } = await auth.signInWithPassword({ email, password }).catch(error => ({ error }))
  if (!error) return 'signedIn'
  // An answer that is neither a session nor a refusal says nothing about the password.
  const unanswered = isAuthRetryableFetchError(error) || error instanceof AuthInvalidTokenResponseError
  return unanswered ? 'noConnection' : 'refused'
}

/** A code sent at sign-up. Older servers know it under the second name. */
export async function verifyEmailCode(email: string, token: string): Promise<boolean> {
  try {
    for (const type of ['email', 'magiclink'] as const) {
      const { data, error } = await auth.verifyOtp({ email, token, type })
      if (!error && data.user) return true
    }
  } catch {
    // No answer is no sign-in.
  }
  return false
}

export const verifyRecoveryCode = (email: string, token: string): Promise<boolean> =>
  auth.verifyOtp({ email, token, type: 'recovery' }).then(
    ({ error }) => !error,
    () => false,
  )

export const updatePassword = (password: string): Promise<boolean> =>
  auth.updateUser({ password, data: { must_change_password: false } }).then(
    ({ error }) => !error,
    () => false,
  )
