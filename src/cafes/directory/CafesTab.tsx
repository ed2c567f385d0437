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

export function CafesTab() {
  const { refetch } = usePartnerCafes()
  return (
    <TabSwipe tab="cafes">
      <Screen refreshControl={usePullToRefresh(refetch)}>
        <ScanTableCard />
        <Directory />
      </Screen>
    </TabSwipe>
  )
}

function Directory() {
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
  return <CafesExplorer cafes={cafes} canHoldPoints={canHoldPoints} />
}
