import { callProcedure } from '@/core/procedures'
import { queryClient } from '@/core/queryClient'
import { pointsKeys } from '@/model/points/gamePoints'
import { writeBalance } from '@/model/points/useGamePoints'
import type { PremiumReactionKey } from '@/reactions/catalogue'
import {
  type ReactionCollection,
  reactionKeys,
  reactionPurchaseSchema,
  withReaction,
} from '@/reactions/reactionCollection'

/** Buys a character, and leaves the cached collection and balance as the backend has them. */
export async function purchaseReaction(userId: string | undefined, key: PremiumReactionKey) {
  try {
    const data = await callProcedure('purchase_table_reaction', { p_reaction: key })
    const { reaction, balance } = reactionPurchaseSchema.parse(data)
    if (!userId) return
    const queryKey = reactionKeys.collection(userId)
    queryClient.setQueryData<ReactionCollection>(queryKey, owned => withReaction(owned, reaction))
    // A read in flight may be older than the purchase, so it starts again.
    if (queryClient.isFetching({ queryKey })) void queryClient.invalidateQueries({ queryKey })
    writeBalance(userId, balance)
  } catch (error) {
    // The points may have been taken although no answer came.
    void queryClient.invalidateQueries({ queryKey: reactionKeys.collection(userId) })
    void queryClient.invalidateQueries({ queryKey: pointsKeys.summary(userId) })
    throw error
  }
}
