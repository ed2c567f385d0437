/*
 * Draws the fixture orders and their surrounding cards in one scene, and the update banners with
 * the status timelines in another. Both hand their props to `Frame`. Handlers end in
 * `previewOnly`, so a press shows a toast and leaves the fixtures as they were.
 */
import { StyleSheet, View } from 'react-native'
import { ORDER_STATUSES } from '@/cafes/tableOrder'
import { t } from '@/messages'
import { OrderCard } from '@/ordering/orders/OrderCard'
import { StatusTimeline } from '@/ordering/orders/StatusTimeline'
import { IdentityStrip, PlayCard, PointsSignInCard } from '@/ordering/table/DinerBlocks'
import { OrderUpdateBanner } from '@/ordering/watch/OrderUpdateBanner'
import { SectionHeading } from '@/ui/controls/SectionHeading'
import { Surface } from '@/ui/controls/Surface'
import { previewOnly } from '../previewOnly'
import { fixtureMenu, fixturePlainMenu } from './menuFixtures'
import { fixtureIdentity, fixtureOrders } from './orderFixtures'
import { Frame, type SceneProps } from './SceneFrames'

/**
 * Answers true after the toast, as a promise, where `previewOnly` itself returns nothing; the
 * card's comment handler is the one given an answer.
 */
async function takeComment() {
  previewOnly()
  return true
}

/**
 * `Diners` is a const declared further down. That works because this body runs on render, after
 * the whole module has been evaluated.
 */
export const OrdersScene = (scenes: SceneProps) => (
  <Frame {...scenes}>
    <SectionHeading label={t('cafe.sharedTableOrder')} />
    {fixtureOrders.map(order => (
      <OrderCard
        key={order.id}
        order={order}
        busy={false}
        onCancel={previewOnly}
        onComment={takeComment}
        onToggleLike={previewOnly}
      />
    ))}
    <PlayCard onPlay={previewOnly} />
    <Diners cafeName={fixtureMenu.cafe.name} fidelity />
    <SectionHeading label="At a café without fidelity" />
    <Diners cafeName={fixturePlainMenu.cafe.name} fidelity={false} />
  </Frame>
)

/**
 * One object of café props is spread into both cards, so the name and the fidelity flag cannot
 * differ between them.
 */
const Diners = (cafe: { cafeName: string; fidelity: boolean }) => (
  <>
    <IdentityStrip {...cafe} identity={fixtureIdentity} pointsKnown />
    <PointsSignInCard {...cafe} onSignIn={previewOnly} />
  </>
)

/**
 * The three banner statuses are listed by hand, while the timelines follow `ORDER_STATUSES` and so
 * pick up a new status without a change here.
 */
export const BannerScene = (scenes: SceneProps) => (
  <Frame {...scenes}>
    {(['ready', 'info_requested', 'cancelled'] as const).map(status => (
      <View key={status} style={styles.slot}>
        <OrderUpdateBanner update={{ status }} onOpen={previewOnly} onDismiss={previewOnly} />
      </View>
    ))}
    <SectionHeading label="Timelines" />
    <Surface style={styles.timelines}>
      {ORDER_STATUSES.map(status => (
        <StatusTimeline key={status} status={status} />
      ))}
    </Surface>
  </Frame>
)

const styles = StyleSheet.create({ slot: { height: 148 }, timelines: { gap: 18 } })
