/*
 * Loads the premium reactions that a player has unlocked and caches them per user. The server's
 * list and a fresh purchase both go through parseReactionCollection, so a collection has no
 * duplicates and stays in one order.
 */
import { useQuery } from '@tanstack/react-query'
import { z } from 'zod'
import { useAuth } from '@/core/auth'
import { callProcedure } from '@/core/procedures'
import { PREMIUM_REACTION_KEYS, type PremiumReactionKey } from './catalogue'

/** The characters that a player has unlocked, in the order of the catalogue. */
export type ReactionCollection = readonly PremiumReactionKey[]

export const reactionKeys = {
  all: ['reactions'],
  // Without a user id the key ends in 'guest'. The shared first part lets an invalidation of `all`
  // reach every collection.
  collection: (userId = 'guest') => ['reactions', 'collection', userId],
}

export const reactionPurchaseSchema = z.object({
  reaction: z.enum(PREMIUM_REACTION_KEYS),
  /** What the buyer has left. */
  balance: z.int().min(0),
})

/** Leaves out characters that this version of the app can't draw. */
export function parseReactionCollection(payload: unknown): ReactionCollection {
  // Throws when the payload is not a list of strings, which makes the query fail.
  const owned = new Set(z.array(z.string()).parse(payload))
  return PREMIUM_REACTION_KEYS.filter(key => owned.has(key))
}

export const withReaction = (owned: ReactionCollection = [], bought: PremiumReactionKey) =>
  parseReactionCollection([...owned, bought])

async function fetchReactionCollection(): Promise<ReactionCollection> {
  const data = await callProcedure('read_my_reactions')
  return parseReactionCollection(data)
}

/**
 * Counts as fresh for 30 seconds; a failure is reported at once, without further tries.
 */
export const collectionQuery = (userId?: string) => ({
  queryKey: reactionKeys.collection(userId),
  queryFn: fetchReactionCollection,
  staleTime: 30_000,
  retry: false,
})

export function useReactionCollection({ enabled = true } = {}) {
  const { user } = useAuth()
  // While `user` is null the query is disabled, whatever the caller asks for.
  return useQuery({ ...collectionQuery(user?.id), enabled: enabled && user !== null })
}
