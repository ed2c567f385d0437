import { refused, type Refusal } from '../stepResult'
import { isNaturalCard, type RamiCard } from './cards'
import type { RamiMatch } from './match'
import type { RamiTurnPlan } from './matchSchema'
import type { RamiClosing } from './scoring'
import { readRamiJokerGifts } from './tafdhil'

type ClosingHand = {
  /** With the runs that this plan lays. */
  cleanTierceSeats: readonly number[]
  /** A card was thrown. */
  discarded: boolean
  /** What the plan's melds and its discard leave. */
  hand: RamiCard[]
  match: RamiMatch
  openedNow: boolean
  plan: RamiTurnPlan
  seatIndex: number
}

/** A round closes with every card laid, or with all but the thrown one. Only Jokers may stay in the hand. */
export function readRamiClosing(closing: ClosingHand): ({ ok: true } & RamiClosing) | Refusal {
  const { cleanTierceSeats, discarded, hand, match, openedNow, plan, seatIndex } = closing
  if (hand.some(isNaturalCard)) {
    return refused(
      discarded
        ? 'Meld every card except your closing discard.'
        : 'Every card must be part of a valid meld to finish.',
    )
  }
  if (hand.length > 0 && !discarded) return refused('Throw one card to close with Jokers in hand.')
  if (!openedNow) return refused('Open your hand before finishing.')
  if (match.rules.tierce && !cleanTierceSeats.includes(seatIndex)) {
    return refused('You need one Tierce Sans Joker to finish.')
  }
  const gifts = readRamiJokerGifts({ keptJokers: hand, match, plan, seatIndex })
  return gifts.ok ? { ...gifts, leftoverJokers: hand } : gifts
}

export type RamiClosingShape =
  | { kind: 'melded' }
  | { kind: 'discard'; discardCardId: string; leftoverJokers: RamiCard[] }

/** How the cards that are not placed yet could close the round, if they can. */
export function ramiClosingShape(
  hand: readonly RamiCard[],
  preferredDiscardId?: string,
): RamiClosingShape | null {
  if (hand.length === 0) return { kind: 'melded' }
  const naturals = hand.filter(isNaturalCard)
  if (naturals.length > 1) return null
  const ids = hand.map(({ id }) => id).toSorted()
  const jokerId = ids.find(id => id === preferredDiscardId) ?? ids[0]
  const discardCardId = naturals.length === 1 ? naturals[0].id : jokerId
  return { kind: 'discard', discardCardId, leftoverJokers: hand.filter(({ id }) => id !== discardCardId) }
}

/** With tafdhil no kept Joker may stay without a recipient. */
export const ramiUngivenJokerMessage = (
  { rules }: Pick<RamiMatch, 'rules'>,
  { jokerGifts, leftoverJokers }: RamiClosing,
): string | null =>
  rules.tafdhil && leftoverJokers.some(({ id }) => jokerGifts[id] === undefined)
    ? 'Give every Joker you keep to an opponent.'
    : null
