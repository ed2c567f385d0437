import type { Refusal } from '../../stepResult'
import { isNaturalCard, type RamiCard } from '../cards'
import { isRamiOpeningDiscardTurn, isRamiTurn } from '../match'
import type { RamiMeld } from '../matchSchema'
import { extendsTableMeld, findRamiPlaceableCardIds } from '../tableMelds'
import { evaluateRamiTurnPlan, type RamiTurnEvaluation } from '../turnPlan'
import { type RamiDraft, type RamiDraftContext, ramiDraftPlan, ramiHandFor } from './draft'

/** Hand and table as the draft would leave them. */
export type RamiDraftReading = {
  /** It is the viewer's turn to lay out cards. */
  arranging: boolean
  /** The opener begins the round by throwing a card, and may do nothing else. */
  openingDiscardOnly: boolean
  /** The viewer's cards, with the Jokers that the draft trades for. */
  hand: RamiCard[]
  preview: RamiTurnEvaluation | Refusal | null
  remaining: RamiCard[]
  melds: RamiMeld[]
  /** The melds that the draft lays or changes. */
  draftMeldIds: Set<string>
  /** Only who has laid melds of their own may change others. */
  canTouchTable: boolean
  selectedCards: RamiCard[]
  /** Cards that may not be thrown, since a meld takes them. */
  placeableCardIds: Set<string>
}

export function readRamiDraft(context: RamiDraftContext, draft: RamiDraft): RamiDraftReading {
  const { match, seatIndex } = context
  const arranging = match !== null && seatIndex !== null && isRamiTurn(match, seatIndex, 'arrange')
  const openingDiscardOnly = arranging && isRamiOpeningDiscardTurn(match)
  const tradedJokers = draft.replacements.flatMap(
    ({ jokerCardId, meldId }) =>
      match?.melds.find(({ id }) => id === meldId)?.cards.find(({ id }) => id === jokerCardId) ?? [],
  )
  const hand = [...ramiHandFor(context), ...tradedJokers]

  const preview = arranging
    ? evaluateRamiTurnPlan({ match, seatIndex, plan: ramiDraftPlan(draft), phase: 'preview' })
    : null
  const laid = preview?.ok ? preview : { hand, melds: match?.melds ?? [] }
  const picked = match?.turnDraw?.source === 'discard' ? match.turnDraw.cardId : null
  // The card just picked up from the pile can't be thrown. Where it fits a meld it glows all the same.
  const mayBeThrown = (card: RamiCard) =>
    isNaturalCard(card) && (card.id !== picked || laid.melds.some(meld => extendsTableMeld(meld, card)))
  const canTouchTable =
    draft.newMelds.length > 0 || (seatIndex !== null && Boolean(match?.openedSeats.includes(seatIndex)))

  return {
    arranging,
    openingDiscardOnly,
    hand,
    preview,
    remaining: laid.hand,
    melds: laid.melds,
    draftMeldIds: new Set([
      ...[...draft.extensions, ...draft.replacements].map(({ meldId }) => meldId),
      ...laid.melds.map(({ id }) => id).filter(id => !match?.melds.some(meld => meld.id === id)),
    ]),
    canTouchTable,
    selectedCards: draft.selectedCardIds.flatMap(id => laid.hand.find(card => card.id === id) ?? []),
    placeableCardIds:
      arranging && !openingDiscardOnly
        ? findRamiPlaceableCardIds({
            discardableCardIds: new Set(laid.hand.filter(mayBeThrown).map(({ id }) => id)),
            hand: laid.hand,
            hasOpened: canTouchTable,
            melds: laid.melds,
          })
        : new Set(),
  }
}
