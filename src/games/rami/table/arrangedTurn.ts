import type { RamiDraft, RamiDraftContext } from '../draft/draft'
import { ramiDiscardRefusal } from '../draft/endings'
import type { RamiDraftReading } from '../draft/reading'
import { analyzeRamiMeld } from '../melds'
import type { RamiMeldGroupView } from './meldView'
import type { RamiSeatView } from './seatView'
import { ramiClosingHint } from './tafdhilView'

/** The viewer's turn while they lay out cards, and what can be said of the selected ones. */
export function judgeSelection(
  context: RamiDraftContext,
  draft: RamiDraft,
  reading: RamiDraftReading,
  seats: readonly RamiSeatView[],
  meldGroups: readonly RamiMeldGroupView[],
) {
  const { selectedCards } = reading
  return {
    context,
    draft,
    reading,
    /** Why the one selected card can't be thrown. */
    discardRefusal: selectedCards.length === 1 ? ramiDiscardRefusal(context, draft, reading) : null,
    closingHint: ramiClosingHint(context, draft, reading, seats),
    /** What the selected cards are together. */
    meld: selectedCards.length >= 3 ? analyzeRamiMeld(selectedCards) : null,
    /** A meld on the table takes the selected cards. */
    meldGlows: meldGroups.some(({ melds }) => melds.some(({ target }) => target !== null)),
  }
}

export type RamiArrangedTurn = ReturnType<typeof judgeSelection>
