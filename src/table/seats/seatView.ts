import { showsAsBot } from '@/model/playedSeats'
import type { RoomSeat } from '@/model/roomSummary'

/** One player as the table shows them. Games add what else they know of a seat. */
export type SeatView = {
  seatIndex: number
  name: string
  avatarColor: string | null
  /** A link, the path of a portrait that comes with the app, or nothing. */
  avatarUrl: string | null
  isBot: boolean
  /** The match is on and it is this player's turn. */
  isActive: boolean
  /** Null where the table shows no card count. */
  cardCount: number | null
}

/** Who sits there: the part of a seat's view that no game changes. */
export const seatOccupant = (seat: RoomSeat) => ({
  seatIndex: seat.seatIndex,
  name: seat.displayName,
  avatarColor: seat.avatarColor,
  avatarUrl: seat.avatarUrl,
  isBot: showsAsBot(seat),
})

/** What a screen reader says of a seat. */
export function seatDescription({ name, isBot, cardCount, isActive }: SeatView): string {
  const cards = cardCount === 1 ? '1 card' : `${cardCount} cards`
  return [name, isBot && 'bot', cardCount !== null && cards, isActive && 'playing now']
    .filter(part => part)
    .join(', ')
}
