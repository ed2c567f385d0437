/*
 * Posts reactions and gifts to the endpoints of the current game and updates cached data from the
 * answers. The answer goes back to the caller unparsed, and a failed request rejects.
 * isUnknownOutcome then sorts such errors into those that leave the outcome open and those that
 * settle it.
 */
import { z } from 'zod'
import { apiPost } from '@/core/apiClient'
import { ApiError } from '@/core/apiError'
import { queryClient } from '@/core/queryClient'
import type { GameKey } from '@/model/games'
import { writeBalance } from '@/model/points/useGamePoints'
import { toast } from '@/ui/feedback/toast'
import type { GiftKey, ReactionKey } from './catalogue'
import { reactionKeys } from './reactionCollection'
import { reactionRefusal } from './refusals'

const NOT_OWNED_MESSAGE = 'That character is not in your collection. Unlock it in the Store to send it.'

/** Where requests go, and who sends them. */
export type RequestTable = { game: GameKey; roomCode: string | null; userId: string | undefined }

export async function postReaction(table: RequestTable, emoji: ReactionKey, id: string): Promise<unknown> {
  const { game, roomCode, userId } = table
  if (roomCode === null) throw new Error('No table to react at.')
  const answer = await apiPost(`/games/${game}/react`, { emoji, id, roomCode })
  // The server disagrees with what the app took for unlocked, so the cached collection is marked
  // stale. The refetch is not awaited, and the refusal is still returned for the caller to act on.
  if (reactionRefusal(answer) === 'not_owned') {
    toast.error(NOT_OWNED_MESSAGE)
    void queryClient.invalidateQueries({ queryKey: reactionKeys.collection(userId) })
  }
  return answer
}

type NewGift = { gift: GiftKey; toSeat: number; id: string }

export async function postGift({ game, roomCode, userId }: RequestTable, gift: NewGift): Promise<unknown> {
  if (roomCode === null) throw new Error('No table to send the gift to.')
  const answer = await apiPost(`/games/${game}/gift`, { ...gift, roomCode })
  // Only an answer with a numeric balance changes the cached points. One without it fails the
  // parse quietly and is returned as it came.
  const { data: paid } = paidSchema.safeParse(answer)
  if (userId && paid) writeBalance(userId, paid.balance)
  return answer
}

/**
 * May stand below postGift, which reads it only when called.
 */
const paidSchema = z.object({ balance: z.number() })

/** Whether the server may have done what was asked, although the request failed. */
export const isUnknownOutcome = (error: unknown) =>
  !(error instanceof ApiError) ||
  error.code === 'NETWORK' ||
  error.code === 'BAD_RESPONSE' ||
  error.status >= 500
