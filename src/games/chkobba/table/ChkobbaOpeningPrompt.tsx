import { t } from '@/messages'
import { ActionDock } from '@/table/ActionDock'
import { Button } from '@/ui/controls/Button'
import type { ChkobbaOpeningDecision } from '../opening'

type Props = { pending: boolean; onDecide: (decision: ChkobbaOpeningDecision) => void }

export function ChkobbaOpeningPrompt({ pending, onDecide }: Props) {
  return (
    <ActionDock title={t('chkobba.openingPrompt')}>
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
