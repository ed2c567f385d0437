/*
 * Tests what a friend's row says and offers, given the friend's room and the set of players who
 * are present.
 */
import { expect, test } from 'vitest'
import { canInviteFriend, friendActivityText, isFriendOnline } from './friendStatus'
import { friendshipFixture, profileFixture, roomFixture } from './socialFixtures'
import { canRequestWatch } from './watchRequests'

const nour = profileFixture(1, 'Nour')
const ownTable = { ...roomFixture(200), targetPlayers: 4, seatedPlayers: 3 }

// A room makes a friend online even when the set lacks them. Room 200 is the player's own table,
// so a friend already there gets no invitation. Watching is offered for the Chkobba match but not
// for the Rami one, and an offline friend can still be invited.
test.each([
  { room: null, present: false, text: 'Offline', online: false, offers: 'invite' },
  { room: null, present: true, text: 'Online', online: true, offers: 'invite' },
  { room: roomFixture(201), present: false, text: 'In Chkobba lobby', online: true, offers: 'invite' },
  { room: roomFixture(200), present: true, text: 'In Chkobba lobby', online: true, offers: '' },
  {
    room: roomFixture(201, { status: 'playing' }),
    present: true,
    text: 'In Chkobba match',
    online: true,
    offers: 'watch',
  },
  {
    room: roomFixture(201, { status: 'playing', game: 'rami' }),
    present: true,
    text: 'In Rami match',
    online: true,
    offers: '',
  },
])('$text, at $room.code: the row offers $offers', ({ room, present, ...expected }) => {
  const friendship = friendshipFixture(11, nour, { room })
  const here = new Set(present ? [nour.id] : [])
  expect({
    text: friendActivityText(friendship, here),
    online: isFriendOnline(friendship, here),
    offers:
      (canInviteFriend(friendship, ownTable) ? 'invite' : '') + (canRequestWatch(friendship) ? 'watch' : ''),
  }).toEqual(expected)
})

test('nobody is invited without a table, or to a full one', () => {
  const friendship = friendshipFixture(11, nour)
  expect(canInviteFriend(friendship, null)).toBe(false)
  // Four of four seats are taken here, while ownTable with its three leaves one free.
  expect(canInviteFriend(friendship, { ...ownTable, seatedPlayers: 4 })).toBe(false)
})
