import { normalizeRoomCode } from '@/model/rooms/roomCode'
import type { RoomSummary } from '@/model/roomSummary'
import {
  isApprovedWatch,
  isAwaitingAnswer,
  type RoomSpectatorRequest,
  type SpectateRequest,
} from '@/social/watchRequests'

/** Those at a table who wait for the viewer's answer, and those who watch it. */
export function tableSpectators(rows: readonly RoomSpectatorRequest[], viewerId: string, now: number) {
  return {
    // Their cards lie over the game, so they go by themselves when the time is up.
    pending: rows.filter(
      row => isAwaitingAnswer(row) && row.target.id === viewerId && Date.parse(row.expiresAt) > now,
    ),
    watching: rows.filter(isApprovedWatch),
  }
}

/** The viewer's approved request to watch this table. */
export const findApprovedWatch = (requests: readonly SpectateRequest[], code: string) =>
  requests.find(
    request =>
      request.direction === 'outgoing' &&
      normalizeRoomCode(request.roomCode) === normalizeRoomCode(code) &&
      isApprovedWatch(request),
  ) ?? null

/** A watcher may not read the players' profiles, so their names and pictures come with the rows. */
export function withWatcherSeats<Room extends Pick<RoomSummary, 'seats'>>(
  room: Room,
  rows: readonly RoomSpectatorRequest[],
): Room {
  const shown = rows.find(row => row.seats)?.seats ?? []
  const seats = room.seats.map(seat => {
    const player = seat.userId && shown.find(({ seatIndex }) => seatIndex === seat.seatIndex)
    if (!player) return seat
    const { avatarColor, avatarUrl, displayName } = player
    const same =
      seat.displayName === displayName && seat.avatarColor === avatarColor && seat.avatarUrl === avatarUrl
    return same ? seat : { ...seat, avatarColor, avatarUrl, displayName }
  })
  return seats.some((seat, place) => seat !== room.seats[place]) ? { ...room, seats } : room
}

/** Each watcher once, however many requests they have. */
export const watcherNames = (rows: readonly Pick<RoomSpectatorRequest, 'spectator'>[]): string[] => [
  ...new Map(rows.map(({ spectator }) => [spectator.id, spectator.displayName])).values(),
]

/** Names the watchers for a screen reader. */
export function watchersLabel(rows: readonly Pick<RoomSpectatorRequest, 'spectator'>[]): string {
  const [first, second, ...others] = watcherNames(rows)
  if (!first) return ''
  if (!second) return `${first} is watching`
  if (others.length === 0) return `${first} and ${second} are watching`
  return `${first}, ${second} and ${others.length} more are watching`
}
