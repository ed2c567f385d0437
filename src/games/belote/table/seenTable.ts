import { isInControl } from '@/model/playedSeats'
import type { RoomSummary } from '@/model/roomSummary'
import type { Team } from '@/model/teams'
import { type BeloteMatch, isBeloteTurnPhase } from '../match'

/** A server hides the others' cards, and tells how many there are. */
export type SeenMatch = BeloteMatch & { handCounts?: Record<string, number> }

/** The table from where one player sits. */
export type SeenTable = {
  match: SeenMatch
  room: RoomSummary
  /** Null for somebody without a seat, who looks on from the first one. */
  seatIndex: number | null
  ownTeam: Team
  /** No bot holds the seat. */
  inControl: boolean
  isMyTurn: boolean
  /** The request for a move is in flight. */
  pending: boolean
}

type Look = Pick<SeenTable, 'match' | 'room' | 'pending'> & { localUserId: string }

export function seeTable({ localUserId, match, pending, room }: Look): SeenTable {
  const seat = room.seats.find(({ userId }) => userId === localUserId)
  const inControl = isInControl(seat)
  return {
    match,
    room,
    seatIndex: seat?.seatIndex ?? null,
    ownTeam: seat?.team ?? 'nous',
    inControl,
    isMyTurn: inControl && isBeloteTurnPhase(match.phase) && match.turnSeat === seat?.seatIndex,
    pending,
  }
}

const positions = ['bottom', 'right', 'top', 'left'] as const
export type BeloteSeatPosition = (typeof positions)[number]

/** The viewer sits at the bottom, and the turn goes round to the right. */
export const beloteSeatPosition = (seat: number, viewerSeat: number | null): BeloteSeatPosition =>
  positions[(seat - (viewerSeat ?? 0) + 4) % 4]
