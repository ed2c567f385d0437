/*
 * Turns the match's last move into a sentence for everybody but the player who made it. The seats
 * give the name and, for a discard, the pile gives the card.
 */
import type { RamiMatch } from '../match'
import { readableRamiCard } from './cardView'
import { ramiSeatName, type RamiSeatView } from './seatView'

type Told = { localSeatIndex: number | null; match: RamiMatch; seats: readonly RamiSeatView[] }

/** What another player has just done. */
export function ramiMoveSentence({ localSeatIndex, match, seats }: Told): string | null {
  const { discardPile, lastMove } = match
  if (!lastMove || lastMove.seatIndex === localSeatIndex) return null
  const name = ramiSeatName(seats, lastMove.seatIndex, 'A player')
  switch (lastMove.kind) {
    case 'draw':
      return lastMove.source === 'discard' ? `${name} took the discard.` : `${name} drew from the stock.`
    case 'discard': {
      const top = discardPile.at(-1)
      // The card is named only while it still lies on top; otherwise the pile's last card is a
      // different one, or there is none.
      return top && top.id === lastMove.cardId
        ? `${name} discarded the ${readableRamiCard(top)}.`
        : `${name} discarded.`
    }
    case 'finish':
      return `${name} closed the round.`
    case 'round_start':
      return null
  }
}
