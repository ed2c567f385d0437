/*
 * Pins down where a notification leads and what a tap does at a given moment. The first table goes
 * from raw push data to a path, and the later tests feed a ready route and a situation to tapStep.
 */
import { expect, test } from 'vitest'
import { notificationTarget, type TapRoute, tapRoutePath, type TapSituation, tapStep } from './tapTargets'

// A room code is normalised, so 'ab-cde' opens ABCDE, and one that can't be read leads home.
// 'Rami' with a capital is no known game, so the tap falls back to the match route, which needs
// the code alone.
test.each([
  { data: { kind: 'friend_accepted' }, opens: '/friends' },
  { data: { kind: 'room_invite' }, opens: '/friends?tab=invitations' },
  { data: { kind: 'match_ready', roomCode: 'ab-cde', game: 'rami' }, opens: '/table/rami/ABCDE' },
  { data: { kind: 'seat_taken', roomCode: 'ABCDE', game: 'Rami' }, opens: '/match/ABCDE' },
  { data: { kind: 'match_ready', roomCode: '../', game: 'rami' }, opens: '/home' },
  { data: { kind: 'order_status', orderId: ' mine ' }, opens: '/order/table%2F7' },
  { data: { kind: 'order_status', orderId: 'old' }, opens: '/cafes' },
  { data: { kind: 'app_update' }, opens: 'check-update' },
  { data: { kind: 'of_a_later_version' }, opens: '/home' },
  { data: null, opens: '/home' },
])('$data opens $opens', ({ data, opens }) => {
  // Only 'mine' has a table, so ' mine ' must be trimmed before the lookup. The slash in the token
  // comes out as %2F and stays within one path segment.
  const target = notificationTarget(data, orderId => (orderId === 'mine' ? 'table/7' : null))
  expect(target.kind === 'open' ? tapRoutePath(target.route) : target.kind).toBe(opens)
})

test("news of an order leaves its table's screen alone, also when that was opened in capitals", () => {
  const order: TapRoute = { pathname: '/order/[token]', params: { token: 'abc' } }
  expect(tapStep(order, { status: 'signedIn', leaseHeld: true, path: '/order/ABC', room: null })).toBe('stay')
})

const table: TapRoute = { pathname: '/table/[game]/[code]', params: { game: 'rami', code: 'ABCDE' } }

// Each row changes a situation that would open the table. The match row stays because of the room
// code, as its path differs, and a signed-out player is sent to sign in even without the lease.
test.each<[Partial<TapSituation>, string]>([
  [{}, 'open'],
  [{ status: 'loading' }, 'wait'],
  [{ path: '/' }, 'wait'],
  [{ leaseHeld: false }, 'wait'],
  [{ path: '/table/rami/ABCDE' }, 'stay'],
  [{ path: '/match/ABCDE', room: 'ABCDE' }, 'stay'],
  [{ path: '/rules/rami' }, 'return'],
  [{ status: 'signedOut', leaseHeld: false }, 'sign-in'],
  [{ status: 'signedOut', path: '/sign-in' }, 'remember'],
])('a call to a table with %o: %s', (change, step) => {
  expect(tapStep(table, { status: 'signedIn', leaseHeld: true, path: '/home', room: null, ...change })).toBe(
    step,
  )
})
