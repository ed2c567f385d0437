import { useMutation } from '@tanstack/react-query'
import { queryClient } from '@/core/queryClient'
import { pointsKeys } from '@/model/points/gamePoints'
import { activeRoomKeys } from '@/model/rooms/roomKeys'
import { haptic } from '@/ui/feedback/haptic'
import { toast } from '@/ui/feedback/toast'
import { isAccept, type SocialAction } from './socialActions'
import { socialErrorMessage } from './socialFailures'
import { socialKeys } from './socialKeys'
import { runSocialMutation } from './socialRequests'

/** Runs a player's action among friends. It stays pending until the lists have been refetched. */
export const useSocialMutation = () =>
  useMutation({
    mutationFn: runSocialMutation,
    onSuccess: (_, action) => {
      if (isAccept(action)) haptic('success')
      return reread(action)
    },
    onError: (error, action) => {
      toast.error(socialErrorMessage(error, action.kind))
      // It may have been done, and only its answer lost.
      void reread(action)
    },
  })

const reread = (action: SocialAction) =>
  Promise.all(changedBy(action).map(queryKey => queryClient.invalidateQueries({ queryKey })))

/** Sitting down at a friend's table costs its stake. */
const changedBy = (action: SocialAction) => [
  socialKeys.all,
  activeRoomKeys.all,
  ...(action.kind === 'respond-invitation' && action.accept ? [pointsKeys.all] : []),
]
