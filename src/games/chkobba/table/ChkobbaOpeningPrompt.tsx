/*
 * Offers the two answers to the opening question and passes the chosen one, `'keep'` or `'throw'`,
 * to `onDecide`. It holds no state of its own, so the caller carries out the decision and sets
 * `pending`, which disables both buttons together.
 */
import { t } from '@/messages'
import { ActionDock } from '@/table/ActionDock'
import { Button } from '@/ui/controls/Button'
import type { ChkobbaOpeningDecision } from '../opening'

type Props = {
  /** Only the two answers, where height is scarce: the empty mat asks the question too. */
  bare: boolean
  pending: boolean
  onDecide: (decision: ChkobbaOpeningDecision) => void
}

export function ChkobbaOpeningPrompt({ bare, pending, onDecide }: Props) {
  return (
    <ActionDock title={bare ? undefined : t('chkobba.openingPrompt')} tight={bare}>
      <Button
        icon="checkCircle"
        haptics="medium"
        label={t('chkobba.openingKeep')}
        disabled={pending}
        onPress={() => onDecide('keep')}
      />
      <Button
        icon="send"
        variant="felt"
        haptics="medium"
        label={t('chkobba.openingThrow')}
        disabled={pending}
        onPress={() => onDecide('throw')}
      />
    </ActionDock>
  )
}
