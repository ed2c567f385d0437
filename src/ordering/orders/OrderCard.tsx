/*
 * Lays out one order: status and total, timeline, hints, items, remarks, discussion and a cancel
 * button. The card keeps no state of its own; what it shows follows from the order prop, with the
 * wording and tones for a status looked up in orderStatus. Actions go upward with the order's id:
 * onCancel is split off for the button, and the remaining props pass untouched to CommentThread.
 */
import { StyleSheet, View } from 'react-native'
import { formatPrice } from '@/cafes/cafeTexts'
import type { TableOrder } from '@/cafes/tableOrder'
import { t } from '@/messages'
import { Badge } from '@/ui/controls/Badge'
import { Button } from '@/ui/controls/Button'
import { Surface } from '@/ui/controls/Surface'
import { Text } from '@/ui/controls/Text'
import { withAlpha } from '@/ui/theme/colors'
import { radii } from '@/ui/theme/palettes'
import { useTheme } from '@/ui/theme/theme'
import { canJoinOrder, ORDER_BADGE_TONE, ORDER_STATUS_LABEL, orderHints } from '../orderStatus'
import { CommentThread, type DiscussionActions } from './CommentThread'
import { StatusTimeline } from './StatusTimeline'

/**
 * onCancel returns nothing, so the card only asks for a cancellation and learns the outcome from a
 * changed order.
 */
export type OrderActions = DiscussionActions & { onCancel: (orderId: string) => void }

/** One order of the table: how far it is, what it holds, and what was said about it. */
export function OrderCard({ order, onCancel, ...discussion }: OrderActions & { order: TableOrder }) {
  const { colors } = useTheme()
  // The second hint may be missing, in which case the line for it is not drawn.
  const [hint, thanks] = orderHints(order)

  // The hints sit in a live region so that a change of status is read aloud, and
  // collapsable={false} keeps React Native from flattening that View out of the native tree.
  // Writing and cancelling are ruled separately: the discussion is read-only when canJoinOrder
  // says no, while the cancel button follows order.canCancel. An order can therefore allow one
  // without the other.
  return (
    <Surface style={styles.card}>
      <View style={styles.head}>
        <Badge tone={ORDER_BADGE_TONE[order.status]} label={t(ORDER_STATUS_LABEL[order.status])} />
        <Text variant="number">{formatPrice(order.totalMillimes)}</Text>
      </View>
      <StatusTimeline status={order.status} />
      <View collapsable={false} accessibilityLiveRegion="polite">
        <Text variant="bodyMedium">{t(hint)}</Text>
        {thanks && (
          <Text variant="smallStrong" tone="success">
            {t(thanks)}
          </Text>
        )}
      </View>
      <View style={styles.items}>
        {order.items.map(({ id, quantity, name }) => (
          <View key={id} style={styles.item}>
            <Text variant="smallStrong" tone="subtle" style={styles.quantity}>{`${quantity}×`}</Text>
            <Text variant="small" style={styles.name}>
              {name}
            </Text>
          </View>
        ))}
      </View>
      <Remark label={t('cafe.orderDescription')} text={order.guestDescription} tone="default" />
      <Remark label={t('cafe.cancellationReason')} text={order.cancellationReason} tone="danger" />
      <View style={[styles.divider, { backgroundColor: colors.line }]} />
      <CommentThread
        orderId={order.id}
        comments={order.comments}
        readOnly={!canJoinOrder(order)}
        {...discussion}
      />
      {order.canCancel && (
        <Button
          variant="outline"
          size="sm"
          icon="close"
          label={t('cafe.cancelOrder')}
          disabled={discussion.busy}
          onPress={() => onCancel(order.id)}
          style={styles.cancel}
        />
      )}
    </Surface>
  )
}

/**
 * Draws nothing for null or empty text, so the card can pass both nullable fields without checking
 * them. The label is nested inside the outer Text to make the two wrap as one paragraph.
 */
function Remark({ label, text, tone }: { label: string; text: string | null; tone: 'default' | 'danger' }) {
  const { colors } = useTheme()
  if (!text) return null
  // The danger background is the destructive colour at a tenth of its strength, which leaves the
  // text on it readable.
  const backgroundColor = tone === 'danger' ? withAlpha(colors.destructive, 0.1) : colors.background2
  return (
    <View style={[styles.remark, { backgroundColor }]}>
      <Text variant="small" tone={tone}>
        <Text variant="smallStrong" tone={tone}>{`${label}: `}</Text>
        {text}
      </Text>
    </View>
  )
}

/**
 * The minimum width of quantity makes the names start at the same place for short quantities such
 * as 1× and 2×, and flex on name lets a long one wrap beside it.
 */
const styles = StyleSheet.create({
  card: { gap: 12 },
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
  items: { gap: 4 },
  item: { flexDirection: 'row', gap: 6 },
  quantity: { minWidth: 24 },
  name: { flex: 1 },
  remark: { paddingHorizontal: 12, paddingVertical: 10, borderRadius: radii.lg },
  divider: { height: 1 },
  cancel: { alignSelf: 'flex-start' },
})
