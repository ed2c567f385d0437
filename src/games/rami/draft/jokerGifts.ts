/*
 * Settles what becomes of the Jokers a closer still holds. ramiCloseIntent either hands back a
 * finish request at once or a question for the player, and answerRamiTafdhil later turns the
 * answered counts into the request. The question carries the basis of its draft, and an answer
 * given on another basis yields null.
 */
import type { RamiCard } from '../cards'
import type { RamiJokerGifts } from '../matchSchema'
import { chooseRamiTafdhilGifts, jokerGiftsFromCounts, ramiTafdhilOpponents } from '../tafdhil'
import type { RamiDraft, RamiDraftContext } from './draft'
import { planRamiFinish, ramiCloseAllowed, ramiDraftClosingShape, type RamiPlanRequest } from './endings'
import { type RamiDraftReading, readRamiDraft } from './reading'

/** Who receives the Jokers that the closer keeps? */
export type RamiTafdhilQuestion = {
  /** Of the draft that was to close. */
  basis: string
  /** What would serve the closer best. */
  gifts: RamiJokerGifts
  jokers: RamiCard[]
}

/** Closing goes out at once, or first asks the player. */
export type RamiCloseIntent = { request: RamiPlanRequest | null } | { question: RamiTafdhilQuestion }

/**
 * A missing shape and any kind other than 'discard' both count as no kept Jokers.
 */
export function keptRamiJokers(reading: RamiDraftReading): RamiCard[] {
  const shape = ramiDraftClosingShape(reading)
  return shape?.kind === 'discard' ? shape.leftoverJokers : []
}

export function ramiCloseIntent(context: RamiDraftContext, draft: RamiDraft): RamiCloseIntent {
  const { match, seatIndex } = context
  const reading = readRamiDraft(context, draft)
  const jokers = keptRamiJokers(reading)
  // A close that is not allowed also takes this path, so the player is not asked about gifts for
  // it.
  if (
    !match?.rules.tafdhil ||
    seatIndex === null ||
    jokers.length === 0 ||
    !ramiCloseAllowed(context, draft, reading)
  ) {
    return { request: planRamiFinish(context, draft) }
  }
  const { gifts } = chooseRamiTafdhilGifts({ jokers, match, seatIndex })
  // With one opponent there is no recipient to choose, so the computed gifts go straight into the
  // plan.
  return ramiTafdhilOpponents(match, seatIndex).length === 1
    ? { request: planRamiFinish(context, draft, gifts) }
    : { question: { basis: draft.basis, gifts, jokers } }
}

/** Closes with so many Jokers for each opponent. */
export function answerRamiTafdhil(
  context: RamiDraftContext,
  draft: RamiDraft,
  { basis, jokers }: RamiTafdhilQuestion,
  counts: Readonly<Record<string, number>>,
): RamiPlanRequest | null {
  const { match, seatIndex } = context
  if (!match || seatIndex === null || basis !== draft.basis) return null
  const opponents = ramiTafdhilOpponents(match, seatIndex)
  return planRamiFinish(context, draft, jokerGiftsFromCounts({ counts, jokers, opponents }))
}
