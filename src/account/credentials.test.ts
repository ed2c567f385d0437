/*
 * Runs the three sign-in calls against a test backend whose answer each row sets, and expects the
 * same result from all of them.
 */
import { expect, test, vi } from 'vitest'
import { json, webPage } from '@/core/backendFixture'
import { signInWithPassword, verifyEmailCode, verifyRecoveryCode } from './credentials'

/**
 * Hoisted because the mock below is moved above the imports. The client calls the answer through
 * this object, so each row can swap it.
 */
const backend = vi.hoisted(() => ({ answer: (): Response => Response.error() }))

vi.mock('@/core/backendClient', async () => ({
  backendClient: (await import('@/core/backendFixture')).createTestBackend(() => backend.answer()).client,
}))

test.each([
  { why: 'a refusal', answer: () => json({ code: 'invalid_credentials' }, 400), is: 'refused' },
  { why: 'a code that has run out', answer: () => json({ code: 'otp_expired' }, 403), is: 'refused' },
  {
    why: 'an address that is not confirmed',
    // This row names its code under another key than the others, and it must be recognised all the
    // same.
    answer: () => json({ error_code: 'email_not_confirmed' }, 400),
    is: 'unconfirmed',
  },
  {
    why: 'too many requests',
    // A 429 says nothing about the password or code, so it must not count as a refusal.
    answer: () => json({ code: 'over_request_rate_limit' }, 429),
    is: 'noConnection',
  },
  { why: "a gateway's page", answer: () => webPage(404), is: 'noConnection' },
  { why: 'an answer without a session', answer: () => json({}), is: 'noConnection' },
])('$why is $is, for a password and for a mailed code', async ({ answer, is }) => {
  backend.answer = answer
  for (const signIn of [signInWithPassword, verifyEmailCode, verifyRecoveryCode]) {
    expect(await signIn('amel@tarvelo.test', '123456')).toBe(is)
  }
})
