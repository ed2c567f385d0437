import { type Refusal, refused } from '../../stepResult'
import { isNaturalCard } from '../cards'
import { type RamiClosingShape, ramiClosingShape } from '../closing'
import { ramiPlanUsesPickedDiscard } from '../commit'
import type { RamiJokerGifts, RamiTurnPlan } from '../matchSchema'
import { ramiMeldTargetKind } from '../tableMelds'
import { evaluateRamiTurnPlan } from '../turnPlan'
import { type RamiDraft, type RamiDraftContext, ramiDraftPlan } from './draft'
import { DOES_NOT_EXTEND, OPEN_FIRST, OPENING_DISCARD, type RamiDraftOutcome, tapRamiMeld } from './edits'
import { type RamiDraftReading, readRamiDraft } from './reading'

/** A turn ready to be sent, or why it is not. */
export type RamiPlanRequest = { ok: true; plan: RamiTurnPlan } | Refusal

const CHOOSE_ONE = 'Choose one card to discard.'
/** All cards but one are laid, and that one can't close the round. */
export const ramiLastCardMessage = 'You cannot close yet. Undo a card you laid to keep one to throw.'

/** Why the selected card can't end the turn; null when it can. */
export function ramiDiscardRefusal(
  context: RamiDraftContext,
  draft: RamiDraft,
  reading: RamiDraftReading = readRamiDraft(context, draft),
): string | null {
  const { match, seatIndex } = context
  if (!match || seatIndex === null || !reading.arranging) return null
  const { placeableCardIds, remaining, selectedCards } = reading
  if (selectedCards.length !== 1) return CHOOSE_ONE
  const [card] = selectedCards
  if (placeableCardIds.has(card.id)) return 'That card still fits a meld on the table.'

  const plan = ramiDraftPlan(draft, { discardCardId: card.id })
  const evaluation = evaluateRamiTurnPlan({ match, plan, seatIndex })
  if (evaluation.ok) return null
  switch (evaluation.message) {
    case 'You cannot return the discard you just picked up.':
      // With nothing else to throw it goes back all the same, and a stock card comes in its place.
      return remaining.some(other => other !== card && isNaturalCard(other)) ? evaluation.message : null
    case 'Use your final card as the closing discard instead.':
      return ramiCloseAllowed(context, draft, reading) ? evaluation.message : ramiLastCardMessage
    default:
      return evaluation.message
  }
}

export function planRamiDiscard(context: RamiDraftContext, draft: RamiDraft): RamiPlanRequest | null {
  const reading = readRamiDraft(context, draft)
  if (!reading.arranging) return null
  const refusal = ramiDiscardRefusal(context, draft, reading)
  if (refusal) return refused(refusal)
  return { ok: true, plan: ramiDraftPlan(draft, { discardCardId: reading.selectedCards[0].id }) }
}

/** How the cards that are left could close the round; null while there are too many. */
export function ramiDraftClosingShape(reading: RamiDraftReading): RamiClosingShape | null {
  const { arranging, openingDiscardOnly, remaining, selectedCards } = reading
  if (!arranging || openingDiscardOnly) return null
  return ramiClosingShape(remaining, selectedCards.length === 1 ? selectedCards[0].id : undefined)
}

const closingPlan = (draft: RamiDraft, shape: RamiClosingShape, jokerGifts?: RamiJokerGifts) =>
  ramiDraftPlan(draft, {
    finish: true,
    ...(shape.kind === 'discard' && { discardCardId: shape.discardCardId }),
    ...(jokerGifts && Object.keys(jokerGifts).length > 0 && { jokerGifts }),
  })

/** Whether the rules let the viewer close now, whoever gets the Jokers that are kept. */
export function ramiCloseAllowed(
  { match, seatIndex }: RamiDraftContext,
  draft: RamiDraft,
  reading: RamiDraftReading,
): boolean {
  const shape = ramiDraftClosingShape(reading)
  if (!match || seatIndex === null || !shape) return false
  const plan = closingPlan(draft, shape)
  return ramiPlanUsesPickedDiscard(match, plan) && evaluateRamiTurnPlan({ match, plan, seatIndex }).ok
}

export function planRamiFinish(
  context: RamiDraftContext,
  draft: RamiDraft,
  jokerGifts?: RamiJokerGifts,
): RamiPlanRequest | null {
  const reading = readRamiDraft(context, draft)
  if (!reading.arranging) return null
  if (reading.openingDiscardOnly) return refused(OPENING_DISCARD)
  const shape = ramiDraftClosingShape(reading)
  return shape
    ? { ok: true, plan: closingPlan(draft, shape, jokerGifts) }
    : refused('Meld every card except your closing discard.')
}

/** A card let go over the table either changes the draft or ends the turn. */
export type RamiDropResult = { plan: RamiTurnPlan } | { outcome: RamiDraftOutcome }

/** A card let go over a meld joins it. Anywhere else on the felt it is thrown, and the last one closes. */
export function dropRamiCard(
  context: RamiDraftContext,
  draft: RamiDraft,
  cardId: string,
  meldId: string | null,
): RamiDropResult | null {
  const { arranging, canTouchTable, melds, openingDiscardOnly, remaining } = readRamiDraft(context, draft)
  const card = remaining.find(({ id }) => id === cardId)
  if (!arranging || !card) return null
  const dropped = { ...draft, jokerChoice: null, selectedCardIds: [cardId] }

  const meld = openingDiscardOnly ? undefined : melds.find(({ id }) => id === meldId)
  if (meld) {
    if (!canTouchTable) return { outcome: { draft: dropped, refusal: OPEN_FIRST } }
    return ramiMeldTargetKind(meld, [card])
      ? { outcome: tapRamiMeld(context, dropped, meld.id) }
      : { outcome: { draft: dropped, refusal: DOES_NOT_EXTEND } }
  }
  const closes = remaining.length === 1 && !openingDiscardOnly
  const request = closes ? planRamiFinish(context, dropped) : planRamiDiscard(context, dropped)
  if (!request) return null
  return request.ok ? { plan: request.plan } : { outcome: { draft: dropped, refusal: request.message } }
}
