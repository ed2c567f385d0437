import { useMutation } from '@tanstack/react-query'
import { useAuth } from '@/core/auth'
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
  const { status, error, variables, mutate } = useMutation({
    // Another key starts afresh, so the next player on this phone is not told of this one's unlock.
    mutationKey: ['reactions', 'purchase', user?.id ?? 'guest'],
    mutationFn: (key: PremiumReactionKey) => purchaseReaction(user?.id, key),
    onSuccess: () => haptic('success'),
    // The shelf's own status line stands below the last card, out of sight from most of them.
    onError: error => toast.error(unlockStatus(refused(error))),
  })

  return {
    outcome: status === 'error' ? refused(error) : { kind: status === 'success' ? 'added' : 'none' },
    pending: status === 'pending' ? variables : null,
    unlock: key => {
      if (requireOnline(OFFLINE_MESSAGE)) mutate(key)
    },
  }
}
