import { StyleSheet, View } from 'react-native'
import { Notice } from '@/account/Notice'
import { formatPrice } from '@/cafes/cafeTexts'
import { t } from '@/messages'
import { Button } from '@/ui/controls/Button'
import { Field } from '@/ui/controls/Field'
import type { IconName } from '@/ui/controls/Icon'
import { Text } from '@/ui/controls/Text'
import { GUEST_TEXT_LENGTH } from '../guestInputs'
import type { RedeemContext } from './redeeming'
import { type ReviewLine, ReviewLines } from './ReviewLines'

type SendState = { pending: boolean; resend?: boolean; isAddition: boolean }

export type OrderSummaryProps = SendState & {
  lines: readonly ReviewLine[]
  /** What is paid with money, in millimes. */
  total: number
  pointsCost: number
  /** The player's points at this café, where they are known. */
  balance: number | null
  redeem: RedeemContext
  description: string
  onDescriptionChange: (text: string) => void
  failure?: string | null
  onSubmit: () => void
}

/** The whole order, for a last look before it goes to the café. */
export function OrderSummary({ lines, total, pointsCost, balance, redeem, ...order }: OrderSummaryProps) {
  const { description, onDescriptionChange, failure, pending, resend, isAddition, onSubmit } = order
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
      {balance !== null && pointsCost > balance && (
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
      {failure ? <Notice notice={{ tone: 'danger', message: failure }} /> : null}
      <Button
        block
        size="lg"
        haptics="medium"
        {...sendButton({ pending, resend, isAddition })}
        loading={pending}
        disabled={lines.length === 0}
        onPress={onSubmit}
      />
    </>
  )
}

function sendButton({ pending, resend, isAddition }: SendState): { label: string; icon: IconName } {
  if (pending) return { label: t('cafe.sending'), icon: 'send' }
  if (resend) return { label: 'Send again', icon: 'refresh' }
  return { label: t(isAddition ? 'cafe.addToTableOrder' : 'cafe.placeOrder'), icon: 'send' }
}

const styles = StyleSheet.create({
  sum: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
  instructions: { minHeight: 84, paddingVertical: 12 },
})
