/*
 * Renders the menu with its cart, and the order summary with what follows sending. Each scene
 * calls useGuestCart for itself, and they share only the fixtures: moving from one to the other
 * passes a scene name, not the cart. The scene name also picks the variant, such as a guest
 * instead of a player, or a lost reply instead of a refused order.
 */
import { useState } from 'react'
import type { GuestMenu } from '@/cafes/guestMenu'
import { hasFidelity } from '@/cafes/partnerCafe'
import { t } from '@/messages'
import { CartBar } from '@/ordering/cart/CartBar'
import { OrderSentPanel } from '@/ordering/cart/OrderSentPanel'
import { OrderSummary } from '@/ordering/cart/OrderSummary'
import { SendOrder } from '@/ordering/cart/SendOrder'
import { useGuestCart } from '@/ordering/cart/useGuestCart'
import { cartChangeMessage } from '@/ordering/menu/menuLabels'
import { MenuList } from '@/ordering/menu/MenuList'
import type { DinerState } from '@/ordering/table/diner'
import { OrderListHeader } from '@/ordering/table/OrderListHeader'
import { reviewLines, reviewPoints } from '@/ordering/table/review'
import { SectionHeading } from '@/ui/controls/SectionHeading'
import { Surface } from '@/ui/controls/Surface'
import { toast } from '@/ui/feedback/toast'
import { previewOnly } from '../previewOnly'
import { fixtureCart, fixtureMenu } from './menuFixtures'
import { fixtureIdentity } from './orderFixtures'
import { Frame, ListFrame, type SceneProps } from './SceneFrames'

/**
 * Points are marked as known and not failed, so the scenes show neither a loading nor a failed
 * balance.
 */
const player: DinerState = {
  kind: 'player',
  identity: fixtureIdentity,
  pointsKnown: true,
  pointsFailed: false,
}
const guest: DinerState = { kind: 'guest', onSignIn: previewOnly }

export function MenuScene({ menu: { cafe, menu }, scene, onScene }: SceneProps & { menu: GuestMenu }) {
  // Only the menu scene is given a starting cart. plainmenu and long get none.
  const { cart, count, total, pointsCost, adjust } = useGuestCart(menu, {
    initial: scene === 'menu' ? fixtureCart : undefined,
    // Several changes reported together are joined into one toast instead of one each.
    onChange: changes => toast.info(changes.map(cartChangeMessage).join(' ')),
  })
  // The long menu doubles as the guest's view; the other two menus are seen by the signed-in
  // player.
  const header = (
    <OrderListHeader
      orders={[]}
      ordersFailed={false}
      busy={false}
      diner={scene === 'long' ? guest : player}
      cafeName={cafe.name}
      fidelity={hasFidelity(cafe)}
      onRetryOrders={previewOnly}
      onCancel={previewOnly}
      onPlay={previewOnly}
      onComment={async () => false}
      onToggleLike={previewOnly}
    />
  )
  // The bottom inset belongs to whatever is lowest on the screen: the list while the cart is
  // empty, and no longer the list once CartBar stands below it. Reviewing opens the summary with
  // fixtureCart, whatever was added here.
  return (
    <ListFrame scene={scene} onScene={onScene}>
      <MenuList
        mode="order"
        items={menu}
        cart={cart}
        onStep={adjust}
        header={header}
        bottomInset={count === 0}
      />
      {count > 0 && (
        <CartBar count={count} total={total} pointsCost={pointsCost} onReview={() => onScene('summary')} />
      )}
    </ListFrame>
  )
}

export function SummaryScene({ scene, onScene }: SceneProps) {
  // The fixture cart holds two Express at 1200 and one Citronnade at 2000, so 4400 millimes at
  // menu prices.
  const { lines, total, pointsCost, toggleRedeem } = useGuestCart(fixtureMenu.menu, { initial: fixtureCart })
  const [note, setNote] = useState('No sugar in the express, please.')
  // One flag keeps the variant consistent: the heading, the failure message, mayBePaid and resend
  // change together, and the panel for a sent order is left out. The other variant also shows a
  // failure, the rate limit.
  const lost = scene === 'unconfirmed'
  return (
    <Frame scene={scene} onScene={onScene}>
      <SectionHeading label={lost ? 'Reply lost' : 'Your order'} />
      <Surface style={{ gap: 16 }}>
        <OrderSummary
          {...reviewPoints(player, pointsCost, toggleRedeem)}
          lines={reviewLines(lines, fixtureMenu.menu)}
          total={total}
          pointsCost={pointsCost}
          description={note}
          onDescriptionChange={setNote}
          mayBePaid={lost}
        />
        <SendOrder
          empty={false}
          failure={t(lost ? 'cafe.orderUnconfirmed' : 'cafe.orderRateLimited')}
          pending={false}
          resend={lost}
          isAddition
          onSubmit={previewOnly}
        />
      </Surface>
      {!lost && (
        <>
          <SectionHeading label="After sending" />
          <Surface>
            <OrderSentPanel onPlay={previewOnly} onClose={() => onScene('orders')} />
          </Surface>
        </>
      )}
    </Frame>
  )
}
