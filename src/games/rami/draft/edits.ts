/*
 * Turns each gesture of the viewer into a new draft, or hands the draft back with a refusal or a
 * notice. A gesture that needs the table first reads the draft against the match, so it sees the
 * cards and melds as the earlier steps left them. Laying, extending and trading then go through
 * accept, which tries the whole turn again before the step counts. When a Joker has more than one
 * possible place, the draft stores the waiting cards, and chooseRamiJoker later repeats the same
 * call with the answer. Drafts are copied and never altered in place.
 */
import type { RamiCard } from '../cards'
import type { RamiJokerAssignments, RamiMeld } from '../matchSchema'
import { analyzeRamiMeld, type RamiJokerChoice } from '../melds'
import { ramiMeldTargetKind } from '../tableMelds'
import type { RamiDraft, RamiDraftContext, RamiDraftStep } from './draft'
import { type RamiDraftReading, readRamiDraft } from './reading'

/** What became of a gesture. The same draft comes back when it changed nothing. */
export type RamiDraftOutcome = {
  draft: RamiDraft
  /**
   * A hint about how to make the gesture, given when no cards are selected; no rule was broken.
   */
  notice?: string
  /** In the engine's words. */
  refusal?: string
}

/**
 * These three are exported because endings.ts refuses in the same words when a card is dropped or
 * a round is closed.
 */
export const OPENING_DISCARD = 'Discard one card to start the round.'
export const OPEN_FIRST = 'Open with your own melds before changing the table.'
export const DOES_NOT_EXTEND = 'Those cards do not extend the selected meld.'
const CHOOSE_MELD = 'Choose an existing meld to extend.'
const SELECT_FIRST = 'Select cards in your hand first, then tap the meld to add them.'

/** A tap on a card picks it or puts it back. */
export function toggleRamiDraftCard(
  context: RamiDraftContext,
  draft: RamiDraft,
  cardId: string,
): RamiDraftOutcome {
  const reading = readRamiDraft(context, draft)
  // Out of turn, or for a card that an earlier step has already used, the tap does nothing and
  // gives no message.
  if (!canPick(reading, cardId)) return { draft }
  const selected = draft.selectedCardIds
  if (selected.includes(cardId)) {
    return { draft: { ...draft, selectedCardIds: selected.filter(id => id !== cardId) } }
  }
  // The opening turn allows one card, so tapping A and then B leaves [B]; in other turns it leaves
  // [A, B]. A waiting Joker choice is untouched because it holds its own card ids.
  return {
    draft: { ...draft, selectedCardIds: reading.openingDiscardOnly ? [cardId] : [...selected, cardId] },
  }
}

/** A card that is lifted to be dragged is the only one meant. */
export function selectOnlyRamiCard(
  context: RamiDraftContext,
  draft: RamiDraft,
  cardId: string,
): RamiDraftOutcome {
  // Checked first so that lifting a card that is already the sole selection returns the same
  // object.
  const alone = draft.selectedCardIds.length === 1 && draft.selectedCardIds[0] === cardId
  if (alone || !canPick(readRamiDraft(context, draft), cardId)) return { draft }
  return { draft: { ...draft, selectedCardIds: [cardId] } }
}

const canPick = ({ arranging, remaining }: RamiDraftReading, cardId: string) =>
  arranging && remaining.some(({ id }) => id === cardId)

/**
 * When there is nothing to clear, the same object returns, so callers can tell that nothing
 * changed.
 */
export const clearRamiSelection = (draft: RamiDraft): RamiDraftOutcome => ({
  draft: draft.selectedCardIds.length > 0 ? { ...draft, selectedCardIds: [] } : draft,
})

export const cancelRamiJokerChoice = (draft: RamiDraft): RamiDraftOutcome => ({
  draft: draft.jokerChoice ? { ...draft, jokerChoice: null } : draft,
})

/** Makes a meld of the cards. Whether the first ones are worth enough is asked when the turn ends. */
export function layDownRamiMeld(
  context: RamiDraftContext,
  draft: RamiDraft,
  cardIds: string[] = draft.selectedCardIds,
  jokerAssignments: RamiJokerAssignments = {},
): RamiDraftOutcome {
  const reading = readRamiDraft(context, draft)
  if (!reading.arranging) return { draft }
  if (reading.openingDiscardOnly) return { draft, refusal: OPENING_DISCARD }
  // Cards are looked up among those that remain, so one used by an earlier step can't be laid
  // twice.
  const cards = takeFrom(reading.remaining, cardIds)
  if (!cards) return { draft, refusal: 'A selected meld card is unavailable.' }

  const analysis = analyzeRamiMeld(cards, jokerAssignments)
  if (analysis.ok) {
    // The assignments of the analysis are stored, not those passed in, so the plan also holds the
    // places that it worked out itself.
    const { jokerAssignments } = analysis
    const newMelds = [...draft.newMelds, { cardIds, jokerAssignments }]
    return accept(context, draft, 'newMelds', { newMelds })
  }
  // Choices mean that the cards could make a meld but a Joker's place is open. No step is added
  // yet, and the null meldId tells chooseRamiJoker to lay a new meld.
  const { assignmentChoices: choices, message } = analysis
  return choices
    ? { draft: { ...draft, jokerChoice: { cardIds, choices, meldId: null } } }
    : { draft, refusal: message }
}

/** Adds cards to a meld, whoever laid it. */
export function extendRamiMeld(
  context: RamiDraftContext,
  draft: RamiDraft,
  meldId: string,
  cardIds: string[] = draft.selectedCardIds,
  jokerAssignments: RamiJokerAssignments = {},
): RamiDraftOutcome {
  const reading = readRamiDraft(context, draft)
  if (!reading.arranging) return { draft }
  const barred = barredFromTable(reading)
  if (barred) return { draft, refusal: barred }
  // These melds include the ones laid earlier in this draft, so they can be extended before the
  // turn is sent.
  const meld = reading.melds.find(({ id }) => id === meldId)
  if (!meld) return { draft, refusal: CHOOSE_MELD }
  if (cardIds.length === 0) return { draft, notice: SELECT_FIRST }
  const cards = takeFrom(reading.remaining, cardIds)
  if (!cards) return { draft, refusal: 'An extension card is unavailable.' }

  // Jokers already in the meld keep their places, and the given assignments are added after them,
  // so they win for a Joker named in both.
  const analysis = analyzeRamiMeld([...meld.cards, ...cards], {
    ...meld.jokerAssignments,
    ...jokerAssignments,
  })
  // The kind must stay the same: a set can't become a run, or the reverse, by adding cards. Such a
  // result ends in the refusal below.
  if (analysis.ok && analysis.kind === meld.kind) {
    const { jokerAssignments } = analysis
    const extensions = [...draft.extensions, { cardIds, jokerAssignments, meldId }]
    return accept(context, draft, 'extensions', { extensions })
  }
  return !analysis.ok && analysis.assignmentChoices
    ? { draft: { ...draft, jokerChoice: { cardIds, choices: analysis.assignmentChoices, meldId } } }
    : { draft, refusal: DOES_NOT_EXTEND }
}

/** Puts a natural card in the place of the Joker that stands for it, and takes the Joker. */
export function tradeRamiJoker(
  context: RamiDraftContext,
  draft: RamiDraft,
  meldId: string,
  naturalCardId: string,
): RamiDraftOutcome {
  const reading = readRamiDraft(context, draft)
  if (!reading.arranging) return { draft }
  const barred = barredFromTable(reading)
  if (barred) return { draft, refusal: barred }

  const natural = reading.remaining.find(({ id }) => id === naturalCardId)
  // Looked up in the match and not in the reading, so a Joker in a meld laid during this draft
  // can't be traded.
  const meld = context.match?.melds.find(({ id }) => id === meldId)
  const joker = meld && natural && jokerStandingFor(meld, natural, draft)
  if (!joker) return { draft, refusal: 'Select a natural card that can replace a table Joker.' }
  const replacements = [...draft.replacements, { jokerCardId: joker.id, meldId, naturalCardId }]
  return accept(context, draft, 'replacements', { replacements })
}

/**
 * In a set the rank alone decides; in a run the suit must match too, so a Joker standing for 9c
 * after 7c 8c yields to 9c but not to 9d. The meld comes from the match, which still shows Jokers
 * that this draft has traded, so those are skipped by their ids.
 */
const jokerStandingFor = (meld: RamiMeld, natural: RamiCard, { replacements }: RamiDraft) =>
  meld.cards.find(({ id }) => {
    const value = meld.jokerAssignments[id]
    return (
      value?.rank === natural.rank &&
      (meld.kind === 'set' || value.suit === natural.suit) &&
      !replacements.some(({ jokerCardId }) => jokerCardId === id)
    )
  })

/** A tap on a meld does with the selected cards what they can do there. */
export function tapRamiMeld(context: RamiDraftContext, draft: RamiDraft, meldId: string): RamiDraftOutcome {
  const reading = readRamiDraft(context, draft)
  const { arranging, canTouchTable, openingDiscardOnly, selectedCards } = reading
  if (!arranging) return { draft }
  if (openingDiscardOnly) return { draft, refusal: OPENING_DISCARD }
  // Asked before the meld is looked up, so an empty selection gets the hint whatever was tapped.
  if (selectedCards.length === 0) return { draft, notice: SELECT_FIRST }
  const meld = reading.melds.find(({ id }) => id === meldId)
  if (!meld) return { draft, refusal: CHOOSE_MELD }

  const onTable = context.match?.melds.some(({ id }) => id === meldId)
  // A seat that may not touch the table yet goes on to extendRamiMeld, which gives the refusal. A
  // meld laid in this draft goes there as well, since trading only knows the melds of the match.
  return onTable && canTouchTable && ramiMeldTargetKind(meld, selectedCards) === 'joker'
    ? tradeRamiJoker(context, draft, meldId, selectedCards[0].id)
    : extendRamiMeld(context, draft, meldId)
}

/** Does what waited for the Joker's place. */
export function chooseRamiJoker(
  context: RamiDraftContext,
  draft: RamiDraft,
  { assignment, jokerCardId }: RamiJokerChoice,
): RamiDraftOutcome {
  if (!draft.jokerChoice) return { draft }
  const { cardIds, meldId } = draft.jokerChoice
  // The question is cleared before the call is repeated, so it doesn't linger if the answer leads
  // to a refusal.
  const decided = { ...draft, jokerChoice: null }
  const assignments = { [jokerCardId]: assignment }
  return meldId === null
    ? layDownRamiMeld(context, decided, cardIds, assignments)
    : extendRamiMeld(context, decided, meldId, cardIds, assignments)
}

/**
 * Each accepted step adds one entry to one list, so the last name in steps tells which list to
 * shorten. After newMelds, extensions, newMelds, the first undo removes the second meld. Going
 * strictly backwards also removes an extension before the meld it was added to. The selection is
 * cleared because it may hold a Joker that goes back to the table.
 */
export function undoRamiDraft(draft: RamiDraft): RamiDraftOutcome {
  const last = draft.steps.at(-1)
  if (!last) return { draft }
  return {
    draft: {
      ...draft,
      [last]: draft[last].slice(0, -1),
      steps: draft.steps.slice(0, -1),
      selectedCardIds: [],
      jokerChoice: null,
    },
  }
}

/** Whether the cards would make the meld longer as it stands. */
export function extendsRamiMeld(meld: RamiMeld, cards: readonly RamiCard[]): boolean {
  // Only the meld's own assignments are given. A new Joker with several possible places therefore
  // counts as false here, where extendRamiMeld would ask for its place.
  const analysis = analyzeRamiMeld([...meld.cards, ...cards], meld.jokerAssignments)
  return analysis.ok && analysis.kind === meld.kind
}

function barredFromTable({ canTouchTable, openingDiscardOnly }: RamiDraftReading): string | null {
  // The opening rule comes first, since a player who may only discard would be misled by being
  // told to open.
  if (openingDiscardOnly) return OPENING_DISCARD
  return canTouchTable ? null : OPEN_FIRST
}

/** The named cards in that order; null when one is not there. */
function takeFrom(hand: readonly RamiCard[], cardIds: readonly string[]): RamiCard[] | null {
  // A missing id adds nothing to the list, so the lengths differ. An empty request gives an empty
  // list and not null, which is why extendRamiMeld checks for it beforehand.
  const cards = cardIds.flatMap(id => hand.find(card => card.id === id) ?? [])
  return cards.length === cardIds.length ? cards : null
}

/** A step stands only when the whole turn up to here is still one that the rules allow. */
function accept(
  context: RamiDraftContext,
  before: RamiDraft,
  step: RamiDraftStep,
  change: Partial<RamiDraft>,
): RamiDraftOutcome {
  // Built in full before it is judged, since the reading works on a draft that already contains
  // the step.
  const draft = {
    ...before,
    ...change,
    steps: [...before.steps, step],
    selectedCardIds: [],
    jokerChoice: null,
  }
  const { preview } = readRamiDraft(context, draft)
  // Only a preview that fails blocks the step; having no preview does not. On refusal the
  // selection survives, so the player can try the same cards elsewhere.
  return preview && !preview.ok
    ? { draft: { ...before, jokerChoice: null }, refusal: preview.message }
    : { draft }
}
