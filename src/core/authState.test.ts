/*
 * Checks the pure functions that work out the next AuthState, without a client or timers. Several
 * checks use toBe, because followAuth takes the same object to mean that nothing changed.
 */
import { expect, test } from 'vitest'
import {
  authStateAfterAnonymousRead,
  authStateAfterEvent,
  authStateAfterLoad,
  authStateAfterWait,
  holdsSavedReads,
  initialAuthState,
  isExpired,
  parseStoredSession,
  shouldRefetchAfter,
} from './authState'

const session = { access_token: 'a', refresh_token: 'r', expires_at: 100, user: { id: 'amel' } }
const other = { ...session, user: { id: 'sami' } }

test.each([
  { stored: JSON.stringify(session), good: true },
  { stored: session, good: true },
  { stored: '{"access_token": "a"', good: false },
  { stored: { ...session, expires_at: '100' }, good: false },
  { stored: { ...session, user: {} }, good: false },
  { stored: null, good: false },
])('a stored session is read whole or not at all: $stored', ({ stored, good }) => {
  // One missing or mistyped field makes the whole session null: the text '100' is no valid
  // expires_at.
  expect(parseStoredSession(stored)).toEqual(good ? session : null)
})

test('a session ends with the second that it names', () => {
  // expires_at is 100 seconds, thus 100,000 ms: one millisecond earlier the session still holds.
  expect([99_999, 100_000].map(now => isExpired(session, now))).toEqual([false, true])
})

test('once the backend has decided, neither its late answer nor the stored session changes a thing', () => {
  // SIGNED_OUT settles the state, and it is no longer 'loading', so both start-up functions leave
  // it alone.
  const signedOut = authStateAfterEvent(initialAuthState, 'SIGNED_OUT', null)
  const late = { session, unreachable: false, stored: session }
  expect(authStateAfterLoad(signedOut, late)).toBe(signedOut)
  expect(authStateAfterWait(signedOut, session)).toBe(signedOut)
})

test('a guest read holds saving until the same player is confirmed, who then reads again', () => {
  const confirmed = authStateAfterEvent(initialAuthState, 'SIGNED_IN', session)
  const asGuest = authStateAfterAnonymousRead(confirmed)
  expect([confirmed, asGuest].map(holdsSavedReads)).toEqual([false, true])
  // Nobody is signed in yet, so there is no player whose saves need holding.
  expect(authStateAfterAnonymousRead(initialAuthState)).toBe(initialAuthState)
  const again = authStateAfterEvent(asGuest, 'TOKEN_REFRESHED', session)
  expect(shouldRefetchAfter(asGuest, again)).toBe(true)
  // Without a guest read, a renewed token alone causes no new reads.
  expect(shouldRefetchAfter(confirmed, again)).toBe(false)
  // Sami is another player, so amel's guest reads are no reason to read again.
  expect(shouldRefetchAfter(asGuest, authStateAfterEvent(asGuest, 'SIGNED_IN', other))).toBe(false)
})
