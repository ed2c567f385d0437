/*
 * Holds the chosen hand card and table cards, and checks them with `analyzeCapture` on each render
 * and each tap. Both kinds of tap end in `choose`, which stores the new choice and calls `onPlay`
 * once it makes a full move. The caller must change `resetKey` to drop a choice that was sent.
 */
import { useState } from 'react'
import { analyzeCapture } from '../captures'
import type { ChkobbaMatch } from '../match'
import type { ChkobbaPlay } from '../moves'

type Options = {
  canPlay: boolean
  match: ChkobbaMatch | null
  seatIndex: number | null
  onPlay: (play: ChkobbaPlay) => void
  /** The selection is cleared when this changes. */
  resetKey: number
}

const nothing = { cardId: null as string | null, tableIds: [] as readonly string[] }

/** Turns taps on cards into a move, and sends it as soon as it is whole. */
export function useChkobbaSelection({ canPlay, match, seatIndex, onPlay, resetKey }: Options) {
  const [held, setHeld] = useState({ ...nothing, position: resetKey })
  // A choice made under an older `resetKey` is ignored in the very render where the key changes,
  // so no effect has to clear it.
  const { cardId, tableIds } = held.position === resetKey ? held : nothing

  const hand = match && seatIndex !== null ? (match.hands[seatIndex] ?? []) : []
  const tableCards = match?.tableCards ?? []
  const analyze = (id: string | null, taken: readonly string[]) => {
    const card = hand.find(one => one.id === id)
    return card ? analyzeCapture(card, tableCards, taken) : null
  }
  const analysis = analyze(cardId, tableIds)

  function choose(id: string | null, taken: readonly string[]) {
    setHeld({ cardId: id, tableIds: taken, position: resetKey })
    // The new choice is analysed directly, because `analysis` still describes the one before this
    // tap.
    const choice = analyze(id, taken)
    if (id === null || !choice) return
    const captures = choice.complete && choice.validPartial
    // A card that can capture nothing is dropped on the first tap; otherwise the move waits until
    // the taken cards complete a capture.
    if (captures || !choice.hasCapture) onPlay({ cardId: id, captureIds: [...taken] })
  }

  return {
    analysis,
    selectedCardId: cardId,
    selectedTableIds: tableIds,

    selectHandCard(id: string) {
      if (!canPlay || !hand.some(card => card.id === id)) return
      // A second tap on the same card puts it back, and another card starts without table cards.
      choose(id === cardId ? null : id, [])
    },

    toggleTableCard(id: string) {
      if (!canPlay || !analysis) return
      if (tableIds.includes(id))
        choose(
          cardId,
          tableIds.filter(taken => taken !== id),
        )
      else if (analysis.selectableIds.has(id)) choose(cardId, [...tableIds, id])
    },

    clear: () => choose(null, []),
  }
}
