/*
 * Keeps three pieces of state for the viewer's turn: the draft, an open question about kept
 * Jokers, and the shown hand order. Each render first checks them against the current match and
 * seat and replaces what has gone stale. The actions then work on the checked values: edits pass
 * through apply, and whatever ends the turn reaches onPlan or onRefusal. Finishing may stop at a
 * question, which confirmTafdhil answers or cancelTafdhil drops.
 */
import { useState } from 'react'
import {
  moveRamiHandCard,
  nextRamiHandOrder,
  type RamiHandOrder,
  type RamiSortMode,
  sortRamiHandOrder,
} from '../handOrder'
import type { RamiTurnPlan } from '../matchSchema'
import type { RamiJokerChoice } from '../melds'
import { emptyRamiDraft, ramiDraftBasis, type RamiDraftContext } from './draft'
import {
  cancelRamiJokerChoice,
  chooseRamiJoker,
  clearRamiSelection,
  layDownRamiMeld,
  type RamiDraftOutcome,
  selectOnlyRamiCard,
  tapRamiMeld,
  toggleRamiDraftCard,
  undoRamiDraft,
} from './edits'
import { dropRamiCard, planRamiDiscard, type RamiPlanRequest } from './endings'
import { answerRamiTafdhil, ramiCloseIntent, type RamiTafdhilQuestion } from './jokerGifts'
import { readRamiDraft } from './reading'

type Options = RamiDraftContext & {
  /** The draft changed, and nothing is to be said about it. */
  onAccepted: () => void
  onNotice: (text: string) => void
  /** In the engine's words. */
  onRefusal: (message: string) => void
  /** The turn is laid out and ended. */
  onPlan: (plan: RamiTurnPlan) => void
}

/** Holds the viewer's turn while it is being laid out, and the order in which they keep their cards. */
export function useRamiTurnDraft({ match, seatIndex, ...told }: Options) {
  const context = { match, seatIndex }
  const basis = ramiDraftBasis(context)

  // What was laid out on another hand or table is void before it can be seen.
  const [heldDraft, setDraft] = useState(() => emptyRamiDraft(basis))
  // The empty draft serves this very render, so nothing below reads cards laid out on another
  // basis.
  const draft = heldDraft.basis === basis ? heldDraft : emptyRamiDraft(basis)
  // Setting state while rendering makes React run the hook again at once. The condition is what
  // ends this: on the next pass the held draft has the current basis.
  if (draft !== heldDraft) setDraft(draft)
  const [heldQuestion, setQuestion] = useState<RamiTafdhilQuestion | null>(null)
  // An open question lapses with its basis, just as the draft does.
  const tafdhil = heldQuestion?.basis === basis ? heldQuestion : null
  if (tafdhil !== heldQuestion) setQuestion(tafdhil)

  const [heldOrder, setOrder] = useState<RamiHandOrder | null>(null)
  const order = nextRamiHandOrder(heldOrder, match, seatIndex)
  // nextRamiHandOrder returns the same object when no card came or went. Without that identity
  // this would set state on every render and never settle.
  if (order !== heldOrder) setOrder(order)

  // An outcome that holds the same draft object means nothing changed. One callback at most is
  // called: a refusal comes before a notice, and onAccepted is left for a changed draft with
  // neither.
  function apply(outcome: RamiDraftOutcome) {
    if (outcome.draft !== draft) setDraft(outcome.draft)
    if (outcome.refusal) told.onRefusal(outcome.refusal)
    else if (outcome.notice) told.onNotice(outcome.notice)
    else if (outcome.draft !== draft) told.onAccepted()
  }

  // A null request is dropped without a word to the player.
  function submit(request: RamiPlanRequest | null) {
    if (request?.ok) told.onPlan(request.plan)
    else if (request) told.onRefusal(request.message)
  }

  // Read through the draft, so Jokers it trades for can be moved and sorted too.
  const hand = () => readRamiDraft(context, draft).hand

  return {
    draft,
    tafdhil,
    sortMode: order?.sortMode ?? 'suit',
    handOrder: order?.ids ?? [],
    actions: {
      toggleCard: (cardId: string) => apply(toggleRamiDraftCard(context, draft, cardId)),
      liftCard: (cardId: string) => apply(selectOnlyRamiCard(context, draft, cardId)),
      clearSelection: () => apply(clearRamiSelection(draft)),
      layDown: () => apply(layDownRamiMeld(context, draft)),
      tapMeld: (meldId: string) => apply(tapRamiMeld(context, draft, meldId)),
      chooseJoker: (choice: RamiJokerChoice) => apply(chooseRamiJoker(context, draft, choice)),
      cancelJokerChoice: () => apply(cancelRamiJokerChoice(draft)),
      undo: () => apply(undoRamiDraft(draft)),
      discard: () => submit(planRamiDiscard(context, draft)),
      /** Over a meld, or over the bare felt. */
      dropCard: (cardId: string, meldId: string | null) => {
        const result = dropRamiCard(context, draft, cardId, meldId)
        if (!result) return
        // A drop can end the turn, in which case it carries a plan and skips apply.
        if ('plan' in result) told.onPlan(result.plan)
        else apply(result.outcome)
      },
      finish: () => {
        const intent = ramiCloseIntent(context, draft)
        if ('question' in intent) setQuestion(intent.question)
        else submit(intent.request)
      },
      confirmTafdhil: (counts: Readonly<Record<string, number>>) => {
        if (!tafdhil) return
        // The question closes even if the answer is then refused.
        setQuestion(null)
        submit(answerRamiTafdhil(context, draft, tafdhil, counts))
      },
      cancelTafdhil: () => setQuestion(null),
      moveCard: (cardId: string, targetId: string) => {
        // Unlike a press, a second move may come before the first is drawn.
        setOrder(held => held && moveRamiHandCard(held, hand(), cardId, targetId))
      },
      sortHand: (mode: RamiSortMode) => {
        // On the viewer's own turn the card just drawn goes last in either sort mode.
        const drawnId =
          match?.status === 'playing' && match.turnSeat === seatIndex ? match.turnDraw?.cardId : undefined
        if (order) setOrder(sortRamiHandOrder(order, hand(), mode, drawnId))
      },
    },
  }
}

export type RamiTurnDraftActions = ReturnType<typeof useRamiTurnDraft>['actions']
