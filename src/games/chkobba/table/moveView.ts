import type { ChkobbaCard } from '../cards'
import type { ChkobbaMatch } from '../match'

/** The last move, as the cards that fly across the table need it. */
export type ChkobbaFlightMove = {
  /** Tells one move from the next. */
  id: string
  seatIndex: number
  cardId: string
  captureIds: string[]
  /** The played card, then what it took. */
  cards: Pick<ChkobbaCard, 'id' | 'rank' | 'suit'>[]
  capture: boolean
  drop: boolean
  chkobba: boolean
}

export function chkobbaMoveView(match: ChkobbaMatch): ChkobbaFlightMove | null {
  const { captured, hands, lastMove, tableCards } = match
  if (!lastMove) return null
  const { captureIds, cardId, events, seatIndex, timestamp } = lastMove
  const known = [...tableCards, ...Object.values(hands).flat(), ...captured.nous, ...captured.houma]
  return {
    id: timestamp,
    seatIndex,
    cardId,
    captureIds,
    cards: [cardId, ...captureIds].flatMap(id => {
      const card = known.find(one => one.id === id)
      return card ? { id, rank: card.rank, suit: card.suit } : []
    }),
    capture: events.includes('capture'),
    drop: events.includes('drop'),
    chkobba: events.includes('chkobba'),
  }
}
