/*
 * Picks the one sentence that tells the viewer what to do next. A turn that is only an opening
 * discard is handled first; after that the number of selected cards decides which helper answers,
 * and in each helper the first check that applies wins. Refusals pass through `ramiRefusal`, so
 * they come out in the players' wording.
 */
import { ramiLastCardMessage, ramiCloseAllowed, ramiDraftClosingShape } from '../draft/endings'
import type { RamiArrangedTurn } from './arrangedTurn'
import { ramiRefusal } from './refusals'
import { ramiTableCopy } from './texts'

export const DRAW_INSTRUCTION = 'Tap the stock or the discard pile to draw a card.'

/** What the viewer may do next with the cards that they have selected. */
export function arrangeInstruction(turn: RamiArrangedTurn): string {
  const selected = turn.reading.selectedCards.length
  if (turn.reading.openingDiscardOnly) return toStartTheRound(turn, selected)
  if (selected === 0) return withNothingSelected(turn)
  if (selected === 1) return withOneCard(turn)
  if (selected === 2) {
    return turn.meldGlows
      ? 'Tap a glowing meld to add them, or pick one more card.'
      : 'Pick one more card to make a meld.'
  }
  return withSeveralCards(turn)
}

function toStartTheRound({ discardRefusal }: RamiArrangedTurn, selected: number) {
  if (selected === 0) return 'You hold 15 cards. Pick one to discard, or drag it to the table.'
  return discardRefusal ? ramiRefusal(discardRefusal) : 'Discard it to start the round.'
}

function withNothingSelected({ closingHint, context, draft, reading }: RamiArrangedTurn) {
  const { preview, remaining } = reading
  // With one card or none left the talk is of closing, so the hint and the preview below are not
  // reached.
  if (remaining.length <= 1) {
    if (!ramiCloseAllowed(context, draft, reading)) return ramiRefusal(ramiLastCardMessage)
    return remaining.length === 0
      ? 'Every card is down. Close the hand.'
      : 'One card left: close with it as your discard.'
  }
  if (closingHint) return closingHint
  // A preview can be ok and still carry a message, which then goes before the general advice.
  if (preview?.ok && preview.validationMessage) return ramiRefusal(preview.validationMessage)
  return draft.steps.length > 0
    ? 'Lay down more, or drag one card to the table to discard it.'
    : 'Pick cards to lay down, or drag one to the table to discard it.'
}

function withOneCard({ closingHint, discardRefusal, meldGlows, reading }: RamiArrangedTurn) {
  const [card] = reading.selectedCards
  const shape = ramiDraftClosingShape(reading)
  // The hint speaks of closing with one particular discard, so it is repeated only while that very
  // card is selected.
  if (closingHint && shape?.kind === 'discard' && shape.discardCardId === card.id) return closingHint
  if (discardRefusal) {
    const refusal = ramiRefusal(discardRefusal)
    // The refusal for a card that must be placed already tells the player to tap the meld.
    return meldGlows && !reading.placeableCardIds.has(card.id)
      ? `Tap a glowing meld to add it. ${refusal}`
      : refusal
  }
  return meldGlows
    ? 'Tap a glowing meld to add it, or discard it.'
    : 'Discard it, or pick more cards for a meld.'
}

function withSeveralCards({ meld, meldGlows }: RamiArrangedTurn) {
  if (meld?.ok)
    return `${ramiTableCopy[meld.kind === 'set' ? 'validSet' : 'validRun']} · ${meld.openingValue} points`
  // Not ok yet, but laying down leads on to a choice: with 5h 6h and a Joker, the Joker can be 4h
  // or 7h.
  if (meld?.assignmentChoices) return 'Lay it down, then choose where the Joker goes.'
  return meldGlows ? 'Tap a glowing meld to add them.' : ramiRefusal(meld?.message ?? '')
}
