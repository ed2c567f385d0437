import type { RoomSeat } from '@/model/roomSummary'
import { seatOccupant, type SeatView } from '@/table/seats/seatView'
import type { UnoPlayerSnapshot } from '../playerSnapshot'
import { w7aydaHandCount } from './cardState'

export type W7aydaSeatView = Omit<SeatView, 'cardCount'> & {
  cardCount: number
  isLocal: boolean
  /** Came down to one card without a call, and can be caught. */
  exposed: boolean
  /** About to win. */
  low: boolean
}

const LOW_HAND = 2

export function w7aydaSeatView(
  seat: RoomSeat,
  snapshot: UnoPlayerSnapshot,
  viewerSeat: number | null,
): W7aydaSeatView {
  const { status, turnSeat, turnStep, unoWindow } = snapshot
  const { seatIndex } = seat
  const playing = status === 'playing'
  const cardCount = w7aydaHandCount(snapshot, seatIndex)
  return {
    ...seatOccupant(seat),
    isLocal: seatIndex === viewerSeat,
    isActive: playing && turnSeat === seatIndex,
    exposed: playing && turnStep === 'w7ayda_window' && unoWindow?.playerSeat === seatIndex,
    cardCount,
    low: cardCount <= LOW_HAND,
  }
}

/** The others as they sit around the viewer, clockwise from the viewer's left. A watcher sees every seat. */
export function w7aydaSeatsAround(seats: readonly number[], viewerSeat: number | null): number[] {
  const sorted = seats.toSorted((a, b) => a - b)
  if (viewerSeat === null || !sorted.includes(viewerSeat)) return sorted
  return [...sorted.filter(seat => seat > viewerSeat), ...sorted.filter(seat => seat < viewerSeat)]
}

export type SeatedPlayers = readonly Pick<RoomSeat, 'displayName' | 'seatIndex'>[]

export const playerName = (players: SeatedPlayers, seatIndex: number | undefined): string =>
  players.find(player => player.seatIndex === seatIndex)?.displayName ?? 'Player'
