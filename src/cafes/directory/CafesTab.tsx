/*
 * Lays out the café tab: the card for scanning a table, then the directory, inside a screen that
 * reloads the cafés when pulled down. The tab tracks how far the player has scrolled and passes
 * that depth to the directory, which hands it to the explorer once there are cafés to show.
 */
import { useState } from 'react'
import { t } from '@/messages'
import { usePullToRefresh } from '@/ui/feedback/usePullToRefresh'
import { EmptyState } from '@/ui/shell/EmptyState'
import { Screen } from '@/ui/shell/Screen'
import { TabSwipe } from '@/ui/shell/TabSwipe'
import { CafesSkeleton } from '../CafeSkeletons'
import { CafesUnavailable } from '../CafesUnavailable'
import { useCanHoldCafePoints, usePartnerCafes } from '../usePartnerCafes'
import { CafesExplorer } from './CafesExplorer'
import { ScanTableCard } from './ScanTableCard'

/** The scroll position counts in steps of this, so that few of its reports draw anything. */
const SCROLL_STEP = 400

export function CafesTab() {
  const { refetch } = usePartnerCafes()
  const [reached, setReached] = useState(0)
  // Rounds the offset up to a whole step and keeps the largest so far: 0 stays 0, 1 gives 400 and
  // 401 gives 800. Scrolling back up never lowers it.
  const reach = (offset: number) =>
    setReached(before => Math.max(before, Math.ceil(offset / SCROLL_STEP) * SCROLL_STEP))
  return (
    <TabSwipe tab="cafes">
      <Screen
        refreshControl={usePullToRefresh(refetch)}
        onScroll={({ nativeEvent }) => reach(nativeEvent.contentOffset.y)}
      >
        <ScanTableCard />
        <Directory reached={reached} />
      </Screen>
    </TabSwipe>
  )
}

/**
 * The pending and error cases return first, because `cafes` can be read only once it has loaded.
 */
function Directory({ reached }: { reached: number }) {
  const { data: cafes, isPending, isError, refetch } = usePartnerCafes()
  const canHoldPoints = useCanHoldCafePoints()
  if (isPending) return <CafesSkeleton />
  if (isError) {
    return (
      <CafesUnavailable
        description="We could not load the cafés. Check your connection and try again."
        onRetry={refetch}
      />
    )
  }
  if (cafes.length === 0) return <EmptyState icon="coffee" title={t('cafes.empty')} />
  return <CafesExplorer cafes={cafes} canHoldPoints={canHoldPoints} reached={reached} />
}
