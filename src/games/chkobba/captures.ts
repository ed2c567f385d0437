import type { ChkobbaCard } from './cards'

export type CaptureAnalysis = {
  /** A table card has the played card's rank: one such card must be taken, and sums don't count. */
  matchingRankPriority: boolean
  hasCapture: boolean
  /** In table order. */
  selectedCards: ChkobbaCard[]
  selectedTotal: number
  /** The table cards that may join the selection next. */
  selectableIds: Set<string>
  /** The selection is a capture, or can become one. */
  validPartial: boolean
  complete: boolean
}

/** Judges a choice of table cards while it is still being made, and when it is played. */
export function analyzeCapture(
  played: ChkobbaCard,
  tableCards: readonly ChkobbaCard[],
  selectedIds: readonly string[],
): CaptureAnalysis {
  const selectedCards = tableCards.filter(card => selectedIds.includes(card.id))
  const selectedTotal = selectedCards.reduce((total, card) => total + card.value, 0)
  const matching = tableCards.filter(card => card.rank === played.rank)

  if (matching.length > 0) {
    const complete = selectedCards.length === 1 && selectedCards[0].rank === played.rank
    return {
      matchingRankPriority: true,
      hasCapture: true,
      selectedCards,
      selectedTotal,
      selectableIds: idsOf(selectedCards.length === 0 ? matching : []),
      validPartial: selectedCards.length === 0 || complete,
      complete,
    }
  }

  const missing = played.value - selectedTotal
  const others = tableCards.filter(card => !selectedIds.includes(card.id))
  const allOnTable = selectedIds.every(id => selectedCards.some(card => card.id === id))
  const validPartial = allOnTable && canAddUpTo(missing, others)
  const selectable = others.filter(card =>
    canAddUpTo(
      missing - card.value,
      others.filter(other => other !== card),
    ),
  )
  return {
    matchingRankPriority: false,
    hasCapture: canAddUpTo(played.value, tableCards),
    selectedCards,
    selectedTotal,
    selectableIds: idsOf(validPartial && missing > 0 ? selectable : []),
    validPartial,
    complete: selectedCards.length > 0 && missing === 0,
  }
}

const idsOf = (cards: readonly ChkobbaCard[]) => new Set(cards.map(card => card.id))

/** Whether some of the cards make exactly this total. */
function canAddUpTo(total: number, cards: readonly ChkobbaCard[]): boolean {
  if (total < 0) return false
  // Bit n stands for the sum n. Sums past the last bit fall off, and no card is worth that much.
  let sums = 1
  for (const card of cards) sums |= sums << card.value
  return ((sums >> total) & 1) === 1
}

type SelectionFault = 'capture_required' | 'matching_rank_priority' | 'invalid_capture'

/** Checks a finished choice; no cards chosen means that the played card is dropped. */
export function validateCaptureSelection(
  played: ChkobbaCard,
  tableCards: readonly ChkobbaCard[],
  selectedIds: readonly string[],
): { ok: true } | { ok: false; code: SelectionFault } {
  const { complete, hasCapture, matchingRankPriority, validPartial } = analyzeCapture(
    played,
    tableCards,
    selectedIds,
  )
  if (selectedIds.length === 0) return hasCapture ? { ok: false, code: 'capture_required' } : { ok: true }
  if (matchingRankPriority && !complete) return { ok: false, code: 'matching_rank_priority' }
  return complete && validPartial ? { ok: true } : { ok: false, code: 'invalid_capture' }
}
