/*
 * Narrows loosely typed answers and errors to fixed sets of reasons. A refusal whose reason is not
 * listed reads as 'unavailable', so callers never meet a value outside the types.
 */
import { normalizeError } from '@/core/errors'

const reactionRefusals = ['invalid', 'not_owned', 'not_seated', 'throttled', 'unavailable'] as const
const giftRefusals = ['insufficient', 'invalid', 'not_seated', 'throttled', 'unavailable'] as const

export type ReactionRefusal = (typeof reactionRefusals)[number]
export type GiftRefusal = (typeof giftRefusals)[number]

/**
 * Returns the entry of the list and not the input, which gives the exact type without a cast;
 * undefined when nothing matches.
 */
const known = <Reason extends string>(reasons: readonly Reason[], reason: unknown) =>
  reasons.find(one => one === reason)

/** Why the server did not pass a reaction on; null when it did. */
export function reactionRefusal(answer: unknown): ReactionRefusal | null {
  // Whatever is not an object with the kind 'refused' counts as passed on, even null or a string.
  if (typeof answer !== 'object' || answer === null) return null
  const { kind, reason } = answer as { kind?: unknown; reason?: unknown }
  return kind === 'refused' ? (known(reactionRefusals, reason) ?? 'unavailable') : null
}

export const giftRefusal = (reason: string): GiftRefusal => known(giftRefusals, reason) ?? 'unavailable'

export const purchaseRefusal = (error: unknown): 'insufficient' | 'unavailable' =>
  normalizeError(error).code === 'INSUFFICIENT_GAME_POINTS' ? 'insufficient' : 'unavailable'
