/*
 * Tells the player that the cafés can't be shown, with the caller's description and a button that
 * runs onRetry without arguments.
 */
import { t } from '@/messages'
import { Button } from '@/ui/controls/Button'
import { EmptyState } from '@/ui/shell/EmptyState'

export const CafesUnavailable = ({ description, onRetry }: { description: string; onRetry: () => void }) => (
  <EmptyState
    icon="alert"
    title={t('cafe.errorTitle')}
    description={description}
    action={<Button variant="outline" icon="refresh" label={t('common.retry')} onPress={() => onRetry()} />}
  />
)
