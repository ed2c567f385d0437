/*
 * Handles an error that reached the root in two stages. If the query cache held restored data,
 * that data is dropped and the screens are retried without showing anything; otherwise an error
 * screen offers a retry or a way home.
 */
import { type ErrorBoundaryProps, router } from 'expo-router'
import { useEffect, useEffectEvent, useState } from 'react'
import { reportCaughtError } from '@/core/crashReporter'
import { queryPersister } from '@/core/queryClient'
import { t } from '@/messages'
import { ErrorScreen } from '@/ui/shell/ErrorScreen'

/** The restored query cache is unchecked and may be the cause, so the screens first render once more without it. */
export function RootErrorBoundary(failure: ErrorBoundaryProps) {
  // Passed uncalled, so it is read once, on mount. The answer has to outlast discardRestored, or a
  // rerender could change branches in the middle of the recovery.
  const [heldRestored] = useState(queryPersister.holdsRestored)
  return heldRestored ? <RetryWithoutRestored {...failure} /> : <RootFailure {...failure} />
}

function RetryWithoutRestored({ error, retry }: ErrorBoundaryProps) {
  // The restored data must be gone before the retry, which would otherwise render from it again.
  const recover = useEffectEvent(() => {
    reportCaughtError(error, 'boundary:restored')
    queryPersister.discardRestored()
    void retry()
  })
  useEffect(() => recover(), [])
  return null
}

function RootFailure({ error, retry }: ErrorBoundaryProps) {
  // The failed screens are rendered again first, and only then replaced by Home.
  const startOver = async () => {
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
