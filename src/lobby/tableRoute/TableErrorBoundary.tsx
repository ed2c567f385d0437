import type { ErrorBoundaryProps } from 'expo-router'
import { t } from '@/messages'
import { ErrorScreen } from '@/ui/shell/ErrorScreen'
import { goHome } from '@/ui/shell/exits'

/** Shown when an online table fails to render, or its code to load. */
export const TableErrorBoundary = ({ error, retry }: ErrorBoundaryProps) => (
  <ErrorScreen
    error={error}
    source="boundary:table"
    title="This table ran into a problem"
    message="Something went wrong while showing the table. Your seat is still yours: go back to Home and open the table again from there, or try again."
    actions={[
      { label: t('nav.home'), onPress: goHome, primary: true },
      { label: t('common.retry'), onPress: () => void retry() },
    ]}
  />
)
