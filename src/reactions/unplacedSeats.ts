import type { ReactionBubbles, ReactionSeat, ShownReaction } from './tableReactions'

type Table = {
  shown: ReactionBubbles['shown']
  seats: readonly Pick<ReactionSeat, 'seatIndex' | 'displayName'>[]
  /** Whether the table has a place for the seat on the screen. */
  drawn: (seatIndex: number) => boolean
  viewerSeat: number | null
}

type UnplacedReaction = { seatIndex: number; name: string | null; reaction: ShownReaction }

/** The reactions of players whose seats are not drawn on this table. */
export const unplacedReactions = ({ shown, seats, drawn, viewerSeat }: Table): UnplacedReaction[] =>
  Object.entries(shown).flatMap(([key, reaction]) => {
    const seatIndex = Number(key)
    if (!reaction || seatIndex === viewerSeat || drawn(seatIndex)) return []
    const seat = seats.find(taken => taken.seatIndex === seatIndex)
    return [{ seatIndex, name: seat?.displayName ?? null, reaction }]
  })
