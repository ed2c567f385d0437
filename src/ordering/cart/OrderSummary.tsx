/*
 * Lists an order's lines, its total in money, its cost in points and a field for the guest's
 * remarks. It is fully controlled: the caller owns the description and gets each edit back through
 * onDescriptionChange. Sending the order happens elsewhere, and the points warning here blocks
 * nothing.
 */
import { StyleSheet, View } from 'react-native'
import { formatPrice } from '@/cafes/cafeTexts'
import { t } from '@/messages'
import { Field } from '@/ui/controls/Field'
import { Text } from '@/ui/controls/Text'
import { GUEST_TEXT_LENGTH } from '../guestInputs'
import type { RedeemContext } from './redeeming'
import { type ReviewLine, ReviewLines } from './ReviewLines'

export type OrderSummaryProps = {
  lines: readonly ReviewLine[]
  /** What is paid with money, in millimes. */
  total: number
  /**
   * Charged beside the total, not included in it. Zero hides the row.
   */
  pointsCost: number
  /** The player's points at this café, where they are known. */
  balance: number | null
  /** The balance may already be less this order's points, so it shows no shortfall. */
  mayBePaid?: boolean
  /**
   * Passed on unchanged to ReviewLines.
   */
  redeem: RedeemContext
  description: string
  onDescriptionChange: (text: string) => void
}

/** The review of an order before it is sent. */
export function OrderSummary({ lines, total, pointsCost, balance, redeem, ...order }: OrderSummaryProps) {
  const { description, onDescriptionChange, mayBePaid } = order
  // The shortfall warning needs a known balance below the cost: with a cost of 50, a balance of 50
  // shows nothing and 30 shows the warning. Once 50 of 60 points are taken, the remaining 10 would
  // look like a shortfall, which is what mayBePaid prevents.
  return (
    <>
      <ReviewLines lines={lines} redeem={redeem} />
      <View style={styles.sum}>
        <Text variant="eyebrow" tone="subtle">
          {t('cafe.total')}
        </Text>
        <Text variant="title">{formatPrice(total)}</Text>
      </View>
      {pointsCost > 0 && (
        <View style={styles.sum}>
          <Text variant="bodyMedium" tone="red">
            {t('cafe.paidWithPoints')}
          </Text>
          <Text variant="number" tone="red">
            {t('cafe.pointsBadge', { points: pointsCost })}
          </Text>
        </View>
      )}
      {!mayBePaid && balance !== null && pointsCost > balance && (
        <Text variant="small" tone="danger">
          {t('cafe.pointsInsufficient')}
        </Text>
      )}
      <Field
        label={t('cafe.orderDescription')}
        placeholder={t('cafe.orderDescriptionPlaceholder')}
        hint={`${description.length}/${GUEST_TEXT_LENGTH}`}
        value={description}
        onChangeText={onDescriptionChange}
        maxLength={GUEST_TEXT_LENGTH}
        multiline
        textAlignVertical="top"
        style={styles.instructions}
      />
    </>
  )
}

/**
 * Both sum rows share one style, so money and points line up at the right edge.
 */
const styles = StyleSheet.create({
  sum: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
  instructions: { minHeight: 84, paddingVertical: 12 },
})
