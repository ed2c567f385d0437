import { useMutation } from '@tanstack/react-query'
import { useAuth } from '@/core/auth'
import { queryClient } from '@/core/queryClient'
import type { PremiumReactionKey } from '@/reactions/catalogue'
import { purchaseRefusal } from '@/reactions/refusals'
import { haptic } from '@/ui/feedback/haptic'
import { requireOnline } from '@/ui/feedback/requireOnline'
import { toast } from '@/ui/feedback/toast'
import { purchaseReaction } from './purchaseReaction'
import { type UnlockOutcome, unlockStatus } from './reactionCards'

const OFFLINE_MESSAGE = 'You are offline. Connect to the internet to unlock a character.'

export type UnlockHandle = {
  outcome: UnlockOutcome
  pending: PremiumReactionKey | null
  unlock: (key: PremiumReactionKey) => void
}

const refused = (error: unknown): UnlockOutcome => ({ kind: 'refused', reason: purchaseRefusal(error) })

export function useReactionUnlock(): UnlockHandle {
  const { user } = useAuth()
  // The user's id in the key resets the state, so the next player on this phone is not told of this unlock.
  const mutationKey = ['reactions', 'purchase', user?.id ?? 'guest']
  const { status, error, variables, mutate } = useMutation({
    mutationKey,
    mutationFn: (key: PremiumReactionKey) => purchaseReaction(user?.id, key),
    onSuccess: () => haptic('success'),
    // The shelf's own status line stands below the last card, out of sight from most of them.
    onError: error => toast.error(unlockStatus(refused(error))),
  })

  return {
    outcome: status === 'error' ? refused(error) : { kind: status === 'success' ? 'added' : 'none' },
    pending: status === 'pending' ? variables : null,
    unlock: key => {
      // Taps that queued up on a busy phone all arrive before the buttons are drawn as disabled.
      if (queryClient.isMutating({ mutationKey })) return
      if (requireOnline(OFFLINE_MESSAGE)) mutate(key)
    },
  }
}
