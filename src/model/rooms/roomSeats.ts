/*
 * Answers questions about the seats of a room summary: whether its game shows teams, how the seats
 * are laid out, and whether a user holds one.
 */
import type { RoomSummary } from '../roomSummary'
import type { Team } from '../teams'

/** How a room's seats stand on screen: in two teams, or all alike. */
export type SeatLayout =
  | { kind: 'teams'; teams: { team: Team; seats: number[] }[] }
  | { kind: 'grid'; seats: number[] }

type SizedRoom = Pick<RoomSummary, 'game' | 'targetPlayers'>

export const showsTeams = ({ game }: Pick<RoomSummary, 'game'>): boolean =>
  game === 'chkobba' || game === 'belote'

/**
 * The pairs agree with `teamForSeat`. A team game of another size gets the grid: two players give
 * seats [0, 1].
 */
export const seatLayout = (room: SizedRoom): SeatLayout =>
  showsTeams(room) && room.targetPlayers === 4
    ? {
        kind: 'teams',
        teams: [
          { team: 'nous', seats: [0, 2] },
          { team: 'houma', seats: [1, 3] },
        ],
      }
    : { kind: 'grid', seats: Array.from({ length: room.targetPlayers }, (_, seat) => seat) }

/**
 * Without the check for an id, null would match a seat that has no user.
 */
export const isSeatedAt = (room: Pick<RoomSummary, 'seats'>, userId?: string | null): boolean =>
  Boolean(userId) && room.seats.some(seat => seat.userId === userId)
