/*
 * Stacks what stands above the menu in a table's list: a notice of failed orders, the orders, the
 * offer of a game, the diner and the menu's heading. It draws only from its props, and passes the
 * order actions on to the cards untouched.
 */
import { StyleSheet, View } from 'react-native'
import type { TableOrder } from '@/cafes/tableOrder'
import { t } from '@/messages'
import { Button } from '@/ui/controls/Button'
import { Icon } from '@/ui/controls/Icon'
import { SectionHeading } from '@/ui/controls/SectionHeading'
import { Surface } from '@/ui/controls/Surface'
import { Text } from '@/ui/controls/Text'
import { useTheme } from '@/ui/theme/theme'
import { type OrderActions, OrderCard } from '../orders/OrderCard'
import { hasLiveOrder } from '../orderStatus'
import type { DinerState } from './diner'
import { Diner, PlayCard } from './DinerBlocks'

/**
 * The OrderActions part is meant for the cards; the fields below are for the header itself.
 */
export type OrderListHeaderProps = OrderActions & {
  orders: readonly TableOrder[]
  /** The last read failed: the orders are those of an earlier one. */
  ordersFailed: boolean
  onRetryOrders: () => void
  onPlay: () => void
  diner: DinerState
  cafeName: string
  fidelity: boolean
}

/** The header of a table's menu list: its orders and the diner. */
export function OrderListHeader(props: OrderListHeaderProps) {
  // Whatever is not named here lands in actions and is spread onto each card, so a new prop of the
  // header has to be named in this line.
  const { orders, ordersFailed, onRetryOrders, onPlay, diner, cafeName, fidelity, ...actions } = props
  // The notice does not replace the orders, as those of an earlier read may still be there. The
  // game is offered only while hasLiveOrder finds one among them.
  return (
    <View style={styles.column}>
      {ordersFailed && <OrdersUnavailable onRetry={onRetryOrders} />}
      {orders.length > 0 && <SectionHeading label={t('cafe.sharedTableOrder')} />}
      {orders.map(order => (
        <OrderCard key={order.id} order={order} {...actions} />
      ))}
      {hasLiveOrder(orders) && <PlayCard onPlay={onPlay} />}
      <Diner diner={diner} cafeName={cafeName} fidelity={fidelity} />
      <View style={styles.menuHeading}>
        <SectionHeading label={t('cafe.menu')} />
      </View>
    </View>
  )
}

function OrdersUnavailable({ onRetry }: { onRetry: () => void }) {
  const { colors } = useTheme()
  return (
    <Surface tone="soft" padding={12} style={styles.notice}>
      <Icon name="alertCircle" size={18} color={colors.destructive} />
      <Text variant="small" tone="danger" style={styles.fill}>
        {t('cafe.queryFailed')}
      </Text>
      <Button size="sm" variant="outline" label={t('common.retry')} onPress={() => onRetry()} />
    </Surface>
  )
}

const styles = StyleSheet.create({
  column: { gap: 14, paddingTop: 14, paddingHorizontal: 16 },
  menuHeading: { marginTop: 6 },
  notice: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  fill: { flex: 1 },
})
