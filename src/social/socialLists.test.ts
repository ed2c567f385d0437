/*
 * Checks how one snapshot is split into lists, what the tab counts of it, and how
 * parseSocialSnapshot copes with odd values. The rows carry numbers that end up in their ids, so
 * the expected lists can be written as numbers.
 */
import { expect, test } from 'vitest'
import { friendshipFixture, invitationFixture, profileFixture, secondsAfter } from './socialFixtures'
import { friendsBadgeCount, socialLists } from './socialLists'
import { parseSocialSnapshot } from './socialSnapshot'

const NOW = Date.parse('2026-03-01T19:00:00Z')
const nour = profileFixture(1, 'Nour')

/**
 * Invitations 22 to 27 each differ from 21 in one respect, so a wrong result points to the rule
 * that failed. 25 ends exactly at NOW.
 */
const snapshot = {
  friendships: [
    friendshipFixture(11, nour, { status: 'pending', direction: 'incoming' }),
    friendshipFixture(12, nour, { status: 'pending', direction: 'outgoing' }),
    friendshipFixture(13, nour, { status: 'accepted', direction: 'incoming' }),
    friendshipFixture(14, nour, { status: 'declined', direction: 'incoming' }),
  ],
  invitations: [
    invitationFixture(21, nour, NOW),
    invitationFixture(22, nour, NOW, { actionable: false }),
    invitationFixture(23, nour, NOW, { direction: 'outgoing' }),
    invitationFixture(24, nour, NOW, { expiresAt: secondsAfter(NOW, -3600) }),
    invitationFixture(25, nour, NOW, { expiresAt: secondsAfter(NOW, 0) }),
    invitationFixture(26, nour, NOW, { expiresAt: 'soon' }),
    invitationFixture(27, nour, NOW, { status: 'declined' }),
  ],
  activeRoom: null,
}

/**
 * Reads the last two digits of the id, so it works only for fixture numbers below 100.
 */
const numbers = (list: { id: string }[]) => list.map(({ id }) => Number(id.slice(-2)))

test('an invitation stays listed until it is answered, even when it is too late for a yes', () => {
  const { friends, incoming, sent, invitations } = socialLists(snapshot)
  // Friendship 14 and invitation 27 are declined and invitation 23 is outgoing, so none of them is
  // in a list. Expired ones and one with an unreadable expiry stay.
  expect([friends, incoming, sent, invitations].map(numbers)).toEqual([
    [13],
    [11],
    [12],
    [21, 22, 24, 25, 26],
  ])
})

test('on the tab counts what waits for an answer, also when the phone’s clock is ahead of it', () => {
  // One less than the six rows in incoming and invitations, so being listed is not enough to be
  // counted. No time is passed in.
  expect(friendsBadgeCount(snapshot)).toBe(5)
  expect(friendsBadgeCount(undefined)).toBe(0)
})

test('an odd stake does not hide an invitation', () => {
  const [invitation] = snapshot.invitations
  // A missing affordable is read as true and a stake of -2.5 as 0, so the invitation survives
  // both.
  const odd = { ...invitation, affordable: undefined, room: { ...invitation.room, stakePoints: -2.5 } }
  expect(parseSocialSnapshot({ ...snapshot, invitations: [odd] }).invitations).toMatchObject([
    { affordable: true, room: { stakePoints: 0 } },
  ])
})

test('a table with a game of a later version hides neither the friend there nor other invitations', () => {
  // The invitation's room has no count of seated players; it is added because the same object also
  // serves as the active room.
  const room = { ...snapshot.invitations[0].room, game: 'a_new_game', seatedPlayers: 1 }
  const [friendship] = snapshot.friendships
  const [first, second] = snapshot.invitations
  const read = parseSocialSnapshot({
    friendships: [{ ...friendship, room }],
    invitations: [{ ...first, room }, second],
    activeRoom: room,
  })
  // The three places react differently: the friendship stays but loses its room, which makes it
  // equal to the fixture with room null, the invitation is dropped, and the active room becomes
  // null.
  expect(read).toEqual({ friendships: [friendship], invitations: [second], activeRoom: null })
})
