/*
 * Describes each seat for drawing: who sits there, where it lies from the viewer, how many cards
 * it holds and what it last said. buildSeats keeps the room's seat order and only computes
 * positions, so callers can still index by that order. buildCall turns an auction entry into the
 * label beside the seat.
 */
import type { RoomSeat } from '@/model/roomSummary'
import type { Team } from '@/model/teams'
import { seatOccupant, type SeatView } from '@/table/seats/seatView'
import { getLatestBeloteAuctionActionsBySeat } from '../callChoice'
import type { BeloteSuit } from '../cards'
import { isBeloteTurnPhase } from '../match'
import type { BeloteAuctionEntry } from '../matchSchema'
import { type BeloteSeatPosition, beloteSeatPosition, type SeenTable } from './seenTable'
import { auctionLabel, auctionSuit, beloteSuitName, copy } from './texts'

/** What a seat last said in the auction. */
export type BeloteSeatCall = {
  /** Differs for each call. */
  key: string
  kind: BeloteAuctionEntry['kind']
  label: string
  suit: BeloteSuit | null
  accessibilityLabel: string
}

export type BeloteSeatView = SeatView & {
  team: Team
  isLocal: boolean
  position: BeloteSeatPosition
  /** Set on the seat that leads the trick. */
  leadLabel: string | null
  call: BeloteSeatCall | null
}

export function buildSeats(table: SeenTable): BeloteSeatView[] {
  const { match, room, seatIndex: viewerSeat } = table
  const { phase } = match
  // Outside the two auction phases the map is empty, so the calls disappear once play begins.
  const calls =
    phase === 'bidding' || phase === 'contre_response' ? getLatestBeloteAuctionActionsBySeat(match) : {}
  return room.seats.map(seat => {
    const { seatIndex } = seat
    // Undefined for a seat that has not spoken yet.
    const said = calls[seatIndex]
    // The server's hand counts come first, because the hands of others may be hidden and would
    // count too low. isActive looks only at the turn, so a seat held by a bot lights up as well.
    return {
      ...seatOccupant(seat),
      team: seat.team,
      isActive: isBeloteTurnPhase(phase) && match.turnSeat === seatIndex,
      cardCount: match.handCounts?.[seatIndex] ?? match.hands[seatIndex]?.length ?? 0,
      isLocal: seatIndex === viewerSeat,
      position: beloteSeatPosition(seatIndex, viewerSeat),
      leadLabel: phase === 'playing' && match.currentTrick.leaderSeat === seatIndex ? copy.leads : null,
      call: said ? buildCall(seat, said) : null,
    }
  })
}

function buildCall({ displayName, seatIndex }: RoomSeat, said: BeloteAuctionEntry): BeloteSeatCall {
  const label = auctionLabel(said)
  const suit = auctionSuit(said)
  // Seat, time and kind together tell two calls by the same seat apart, even when their labels are
  // equal.
  return {
    key: `${seatIndex}:${said.timestamp}:${said.kind}`,
    kind: said.kind,
    label,
    suit,
    accessibilityLabel: `${displayName}: ${label}${suit ? ` ${beloteSuitName(suit)}` : ''}`,
  }
}
