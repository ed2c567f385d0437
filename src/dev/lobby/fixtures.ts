/*
 * Provides the rooms and points that the lobby and queue previews share. The other rooms are
 * spread from `previewWaitingRoom`, directly or through `queueRoom`, so a change to it reaches
 * them wherever they do not set the field themselves.
 */
import { defaultLaunchRules } from '@/model/launchDefaults'
import type { GamePointsSummary } from '@/model/points/gamePoints'
import { getDefaultRoomName } from '@/model/roomName'
import type { RoomSummary } from '@/model/roomSummary'
import {
  previewFillSeat,
  previewOpponentId,
  previewRoomId,
  previewSeat,
  previewViewerId,
} from '../tables/previewSeats'

/**
 * The host is the viewer of the table previews, and the guest an opponent there, so ids agree
 * between the two sets.
 */
export const previewHostId = previewViewerId
export const previewGuestId = previewOpponentId

/**
 * The username comes from the display name: 'Amira Ben Salah' gives 'amira_ben_salah'.
 */
const player = (displayName: string, avatarColor: string) => ({
  displayName,
  avatarColor,
  username: displayName.toLowerCase().replaceAll(' ', '_'),
})

const host = previewSeat(0, { ...player('Amira Ben Salah', 'bg-red'), userId: previewHostId })
const guest = previewSeat(1, { ...player('Youssef', 'bg-blue'), userId: previewGuestId })

/**
 * Three of four seats are filled, which leaves one open. The target of 21 comes after the default
 * rules and so replaces theirs.
 */
export const previewWaitingRoom: RoomSummary = {
  id: previewRoomId,
  code: 'KAHWA',
  name: getDefaultRoomName(host.displayName, 'chkobba'),
  game: 'chkobba',
  hostId: previewHostId,
  status: 'waiting',
  endReason: null,
  mode: 'friends',
  visibility: 'private',
  minPlayers: 4,
  maxPlayers: 4,
  targetPlayers: 4,
  rules: { ...defaultLaunchRules('chkobba', 4), target: 21 },
  stakePoints: 500,
  fillAt: null,
  createdAt: '2026-10-03T12:00:00.000Z',
  updatedAt: '2026-10-03T12:00:00.000Z',
  seats: [host, guest, previewSeat(2, player('Mohamed Amine Ben Abdelkader', 'bg-olive'))],
}

export const previewFullRoom: RoomSummary = {
  ...previewWaitingRoom,
  seats: [...previewWaitingRoom.seats, previewSeat(3, player('Khadija', 'bg-gold'))],
}

/** Enough for two of the three stakes. */
export const previewPoints: GamePointsSummary = {
  balance: 640,
  claimedToday: true,
  nextClaimPoints: 190,
  today: '2026-10-03',
  nextClaimAt: '2026-10-03T23:00:00.000Z',
}

/**
 * `rules` is replaced as a whole, so no chkobba target is left in it. `fillAt` lies 40 seconds
 * after the inherited `createdAt`.
 */
export const queueRoom: RoomSummary = {
  ...previewWaitingRoom,
  code: 'Q7K2',
  name: 'Rami',
  game: 'rami',
  status: 'matchmaking',
  fillAt: '2026-10-03T12:00:40.000Z',
  rules: { players: 4 },
  seats: [host, guest],
}

/**
 * The same host and guest stay in the first two seats, and fill seats complete the table.
 */
export const seatedQueueRoom: RoomSummary = {
  ...queueRoom,
  status: 'playing',
  seats: [
    host,
    guest,
    previewFillSeat(2),
    previewFillSeat(3, { displayName: 'Rym', avatarColor: 'bg-gold' }),
  ],
}

/** The guest plays for more than the table does. */
export const mixedStakesRoom: RoomSummary = { ...queueRoom, seats: [host, { ...guest, stakePoints: 1000 }] }
