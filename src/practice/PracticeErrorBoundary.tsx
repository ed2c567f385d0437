import { type ErrorBoundaryProps, router, useLocalSearchParams } from 'expo-router'
import { t } from '@/messages'
import { isGameKey } from '@/model/games'
import { ErrorScreen } from '@/ui/shell/ErrorScreen'
import { practiceStorage } from './devicePractice'

/** Shown when a practice table fails to render. Its saved game is deleted only when the player asks for a new deal. */
export function PracticeErrorBoundary({ error, retry }: ErrorBoundaryProps) {
  const { game } = useLocalSearchParams<{ game: string }>()
  const dealAnew = async () => {
    if (isGameKey(game)) await practiceStorage.clearGame(game)
    await retry()
  }
  return (
    <ErrorScreen
      error={error}
      source="boundary:practice"
      title="This practice table ran into a problem"
      message="Something went wrong while showing the table. Your game is kept on the phone: go back to Home and open it again, or deal a new game."
      actions={[
        { label: t('nav.home'), onPress: () => router.dismissTo('/home'), primary: true },
        { label: 'Deal a new game', onPress: () => void dealAnew() },
      ]}
    />
  )
}
