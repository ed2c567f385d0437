/*
 * Asks for an optional reason and hands it to onConfirm, then calls onClose once that resolves to
 * true. A false answer or a rejection keeps the sheet open with an error line, and the typed
 * reason stays in state for another try. The attempt state drives both the button's spinner and
 * that error line.
 */
import { useState } from 'react'
import { StyleSheet } from 'react-native'
import { t } from '@/messages'
import { Button } from '@/ui/controls/Button'
import { Field } from '@/ui/controls/Field'
import { Sheet } from '@/ui/controls/Sheet'
import { Text } from '@/ui/controls/Text'
import { haptic } from '@/ui/feedback/haptic'
import { GUEST_TEXT_LENGTH } from '../guestInputs'

type Props = {
  visible: boolean
  onClose: () => void
  /** Tells whether the order was cancelled. */
  onConfirm: (reason: string) => Promise<boolean>
}

export function CancelOrderSheet({ visible, onClose, onConfirm }: Props) {
  const [reason, setReason] = useState('')
  // One value rather than two flags, so the spinner and the failure text cannot show together.
  // Starting a new attempt also clears the old failure.
  const [attempt, setAttempt] = useState<'none' | 'running' | 'failed'>('none')

  async function confirm() {
    setAttempt('running')
    // A rejection counts as false. Without the catch, attempt would stay at 'running' and the
    // button would go on loading.
    const cancelled = await onConfirm(reason).catch(() => false)
    setAttempt(cancelled ? 'none' : 'failed')
    haptic(cancelled ? 'success' : 'error')
    if (cancelled) onClose()
  }

  return (
    <Sheet
      visible={visible}
      onClose={onClose}
      title={t('cafe.cancelOrderTitle')}
      description={t('cafe.cancelSharedOrderHint')}
    >
      <Field
        label={t('cafe.cancellationReasonOptional')}
        placeholder={t('cafe.cancellationReasonPlaceholder')}
        value={reason}
        onChangeText={setReason}
        maxLength={GUEST_TEXT_LENGTH}
        multiline
        textAlignVertical="top"
        style={styles.reason}
      />
      {attempt === 'failed' && (
        <Text variant="small" tone="danger" accessibilityLiveRegion="polite">
          {t('cafe.orderUpdateFailed')}
        </Text>
      )}
      <Button
        block
        size="lg"
        variant="danger"
        icon="close"
        haptics="medium"
        label={t('cafe.cancelOrder')}
        loading={attempt === 'running'}
        onPress={confirm}
      />
    </Sheet>
  )
}

const styles = StyleSheet.create({ reason: { minHeight: 80, paddingVertical: 12 } })
