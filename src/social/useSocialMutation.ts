import { useAuth } from '@/core/auth'
import { useSingleMutation } from '@/core/hooks/useSingleMutation'
import { queryClient } from '@/core/queryClient'
import { pointsKeys } from '@/model/points/gamePoints'
import { findSeat } from '@/model/rooms/findSeat'
import { activeRoomKeys } from '@/model/rooms/roomKeys'
import { haptic } from '@/ui/feedback/haptic'
import { toast } from '@/ui/feedback/toast'
import { isAccept, type SocialAction } from './socialActions'
import { socialErrorMessage } from './socialFailures'
import { socialKeys } from './socialKeys'
import { runSocialMutation } from './socialRequests'

/**
 * Runs a player's action among friends. It stays pending until the lists have been refetched, unless it leads to a
 * table: the match there may begin at any moment.
 */
export function useSocialMutation() {
  const { user } = useAuth()
  return useSingleMutation({
    mutationFn: (action: SocialAction) =>
      runSocialMutation(action).catch(async (error: unknown) => {
        if (!(await hasSeatOf(action, user?.id))) throw error
      }),
    onSuccess: (_, action) => {
      if (isAccept(action)) haptic('success')
      const lists = reread(action)
      return takesSeat(action) ? undefined : lists
    },
    onError: (error, action) => {
      toast.error(socialErrorMessage(error, action.kind))
      // It may have been done, and only its answer lost.
      void reread(action)
    },
  })
}

/**
 * An invitation may have been accepted although it seems to have failed: the answer was lost, or the browser sent the
 * request again by itself, and only the second was refused.
 */
const hasSeatOf = async (action: SocialAction, userId: string | undefined) =>
  takesSeat(action) && (await findSeat(userId, ({ code }) => code === action.code)) !== null

const reread = (action: SocialAction) =>
  Promise.all(changedBy(action).map(queryKey => queryClient.invalidateQueries({ queryKey })))

type InvitationAnswer = Extract<SocialAction, { kind: 'respond-invitation' }>

const takesSeat = (action: SocialAction): action is InvitationAnswer =>
  action.kind === 'respond-invitation' && action.accept

/** Sitting down at a friend's table costs its stake. */
const changedBy = (action: SocialAction) => [
  socialKeys.all,
  activeRoomKeys.all,
  ...(takesSeat(action) ? [pointsKeys.all] : []),
]
