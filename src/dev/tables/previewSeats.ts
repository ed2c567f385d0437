import type { RoomSeat } from '@/model/roomSummary'
import { teamForSeat } from '@/model/teams'

/** A fixed id in the form that the servers give out. */
export const previewId = (serial: number) => `7a6e0000-0000-4000-8000-${String(serial).padStart(12, '0')}`

export const previewRoomId = previewId(100)
export const previewViewerId = previewId(1)
export const previewOpponentId = previewId(2)
export const previewSpectatorId = previewId(3)

export type PreviewPerson = { id: string; displayName: string; username: string; avatarColor: string }

const person = (id: string, displayName: string, avatarColor: string): PreviewPerson => ({
  id,
  displayName,
  username: displayName.toLowerCase(),
  avatarColor,
})

/** The same people sit and watch in every preview. */
export const people = {
  viewer: person(previewViewerId, 'Amira', 'bg-red'),
  opponent: person(previewOpponentId, 'Youssef', 'bg-blue'),
  spectator: person(previewSpectatorId, 'Nour', 'bg-olive'),
  secondWatcher: person(previewId(4), 'Salma', 'bg-gold'),
  // A watcher tells unnamed seats apart by the start of their ids.
  watchedFriend: person('b41d0000-0000-4000-8000-000000000005', 'Skander', 'bg-olive'),
  khadija: person(previewId(6), 'Khadija', 'bg-gold'),
  hatem: person(previewId(7), 'Hatem', 'bg-olive'),
}

const SEAT_TIME = '2026-09-14T19:02:00.000Z'

export const previewSeat = (seatIndex: number, overrides?: Partial<RoomSeat>): RoomSeat => ({
  id: `seat-${seatIndex}`,
  roomId: previewRoomId,
  seatIndex,
  team: teamForSeat(seatIndex),
  userId: `user-${seatIndex}`,
  username: null,
  displayName: `Player ${seatIndex + 1}`,
  avatarColor: 'bg-blue',
  avatarUrl: null,
  controlMode: 'human',
  botReason: null,
  ready: true,
  joinedAt: SEAT_TIME,
  controlChangedAt: SEAT_TIME,
  ...overrides,
})

/** Seats the people in their order, from seat 0. */
export const seatsOf = (...seated: PreviewPerson[]): RoomSeat[] =>
  seated.map(({ id, ...profile }, seatIndex) => previewSeat(seatIndex, { userId: id, ...profile }))

/** The seat that a quick match fills with a bot: it has a name, but no account. */
export const previewFillSeat = (seatIndex: number, overrides?: Partial<RoomSeat>): RoomSeat =>
  previewSeat(seatIndex, {
    controlMode: 'bot',
    botReason: 'fill',
    userId: null,
    avatarColor: 'bg-olive',
    displayName: 'Slim',
    ...overrides,
  })
