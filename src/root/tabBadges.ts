/*
 * Gives the friends tab its count from the social snapshot; without a user the record is empty, so
 * no tab has one.
 */
import { useAuth } from '@/core/auth'
import { friendsBadgeCount } from '@/social/socialLists'
import { useSocialSnapshot } from '@/social/useSocialSnapshot'
import type { TabName } from '@/ui/shell/swipe'

/** Counts by tab. */
export function useTabBadges(): Partial<Record<TabName, number>> {
  const { user } = useAuth()
  const { data } = useSocialSnapshot()
  return user ? { friends: friendsBadgeCount(data) } : {}
}
