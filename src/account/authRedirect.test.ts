/*
 * Checks how an address or route params become a code, an error or nothing, and which error counts
 * as the player's own refusal.
 */
import { expect, test } from 'vitest'
import { authRedirectFromParams, isDeclined, parseAuthRedirect } from './authRedirect'

const link = 'tarvelo://auth/callback'

// The blank code "%20" counts as missing, so the fragment's code is taken. The code of 513
// characters is one over the limit.
test.each([
  { url: `${link}?code=a%2Bb`, gives: { kind: 'code', code: 'a+b' }, why: 'a code in the query' },
  { url: `${link}?code=%20#code=late`, gives: { kind: 'code', code: 'late' }, why: 'a code in the fragment' },
  { url: `${link}?code=first#code=second`, gives: { kind: 'code', code: 'first' }, why: 'the query wins' },
  { url: `${link}?code=${'x'.repeat(513)}`, gives: { kind: 'empty' }, why: 'no code is that long' },
  {
    url: `${link}?code=abc&error_code=500&error_description=Out+of+order`,
    gives: { kind: 'error', error: '500', description: 'Out of order' },
    why: 'an error beside a code counts',
  },
  { url: null, gives: { kind: 'empty' }, why: 'no address' },
])('$why', ({ url, gives }) => {
  expect(parseAuthRedirect(url)).toEqual(gives)
})

test('only a refusal by the player is no failure', () => {
  // A repeated param arrives as a list, of which the first value counts.
  expect(isDeclined(authRedirectFromParams({ error: ['access_denied', 'x'] }))).toBe(true)
  expect(isDeclined(authRedirectFromParams({ error: 'server_error' }))).toBe(false)
})
