import { extendsRamiMeld } from '../draft/edits'
import type { RamiDraftReading } from '../draft/reading'
import type { RamiMatch } from '../match'
import type { RamiMeld } from '../matchSchema'
import { ramiMeldTargetKind } from '../tableMelds'
import { type RamiCardView, ramiCardView, ramiMeldLabel } from './cardView'
import type { RamiSeatView } from './seatView'
import { ramiTableCopy } from './texts'

/** What a tap on a meld does with the selected cards. */
export type RamiMeldTarget = 'extend' | 'joker'

export type RamiMeldView = {
  id: string
  cards: RamiCardView[]
  label: string
  /** Laid or changed in the viewer's turn, and not yet for good. */
  drafted: boolean
  target: RamiMeldTarget | null
}

/** The melds of one player. */
export type RamiMeldGroupView = {
  seat: RamiSeatView
  title: string
  melds: RamiMeldView[]
}

type Laid = {
  match: RamiMatch
  reading: RamiDraftReading
  seats: readonly RamiSeatView[]
  /** The selected cards may join melds. */
  targetable: boolean
}

/** The viewer's own melds first. */
export function buildMeldGroups({ match, reading, seats, targetable }: Laid): RamiMeldGroupView[] {
  const viewerFirst = seats.toSorted(
    (a, b) => Number(b.isLocal) - Number(a.isLocal) || a.seatIndex - b.seatIndex,
  )
  return viewerFirst.flatMap(seat => {
    const melds = reading.melds
      .filter(({ ownerSeat }) => ownerSeat === seat.seatIndex)
      .map(meld => ({
        id: meld.id,
        cards: meld.cards.map(card => ramiCardView(card, meld.jokerAssignments[card.id])),
        label: ramiMeldLabel(meld),
        drafted: reading.draftMeldIds.has(meld.id),
        target: targetable ? meldTarget(meld, match, reading) : null,
      }))
    return melds.length > 0 ? { seat, title: seat.isLocal ? ramiTableCopy.yourMelds : seat.name, melds } : []
  })
}

/** A Joker that was laid in this very turn is not traded: it can still be taken back. */
function meldTarget(
  meld: RamiMeld,
  match: RamiMatch,
  { selectedCards }: RamiDraftReading,
): RamiMeldTarget | null {
  const kind = ramiMeldTargetKind(meld, selectedCards)
  if (kind !== 'joker') return kind
  const before = match.melds.find(({ id }) => id === meld.id)
  if (before) return before.cards.some(({ id }) => id in meld.jokerAssignments) ? 'joker' : null
  return extendsRamiMeld(meld, selectedCards) ? 'extend' : null
}
