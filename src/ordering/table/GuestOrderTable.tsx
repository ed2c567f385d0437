/*
 * Holds the state of one table's visit and wires the data hooks to the views. The sign-in state
 * yields the player and the guest token, which feed the orders, the actions on them and the
 * checkout. TableView draws the result, OrderSheets lies over it for review and cancelling, and
 * the intro covers both until it is dismissed.
 */
import { router } from 'expo-router'
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import type { GuestMenu } from '@/cafes/guestMenu'
import { useAuth } from '@/core/auth'
import { inertWhen } from '@/ui/controls/inert'
import { useRefreshing } from '@/ui/feedback/useRefreshing'
import { useGuestOrderActions } from '../orders/useGuestOrderActions'
import { canJoinOrder } from '../orderStatus'
import { useGuestLink, useGuestToken } from '../placing/useGuestToken'
import { useOrderPresence } from '../presence/useOrderPresence'
import {
  rereadMenu,
  rereadOrders,
  rereadOrdersAndPoints,
  useGuestOrders,
  useTableOrdersRealtime,
} from '../tableData'
import { IntroScreen } from './IntroScreen'
import { OrderSheets } from './OrderSheets'
import { TableView } from './TableView'
import { useCheckout } from './useCheckout'
import { useDiner } from './useDiner'

/** The screen of one café table: connects its menu, orders, presence check and checkout. */
export function GuestOrderTable({ qrToken, guestMenu }: { qrToken: string; guestMenu: GuestMenu }) {
  const { cafe, table, menu } = guestMenu
  const [greeting, setGreeting] = useState(true)
  // The id of the order whose cancel sheet is open, or null when there is none.
  const [cancelling, setCancelling] = useState<string | null>(null)

  const { status, user } = useAuth()
  const diner = useDiner(qrToken, cafe.id)
  // Null for guests and staff, and also while the diner is still loading.
  const playerId = diner.kind === 'player' ? diner.identity.id : null
  // While the sign-in state loads, a missing user does not yet mean a guest, so the hook is also
  // told whether the answer is settled.
  const guestToken = useGuestToken(user?.id ?? null, status !== 'loading')
  useGuestLink(playerId)

  // Comes before the orders query, which takes the state of the live connection as an input.
  const live = useTableOrdersRealtime(qrToken) === 'live'
  const { data: orders = [], isError: ordersFailed } = useGuestOrders(qrToken, guestToken, live)
  const actions = useGuestOrderActions({ qrToken, guestToken })
  const presence = useOrderPresence(qrToken)
  const sender = { qrToken, guestToken, playerId, presence }
  const checkout = useCheckout({ menu, sender, diner, onAbsent: presence.apply })

  // Goes back to a home screen already in the stack instead of putting another on top. The time of
  // the press makes the parameters differ on each call, even for the same table.
  const play = () =>
    router.dismissTo({
      pathname: '/home',
      params: { cafeId: cafe.id, cafeTableId: table.id, cafeSince: Date.now() },
    })

  // One pull rereads the menu as well as the orders and points, and its promise resolves only when
  // both are done.
  const refreshing = useRefreshing(() => Promise.all([rereadMenu(qrToken), rereadOrdersAndPoints(qrToken)]))

  // The table is mounted beneath the intro from the start, so its data loads during the greeting;
  // until then it is inert.
  return (
    <View style={styles.fill}>
      <View style={styles.fill} {...inertWhen(greeting)}>
        <TableView
          guestMenu={guestMenu}
          presence={presence.presence}
          onCheckPresence={presence.refresh}
          aboveMenu={{
            orders,
            ordersFailed,
            onRetryOrders: () => void rereadOrders(qrToken),
            busy: actions.busy,
            onCancel: setCancelling,
            onComment: actions.comment,
            onToggleLike: actions.like,
            onPlay: play,
            diner,
          }}
          cart={checkout.cart}
          onStep={checkout.step}
          onReview={() => checkout.showSheet('summary')}
          {...refreshing}
        />
      </View>
      <OrderSheets
        sheet={checkout.sheet}
        onSheet={checkout.showSheet}
        summary={checkout.summary}
        sending={{ ...checkout.sending, isAddition: orders.some(canJoinOrder) }}
        onPlay={play}
        cancelling={cancelling}
        onCancelClose={() => setCancelling(null)}
        onCancelConfirm={actions.cancel}
      />
      {greeting && <IntroScreen cafe={cafe} tableLabel={table.label} onDismiss={() => setGreeting(false)} />}
    </View>
  )
}

const styles = StyleSheet.create({ fill: { flex: 1 } })
