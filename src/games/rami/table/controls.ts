/*
 * Derives the row of turn buttons from the draft and the selection, with no state of its own. The
 * special cases are tested first and return at once, so their order decides which buttons appear.
 */
import { ramiDraftClosingShape } from '../draft/endings'
import type { RamiArrangedTurn } from './arrangedTurn'
import { ramiTableCopy } from './texts'

export type RamiControlKey = 'layDown' | 'discard' | 'finish' | 'undo' | 'clear'

export type RamiControlView = { key: RamiControlKey; label: string; enabled: boolean }

/** The buttons with which the viewer goes on with the turn. */
export function buildControls({ discardRefusal, draft, meld, reading }: RamiArrangedTurn): RamiControlView[] {
  const { openingDiscardOnly, remaining, selectedCards } = reading
  const canDiscard = selectedCards.length === 1 && discardRefusal === null
  const discard: RamiControlView = { key: 'discard', label: ramiTableCopy.discard, enabled: canDiscard }
  if (openingDiscardOnly) return [discard]

  const controls: RamiControlView[] = []
  if (draft.steps.length > 0) controls.push({ key: 'undo', label: ramiTableCopy.undo, enabled: true })
  if (selectedCards.length > 1) controls.push({ key: 'clear', label: ramiTableCopy.clear, enabled: true })

  const shape = ramiDraftClosingShape(reading)
  const finish: RamiControlView = {
    key: 'finish',
    label: shape?.kind === 'melded' ? ramiTableCopy.closeWithoutDiscard : ramiTableCopy.closeWithDiscard,
    enabled: true,
  }
  // Must come before the test of `shape`, which would put a discard button beside finish. With one
  // card or none remaining, finish stands alone.
  if (remaining.length <= 1) return [...controls, finish]
  if (shape) return [...controls, discard, finish]
  // `meld` is null below three selected cards, so two never enable the button. A selection that
  // isn't `ok` still does if it brings `assignmentChoices`.
  const makesMeld = meld !== null && (meld.ok || meld.assignmentChoices !== undefined)
  return [...controls, { key: 'layDown', label: ramiTableCopy.newMeld, enabled: makesMeld }, discard]
}
