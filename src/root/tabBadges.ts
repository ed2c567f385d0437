import { useAuth } from '@/core/auth'
import { useTimeOfChange } from '@/core/hooks/useTimeOfChange'
import { friendsBadgeCount } from '@/social/socialLists'
import { useSocialSnapshot } from '@/social/useSocialSnapshot'
import type { TabName } from '@/ui/shell/swipe'

/** Counts by tab. */
export function useTabBadges(): Partial<Record<TabName, number>> {
  const { user } = useAuth()
  const { data, dataUpdatedAt } = useSocialSnapshot()
  const now = useTimeOfChange(dataUpdatedAt)
  return user ? { friends: friendsBadgeCount(data, now) } : {}
}
