/*
 * Shows the friends screen within its swipeable tab, and passes the route's tab parameter on as
 * the initial tab.
 */
import { useLocalSearchParams } from 'expo-router'
import { firstParam } from '@/core/routeParam'
import { TabSwipe } from '@/ui/shell/TabSwipe'
import { FriendsScreen } from './tab/FriendsScreen'

export function FriendsTab() {
  const { tab } = useLocalSearchParams()
  return (
    <TabSwipe tab="friends">
      <FriendsScreen initialTab={firstParam(tab)} />
    </TabSwipe>
  )
}
