/*
 * Wraps the store screen in the "store" tab's TabSwipe, whose swipe StoreScreen picks up with
 * useTabSwipe.
 */
import { TabSwipe } from '@/ui/shell/TabSwipe'
import { StoreScreen } from './StoreScreen'

export const StoreRoute = () => (
  <TabSwipe tab="store">
    <StoreScreen />
  </TabSwipe>
)
