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

/** Runs a player's action among friends. It lasts until the lists show what came of it. */
export const useSocialMutation = () =>
  useMutation({
    mutationFn: runSocialMutation,
    onSuccess: (_, action) => {
      if (isAccept(action)) haptic('success')
      return Promise.all(changedBy(action).map(queryKey => queryClient.invalidateQueries({ queryKey })))
    },
    onError: (error, { kind }) => toast.error(socialErrorMessage(error, kind)),
  })

/** Sitting down at a friend's table costs its stake. */
const changedBy = (action: SocialAction) => [
  socialKeys.all,
  activeRoomKeys.all,
  ...(action.kind === 'respond-invitation' && action.accept ? [pointsKeys.all] : []),
]
