/*
 * Offers a retry or a fresh start from Home through ErrorScreen, which swaps in its own advice for
 * a failed load.
 */
import { type ErrorBoundaryProps, router } from 'expo-router'
import { t } from '@/messages'
import { ErrorScreen } from './ErrorScreen'

export function RootErrorBoundary({ error, retry }: ErrorBoundaryProps) {
  const startOver = async () => {
    // The retry is awaited first, so the navigation follows once the boundary has reset.
    await retry()
    router.replace('/home')
  }
  return (
    <ErrorScreen
      error={error}
      source="boundary:root"
      title="Something went wrong"
      message="Tarvelo ran into a problem and had to close this screen. Try again, or start over from Home."
      actions={[
        { label: t('common.retry'), onPress: () => void retry(), primary: true },
        { label: t('nav.home'), onPress: () => void startOver() },
      ]}
    />
  )
}
