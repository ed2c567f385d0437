/*
 * Joins the room's seats with the match, so that the table knows whose turn it is, where each seat
 * lies and what it holds. Names are then looked up by seat index, with a fallback for a seat that
 * is not found.
 */
import type { RoomSummary } from '@/model/roomSummary'
import { seatOccupant, type SeatView } from '@/table/seats/seatView'
import { getRamiSeatPosition, type RamiSeatPosition } from '../handOrder'
import type { RamiMatch } from '../match'

export type RamiSeatView = SeatView & {
  isLocal: boolean
  position: RamiSeatPosition
  /** Penalty points. */
  score: number
}

type Seen = { match: RamiMatch; room: RoomSummary; seatIndex: number | null }

export const buildRamiSeats = ({ match, room, seatIndex: viewerSeat }: Seen): RamiSeatView[] =>
  room.seats.map(seat => {
    // `handCounts` goes before the hands, which may be hidden from the viewer. For an onlooker
    // positions are reckoned from seat 0, though no seat is local.
    const { seatIndex } = seat
    return {
      ...seatOccupant(seat),
      isActive: match.status === 'playing' && match.turnSeat === seatIndex,
      cardCount: match.handCounts?.[seatIndex] ?? match.hands[seatIndex]?.length ?? 0,
      isLocal: seatIndex === viewerSeat,
      position: getRamiSeatPosition(seatIndex, viewerSeat ?? 0, room.targetPlayers),
      score: match.scores[seatIndex] ?? 0,
    }
  })

export const ramiSeatName = (seats: readonly RamiSeatView[], seatIndex: number | null, unknown = 'Player') =>
  seats.find(seat => seat.seatIndex === seatIndex)?.name ?? unknown
