/*
 * Lays out a table's screen: the presence banner, the menu list with the orders as its header, and
 * the cart bar. Whether the guest may order follows from the presence alone, and steers both the
 * controls in the menu and the bar. Data and callbacks come in as props, so it can be drawn
 * without any connection.
 */
import { StyleSheet } from 'react-native'
import { CafeLogo } from '@/cafes/CafeLogo'
import type { GuestMenu } from '@/cafes/guestMenu'
import { hasFidelity } from '@/cafes/partnerCafe'
import { t } from '@/messages'
import { AppHeader } from '@/ui/shell/AppHeader'
import { EmptyState } from '@/ui/shell/EmptyState'
import { Screen } from '@/ui/shell/Screen'
import { CartBar } from '../cart/CartBar'
import type { GuestCart } from '../cart/useGuestCart'
import { MenuList } from '../menu/MenuList'
import type { StepItem } from '../menu/MenuRowControl'
import { canOrder, type Presence } from '../presence/presence'
import { PresenceBanner } from '../presence/PresenceBanner'
import { OrderListHeader, type OrderListHeaderProps } from './OrderListHeader'
import { formatTableLabel } from './tableLabel'

type Props = {
  guestMenu: GuestMenu
  presence: Presence
  onCheckPresence: () => void
  /**
   * The two left out are taken from guestMenu below, so they cannot disagree with the café shown.
   */
  aboveMenu: Omit<OrderListHeaderProps, 'cafeName' | 'fidelity'>
  cart: Pick<GuestCart, 'cart' | 'count' | 'total' | 'pointsCost'>
  onStep: StepItem
  onReview: () => void
  refreshing?: boolean
  onRefresh?: () => void
}

/** A café's table, drawn from plain data: its orders, the menu, and the cart while the guest may order. */
export function TableView({
  guestMenu,
  presence,
  onCheckPresence,
  aboveMenu,
  cart,
  onStep,
  onReview,
  ...pull
}: Props) {
  const { cafe, table, menu } = guestMenu
  const open = canOrder(presence)
  // Losing the right to order hides the bar but does not empty the cart: with 2 things in it, the
  // bar returns once ordering is open again.
  const showsCart = open && cart.count > 0

  // The screen does not scroll because the list does. The list takes the bottom inset only when no
  // cart bar stands beneath it.
  return (
    <Screen
      scroll={false}
      padding={0}
      gap={0}
      contentStyle={styles.body}
      header={
        <AppHeader
          title={cafe.name}
          subtitle={formatTableLabel(table.label)}
          right={<CafeLogo uri={cafe.logoUrl} size={36} />}
        />
      }
    >
      <PresenceBanner cafe={cafe.name} presence={presence} onAction={onCheckPresence} />
      <MenuList
        mode="order"
        items={menu}
        cart={cart.cart}
        onStep={open ? onStep : undefined}
        header={<OrderListHeader {...aboveMenu} cafeName={cafe.name} fidelity={hasFidelity(cafe)} />}
        empty={<EmptyState icon="coffee" title={t('cafe.menuEmpty')} />}
        bottomInset={!showsCart}
        {...pull}
      />
      {showsCart && (
        <CartBar count={cart.count} total={cart.total} pointsCost={cart.pointsCost} onReview={onReview} />
      )}
    </Screen>
  )
}

const styles = StyleSheet.create({ body: { paddingTop: 0, paddingBottom: 0 } })
