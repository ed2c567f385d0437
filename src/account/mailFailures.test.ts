/*
 * Checks which text a failed sign-up gives and which errors count as throttling. The table has one
 * case for each way through `authMailErrorMessage`: a known message key, an unknown one, the two
 * codes with a text of their own, and the fallback for the rest.
 */
import { expect, test } from 'vitest'
import { ApiError } from '@/core/apiError'
import { authMailErrorMessage, isThrottled } from './mailFailures'

const failure = (code: string, status: number, messageKey?: string) =>
  new ApiError({ code, status, messageKey, message: 'What the server says.' })

test.each([
  { error: failure('USERNAME_TAKEN', 409, 'profile.usernameTaken'), says: /already taken/ },
  { error: failure('NEW_RULE', 400, 'auth.aKeyOfTomorrow'), says: /not configured yet/ },
  { error: failure('NOT_DEPLOYED', 404), says: /sign up at tarvelo\.tn, then log in here/ },
  { error: failure('NETWORK', 0), says: /^What the server says\.$/ },
  { error: failure('BAD_RESPONSE', 500), says: /not configured yet/ },
  { error: new TypeError('undefined is not a function'), says: /not configured yet/ },
])('a sign-up that fails with $error.code is told as $says', ({ error, says }) => {
  expect(authMailErrorMessage('signup', error)).toMatch(says)
})

test('too many requests are known by status or by code', () => {
  // Each error matches by one sign alone: the first by its status, the second by its code.
  expect([failure('BAD_RESPONSE', 429), failure('RATE_LIMITED', 400)].every(isThrottled)).toBe(true)
  expect([failure('NETWORK', 0), new Error('429'), null].some(isThrottled)).toBe(false)
})
