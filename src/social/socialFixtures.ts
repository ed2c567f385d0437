/*
 * Builds complete social records for tests from a number and, where times matter, a given now.
 * Overrides are spread last and win, but only at the top level: a room passed in replaces the
 * whole default room. Ids come from the number alone, so rows of one list need different numbers.
 */
import type { Friendship, RoomInvitation, SocialProfile } from './socialSnapshot'
import type { SpectateRequest } from './watchRequests'

type Room = NonNullable<Friendship['room']>

/**
 * Pads to twelve digits, which gives the shape of a UUID: 11 ends in 000000000011.
 */
export const fixtureId = (number: number) => `00000000-0000-4000-8000-${String(number).padStart(12, '0')}`

/**
 * Negative seconds give a time before now.
 */
export const secondsAfter = (now: number, seconds: number) => new Date(now + seconds * 1000).toISOString()

/**
 * Each run of blanks in the name becomes one dot, so 'Player  One' gets the username 'player.one'.
 */
export const profileFixture = (
  number: number,
  displayName: string,
  avatarColor = 'bg-red',
): SocialProfile => ({
  id: fixtureId(number),
  username: displayName.toLowerCase().replace(/\s+/g, '.'),
  displayName,
  avatarColor,
})

export const roomFixture = (number: number, overrides?: Partial<Room>): Room => ({
  id: fixtureId(number),
  code: `R${number}`,
  name: 'Soirée chkobba',
  game: 'chkobba',
  status: 'waiting',
  ...overrides,
})

/**
 * By default an accepted friend who sits at no table, so tests of requests must override status
 * and direction.
 */
export const friendshipFixture = (
  number: number,
  friend: SocialProfile,
  overrides?: Partial<Friendship>,
): Friendship => ({
  id: fixtureId(number),
  status: 'accepted',
  direction: 'outgoing',
  createdAt: '2026-09-01T10:00:00.000Z',
  friend,
  room: null,
  ...overrides,
})

/**
 * Open at now: made 120 seconds before it and ending 780 after. The room's number is 100 higher,
 * so invitation 21 leads to room 121 with code R121.
 */
export const invitationFixture = (
  number: number,
  inviter: SocialProfile,
  now: number,
  overrides?: Partial<RoomInvitation>,
): RoomInvitation => ({
  id: fixtureId(number),
  status: 'pending',
  direction: 'incoming',
  createdAt: secondsAfter(now, -120),
  expiresAt: secondsAfter(now, 780),
  actionable: true,
  affordable: true,
  inviter,
  room: { ...roomFixture(number + 100), stakePoints: 200, targetPlayers: 2 },
  ...overrides,
})

/**
 * Lives 30 seconds in all, of which 5 have passed at now.
 */
export const spectateFixture = (
  number: number,
  now: number,
  overrides?: Partial<SpectateRequest>,
): SpectateRequest => ({
  id: fixtureId(number),
  roomId: fixtureId(number + 100),
  roomCode: `R${number + 100}`,
  roomName: 'Ma table',
  direction: 'incoming',
  status: 'pending',
  requestedAt: secondsAfter(now, -5),
  expiresAt: secondsAfter(now, 25),
  spectator: profileFixture(900, 'Spectator'),
  target: profileFixture(901, 'Target'),
  ...overrides,
})
