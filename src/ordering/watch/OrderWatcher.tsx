import { router, useNavigationContainerRef, usePathname } from 'expo-router'
import { useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { useStore } from 'zustand'
import { useAuth } from '@/core/auth'
import { useAppActive, useOnForeground } from '@/core/foreground'
import { useChange } from '@/core/hooks/useChange'
import { haptic } from '@/ui/feedback/haptic'
import { followedOrders, isVisitFresh, useActiveVisitStore } from '../activeVisit'
import { isActiveStatus, isVisitSpent } from '../orderStatus'
import { useTokenServesViewer } from '../placing/useGuestToken'
import { rereadPoints, useTableOrdersRealtime, useWatchedOrders } from '../tableData'
import { OrderUpdateBanner } from './OrderUpdateBanner'
import { createOrderUpdates } from './orderUpdates'
import { holdsTableScreen, isTablePath } from './tableScreen'

const haptics = { warning: 'warning', info: 'medium', success: 'success' } as const

const noneSeen = {}

/** Follows the orders of the guest's visit, and shows their changes above whatever screen is open. */
export function OrderWatcher() {
  const { top } = useSafeAreaInsets()
  const navigation = useNavigationContainerRef()
  const { qrToken, seen, orders, atTable } = useFollowedOrders()
  const [updates] = useState(() => createOrderUpdates(tone => haptic(haptics[tone])))
  const { update, see, dismiss } = useStore(updates)

  useEffect(() => {
    see({ qrToken, seen, orders, atTable })
    useActiveVisitStore.getState().noteStatuses(orders)
  }, [see, qrToken, seen, orders, atTable])
  useEffect(() => dismiss, [dismiss])
  // A player's banner goes when they log out. A guest's stays when they sign in: it is told only once.
  useChange(useAuth().user?.id ?? '', (_, before) => {
    if (before) dismiss()
  })

  function openTable(token: string) {
    dismiss()
    const table = { pathname: '/order/[token]', params: { token } }
    if (navigation.isReady() && holdsTableScreen(navigation.getRootState(), token)) router.dismissTo(table)
    else router.navigate(table)
  }

  // The layer stays mounted, so that the banner's exit animation can run.
  return (
    <View style={[styles.layer, { top: top + 8 }]}>
      {update && !atTable && (
        <OrderUpdateBanner
          key={update.key}
          update={update}
          onOpen={() => openTable(update.qrToken)}
          onDismiss={dismiss}
        />
      )}
    </View>
  )
}

function useFollowedOrders() {
  const freshVisit = useFreshVisit()
  const visit = useTokenServesViewer(freshVisit?.guestToken) ? freshVisit : null
  const qrToken = visit?.qrToken ?? null
  const atTable = isTablePath(usePathname(), qrToken)
  // The table's own screen keeps the orders fresh for both.
  const live = useTableOrdersRealtime(qrToken, { invalidate: !atTable }) === 'live'
  const { data, isFetching, dataUpdatedAt } = useWatchedOrders(
    qrToken,
    visit?.guestToken ?? '',
    !atTable && !live,
  )
  const isAppActive = useAppActive()
  const seen = visit?.statuses ?? noneSeen
  const followed = visit && data ? followedOrders(data, visit) : []
  // While another application is in front, nobody would see the banner: a change waits for the guest's return.
  const orders = isAppActive ? followed : followed.filter(({ id }) => !(id in seen))
  const finished = followed.filter(({ status }) => !isActiveStatus(status)).map(({ id }) => id)

  // A delivered order has earned points, and a cancelled one has given back those that it cost.
  useChange(visit && data ? finished.join() : null, rereadPoints)

  // A list cached before the visit began lacks its orders, and must not end it.
  const upToDate = visit !== null && !isFetching && dataUpdatedAt >= visit.startedAt
  useEffect(() => {
    if (upToDate && data && isVisitSpent(followedOrders(data, visit))) {
      void useActiveVisitStore.getState().forget(visit.qrToken)
    }
  }, [upToDate, data, visit])

  return { qrToken, seen, orders, atTable }
}

/** Freshness is judged when the application comes to the front: no timer runs for it. */
function useFreshVisit() {
  const visit = useActiveVisitStore(store => store.visit)
  const [mark, setMark] = useState(Date.now)
  useOnForeground(() => setMark(Date.now()))
  return visit && isVisitFresh(visit, mark) ? visit : null
}

const styles = StyleSheet.create({
  layer: {
    position: 'absolute',
    left: 12,
    right: 12,
    alignItems: 'center',
    zIndex: 900,
    pointerEvents: 'box-none',
  },
})
