/*
 * Checks which paths count as a way back into the application, how one path is kept while a guest
 * signs in, and how parameters are written into a path. The router is a mock, so the tests see
 * only which method was called with which address.
 */
import { expect, test, vi } from 'vitest'
import { buildReturnPath, goToSignIn, isSafeReturnPath, rememberReturnTo, takeReturnTo } from './returnPath'

const router = vi.hoisted(() => ({ navigate: vi.fn(), replace: vi.fn() }))
vi.mock('expo-router', () => ({ router }))

test.each([
  { path: '/store', safe: true },
  { path: '/games/rami/launch?cafeId=1#rules', safe: true },
  { path: '/authors', safe: true },
  { path: 'store', safe: false },
  { path: '//site.test', safe: false },
  { path: '/\\site.test', safe: false },
  { path: '/\t/site.test', safe: false },
  { path: '/go?to=https://site.test', safe: false },
  { path: '/sign-in?next=/store', safe: false },
  { path: '/auth/callback', safe: false },
  { path: ['/store'], safe: false },
])('$path leads back into the application: $safe', ({ path, safe }) => {
  expect(isSafeReturnPath(path)).toBe(safe)
})

test('a guest comes back once to where they were, and an unsafe path forgets the safe one', () => {
  goToSignIn('/store', { replace: true })
  expect(router.replace).toHaveBeenCalledWith('/sign-in')
  expect([takeReturnTo(), takeReturnTo()]).toEqual(['/store', null])
  rememberReturnTo('/store')
  // Without an argument the slot is given undefined, which is no safe path and so empties it.
  goToSignIn()
  expect(router.navigate).toHaveBeenCalledWith('/sign-in')
  expect(takeReturnTo()).toBeNull()
})

test('parameters cannot break out of the query', () => {
  const params = { cafeId: '', name: ['Café & fils', 'other'], table: undefined }
  // The empty and the undefined value are dropped, and of the two names the first counts. Its "&"
  // becomes %26, so it cannot begin another parameter.
  expect(buildReturnPath('/lobby', params)).toBe('/lobby?name=Caf%C3%A9%20%26%20fils')
  expect(buildReturnPath('/lobby', { room: null })).toBe('/lobby')
})
