import { getDefaultRoomName } from '@/model/roomName'
import type { RoomSummary } from '@/model/roomSummary'
import type { RoomSpectatorRequest, SpectateRequest } from '@/social/watchRequests'
import { at } from '../fixtureBasics'
import { previewTableRoom } from '../previewRoom'
import { people, previewId, previewRoomId, seatsOf } from '../previewSeats'

const { opponent, secondWatcher, spectator, viewer, watchedFriend } = people

/** A friend's table, with the names that the list of watchers has brought. */
export const watchedRoom = previewTableRoom({
  hostId: watchedFriend.id,
  name: getDefaultRoomName(watchedFriend.displayName, 'chkobba'),
  seats: seatsOf(watchedFriend, opponent),
})

/** The same table before that list arrives: a watcher may not read the players' profiles. */
export const unnamedWatchedRoom: RoomSummary = {
  ...watchedRoom,
  seats: watchedRoom.seats.map(seat => ({
    ...seat,
    avatarColor: 'bg-red',
    displayName: `Player ${seat.userId?.slice(0, 4).toUpperCase()}`,
    username: null,
  })),
}

/** The spectator's ticket to the friend's table. */
export const previewWatchRequest = (now: number): SpectateRequest => ({
  id: previewId(200),
  direction: 'outgoing',
  status: 'approved',
  requestedAt: at(now, -30),
  expiresAt: at(now, 60),
  roomId: watchedRoom.id,
  roomCode: watchedRoom.code,
  roomName: watchedRoom.name,
  spectator,
  target: watchedFriend,
})

/** At the viewer's own table: one friend asks to watch them, and another watches the opponent. */
export const previewSpectators = (now: number): RoomSpectatorRequest[] => [
  {
    id: previewId(201),
    roomId: previewRoomId,
    status: 'pending',
    expiresAt: at(now, 22),
    spectator,
    target: viewer,
  },
  {
    id: previewId(202),
    roomId: previewRoomId,
    status: 'approved',
    expiresAt: at(now, 50),
    spectator: secondWatcher,
    target: opponent,
  },
]
