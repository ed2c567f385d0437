import { skipToken, useQuery } from '@tanstack/react-query'
import { useAuth } from '@/core/auth'
import { type FriendsBadgeSnapshot, friendsBadgeCount } from '@/social/friendsBadge'
import type { TabName } from './swipe'

const countNow = (snapshot: FriendsBadgeSnapshot) => friendsBadgeCount(snapshot, Date.now())

/** Counts by tab. They follow the social snapshot in the cache, which the friends feature keeps fresh. */
export function useTabBadges(): Partial<Record<TabName, number>> {
  const { user } = useAuth()
  const { data: friends } = useQuery({
    queryKey: ['social', 'snapshot', user?.id ?? 'guest'],
    queryFn: skipToken as typeof skipToken | (() => FriendsBadgeSnapshot),
    select: countNow,
  })
  return user ? { friends } : {}
}
