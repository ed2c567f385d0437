import { t } from '@/messages'
import { Button, type ButtonSize } from '@/ui/controls/Button'
import { EmptyState } from '@/ui/shell/EmptyState'

type Props = { title: string; onRetry: () => void; size?: ButtonSize }

/** Shown in place of data whose request failed, with a retry button. */
export function LoadFailure({ title, onRetry, size }: Props) {
  return (
    <EmptyState
      icon="alertCircle"
      title={title}
      action={
        <Button variant="outline" icon="refresh" size={size} label={t('common.retry')} onPress={onRetry} />
      }
    />
  )
}
