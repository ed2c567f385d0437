/*
 * Makes up a circle of friends around one viewer: friendships in several stages, room invitations
 * and requests to watch a table. People and tables are constants shared between the builders, so
 * that the same friend has the same id wherever they appear. Whatever can expire is built by a
 * function of `now`, which the caller renews.
 */
import {
  friendshipFixture,
  invitationFixture,
  profileFixture,
  roomFixture,
  secondsAfter,
  spectateFixture,
} from '@/social/socialFixtures'
import type { SocialActiveRoom, SocialProfile, SocialSnapshot } from '@/social/socialSnapshot'
import type { SpectateRequest } from '@/social/watchRequests'

const viewer = profileFixture(1, 'Amira Ben Salah', 'bg-gold')
const youssef = profileFixture(11, 'Youssef Trabelsi', 'bg-blue')
const nour = profileFixture(12, 'Nour Chebbi')
const skander = profileFixture(13, 'Skander Gharbi', 'bg-olive')
const ines = profileFixture(14, 'Ines Mejri', 'bg-gold')
const hatem = profileFixture(15, 'Hatem Jaziri', 'bg-blue')
const abderrahmane = profileFixture(16, 'Abderrahmane El Mestiri Ben Mahmoud')
const mehdi = profileFixture(21, 'Mehdi Ayari', 'bg-olive')
const salma = profileFixture(22, 'Salma Dridi')
const walid = profileFixture(23, 'Walid Hammami', 'bg-blue')

/**
 * This player is in none of the friendships below, so the finder has someone new to offer.
 */
export const foundPlayer = profileFixture(70, 'Rania Bouazizi', 'bg-olive')

/**
 * One friend is online by this set. Others have a room in the snapshot without being in it, so
 * both cases can be seen.
 */
export const onlineFixture = new Set([youssef.id])

/**
 * One of two seats is taken, which leaves room to invite a friend.
 */
export const activeRoomFixture: SocialActiveRoom = {
  ...roomFixture(200, { name: 'Ma table' }),
  targetPlayers: 2,
  seatedPlayers: 1,
}

const playing = (number: number, name: string) => roomFixture(number, { name, status: 'playing' })
/**
 * Named because the watch requests reuse these tables; their room id and code must match those of
 * the friendship.
 */
const noursTable = playing(210, 'Table de Nour')
const skandersTable = playing(211, 'Chkobba 21')
/**
 * `as const` keeps 'belote' a literal game key; as a plain string it would not fit the room type.
 */
const fridayBelote = { name: 'Belote du vendredi', game: 'belote' } as const

/**
 * Six friendships state no status and three are pending, two of them incoming. The rooms vary as
 * well: none, playing, or left at the fixture's own status. Of the three invitations, the second
 * can be neither acted on nor afforded.
 */
export const snapshotFixture = (now: number): SocialSnapshot => ({
  friendships: [
    friendshipFixture(31, youssef),
    friendshipFixture(32, nour, { room: noursTable }),
    friendshipFixture(33, skander, { room: skandersTable }),
    friendshipFixture(35, hatem, { room: playing(213, 'Chkobba sghira') }),
    friendshipFixture(34, ines, { room: roomFixture(212, fridayBelote) }),
    friendshipFixture(36, abderrahmane),
    friendshipFixture(41, mehdi, { status: 'pending', direction: 'incoming' }),
    friendshipFixture(42, salma, { status: 'pending', direction: 'incoming' }),
    friendshipFixture(43, walid, { status: 'pending' }),
  ],
  invitations: [
    invitationFixture(51, nour, now, { room: { ...roomFixture(220), stakePoints: 500, targetPlayers: 2 } }),
    invitationFixture(52, ines, now, {
      room: { ...roomFixture(221, fridayBelote), stakePoints: 1000, targetPlayers: 4 },
      actionable: false,
      affordable: false,
    }),
    invitationFixture(53, youssef, now, {
      room: {
        ...roomFixture(222, { name: 'Rami entre amis', game: 'rami' }),
        stakePoints: 200,
        targetPlayers: 4,
      },
    }),
  ],
  activeRoom: activeRoomFixture,
})

export function spectateRequestsFixture(now: number): SpectateRequest[] {
  // Fills in a request sent by the viewer. `secondsLeft` counts from `now` and may be negative:
  // -60 puts the expiry a minute in the past, as for the declined request.
  const own = (target: SocialProfile, { id, code, name }: typeof noursTable, secondsLeft: number) => ({
    direction: 'outgoing' as const,
    spectator: viewer,
    target,
    roomId: id,
    roomCode: code,
    roomName: name,
    expiresAt: secondsAfter(now, secondsLeft),
  })
  // The first request goes the other way, with a friend asking to watch the viewer. The other
  // three show an approved, an open and a declined one.
  return [
    spectateFixture(61, now, { spectator: youssef, target: viewer }),
    spectateFixture(62, now, { ...own(nour, noursTable, 50), status: 'approved' }),
    spectateFixture(63, now, own(skander, skandersTable, 18)),
    spectateFixture(64, now, { ...own(hatem, playing(164, 'Table de Hatem'), -60), status: 'declined' }),
  ]
}
