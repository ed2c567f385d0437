/*
 * Sends pairs of earlier and later lists through both comparisons and then through the choice of a
 * toast, so each case covers the whole path from lists to text. The rows are built once and
 * shared, and a case changes them by spreading, which keeps their ids. News is told by id, so that
 * is what lets a case show the same row in another state.
 */
import { expect, test } from 'vitest'
import { friendshipFixture, invitationFixture, profileFixture, spectateFixture } from '../socialFixtures'
import type { Friendship, RoomInvitation } from '../socialSnapshot'
import type { SpectateRequest } from '../watchRequests'
import { arrivalToast, snapshotArrivals, spectateArrivals } from './arrivals'

const NOW = Date.parse('2026-03-01T19:00:00Z')
const nour = profileFixture(1, 'Nour')
/**
 * The number becomes the id of the friendship, not of the friend: asks(11) and asks(12) are two
 * requests from the same person.
 */
const asks = (number: number) => friendshipFixture(number, nour, { status: 'pending', direction: 'incoming' })
const invites = invitationFixture(21, nour, NOW)
const watches = spectateFixture(31, NOW, { spectator: nour })

type Lists = { friendships?: Friendship[]; invitations?: RoomInvitation[]; requests?: SpectateRequest[] }

const snapshotOf = ({ friendships = [], invitations = [] }: Lists) => ({
  friendships,
  invitations,
  activeRoom: null,
})

// Without a before, a case starts from empty lists, which count as read, so all that qualifies in
// after is news. The wish that is known goes from declined to pending under one id and therefore
// stays silent.
test.each<{ why: string; before?: Lists; after: Lists; told: string | null }>([
  {
    why: 'one more request',
    before: { friendships: [asks(11)] },
    after: { friendships: [asks(11), asks(12)] },
    told: 'Nour sent you a friend request.',
  },
  {
    why: 'several are counted',
    after: { friendships: [asks(11), asks(12)] },
    told: '2 incoming friend requests',
  },
  {
    why: 'an invitation goes before requests',
    after: { friendships: [asks(11), asks(12)], invitations: [invites] },
    told: 'Invited by Nour · Soirée chkobba',
  },
  {
    why: 'a wish to watch goes before all',
    after: { invitations: [invites], requests: [watches] },
    told: 'Nour wants to watch Ma table.',
  },
  {
    why: 'a wish that has run out',
    after: { requests: [{ ...watches, status: 'expired' }] },
    told: null,
  },
  {
    why: 'a wish that is known',
    before: { requests: [{ ...watches, status: 'declined' }] },
    after: { requests: [watches] },
    told: null,
  },
  {
    why: 'what the player has sent',
    after: {
      friendships: [{ ...asks(11), direction: 'outgoing' }],
      invitations: [{ ...invites, direction: 'outgoing' }],
      requests: [{ ...watches, direction: 'outgoing' }],
    },
    told: null,
  },
])('$why', ({ before = {}, after, told }) => {
  // The order of the two spreads has no effect on the result, since arrivalToast looks for one
  // kind after another.
  const arrivals = [
    ...snapshotArrivals(snapshotOf(before), snapshotOf(after)),
    ...spectateArrivals(before.requests ?? [], after.requests ?? []),
  ]
  expect(arrivalToast(arrivals)).toBe(told)
})

// Undefined means that nothing was read yet, unlike an empty list: the same invitation after an
// empty snapshot would be announced.
test('the first lists that are read hold no news', () => {
  expect(snapshotArrivals(undefined, snapshotOf({ invitations: [invites] }))).toEqual([])
  expect(spectateArrivals(undefined, [watches])).toEqual([])
})
