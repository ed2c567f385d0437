/*
 * Checks the rules for requests to watch: when an approval opens the table, when a friend can be
 * asked again, and how expiry overrides the status. All times are counted from one fixed moment,
 * so the results don't depend on the clock. The fixtures are changed only where a case needs it,
 * and several checks compare by reference, so they expect the very object that was passed in.
 */
import { expect, test } from 'vitest'
import { nearestExpiry, secondsLeft } from './expiry'
import { roomFixture, secondsAfter, spectateFixture } from './socialFixtures'
import {
  incomingSpectateCount,
  newlyApprovedWatch,
  type SpectateRequest,
  spectateStatusLabel,
  watchRequestFor,
} from './watchRequests'

const NOW = Date.parse('2026-03-01T19:00:00Z')
/** Its time was up when it was read. */
const over = { expired: true }
/**
 * A request the player has sent. Repeated calls keep the same fixture number, so a list before and
 * after can describe one request.
 */
const own = (changes?: Partial<SpectateRequest>) =>
  spectateFixture(1, NOW, { direction: 'outgoing', ...changes })
const approved = own({ status: 'approved' })

// The prolonged watch opens nothing because known ids are collected by direction and status alone:
// an approved request that had expired still counts as known.
test.each([
  { why: 'the friend says yes', before: [own()], after: approved, opens: true },
  { why: 'the yes comes before the request was ever read', before: [], after: approved, opens: true },
  { why: 'the first list after sign-in', before: undefined, after: approved, opens: false },
  {
    why: 'a watch that was only prolonged',
    before: [{ ...approved, ...over }],
    after: approved,
    opens: false,
  },
  { why: 'a yes that has run out', before: [own()], after: { ...approved, ...over }, opens: false },
  {
    why: 'the player’s own yes to a friend',
    before: [],
    after: spectateFixture(1, NOW, { status: 'approved' }),
    opens: false,
  },
])('$why: the table opens, $opens', ({ before, after, opens }) => {
  expect(newlyApprovedWatch(before, [after])).toBe(opens ? after : null)
})

test('a friend can be asked again after a no, after no answer, and at another table', () => {
  const { roomId, target } = approved
  const friend = { friend: target, room: { ...roomFixture(1), id: roomId } }
  // Four requests that must not block a new one: declined, unanswered in time, approved but run
  // out, and one that isn't the player's own.
  const past = [own({ status: 'declined' }), own(over), { ...approved, ...over }, spectateFixture(2, NOW)]
  expect(watchRequestFor(friend, past)).toBeUndefined()
  expect(watchRequestFor(friend, [...past, approved])).toBe(approved)
  // The same friend at another table doesn't match, and neither does another person at the same
  // table.
  expect(watchRequestFor({ ...friend, room: roomFixture(1) }, [approved])).toBeUndefined()
  expect(watchRequestFor({ ...friend, friend: approved.spectator }, [approved])).toBeUndefined()
})

test('a request that has run out reads "Expired" whatever its status, and waits for nobody', () => {
  const requests = [
    spectateFixture(1, NOW),
    spectateFixture(2, NOW, over),
    own(),
    own({ status: 'declined' }),
  ]
  expect(requests.map(spectateStatusLabel)).toEqual(['Pending', 'Expired', 'Pending', 'Declined'])
  // Only the first counts: the second has expired, and the last two are the player's own.
  expect(incomingSpectateCount(requests)).toBe(1)
})

test('time left is rounded up, and a time that can not be read has run out', () => {
  const times = [
    secondsAfter(NOW, 5),
    'soon',
    secondsAfter(NOW, 1.5),
    secondsAfter(NOW, 0),
    secondsAfter(NOW, -9),
  ]
  // 1.5 seconds become 2, while the unreadable time and those already reached give 0 instead of a
  // negative number.
  expect(times.map(time => secondsLeft(time, NOW))).toEqual([5, 0, 2, 0, 0])
  // The nearest time still ahead is 1.5 seconds away; the unreadable and the past ones are passed
  // over.
  expect(nearestExpiry(times, NOW)).toBe(NOW + 1500)
  // Five seconds on, even the latest time has been reached, and a time that is just reached no
  // longer counts as ahead.
  expect(nearestExpiry(times, NOW + 5000)).toBeNull()
})
