/*
 * Decides what the launch route of a game shows. The game is looked up first, so an unknown or
 * inactive one ends in a notice whatever the sign-in state. After that the auth status picks a
 * loading screen, the launch screen or a sign-in prompt. The café attribution goes along to the
 * launch screen or into the path to return to after signing in.
 */
import { router, useLocalSearchParams, usePathname } from 'expo-router'
import { SignInPrompt } from '@/account/SignInPrompt'
import { useAuth } from '@/core/auth'
import { buildReturnPath } from '@/core/returnPath'
import { t } from '@/messages'
import { getGame } from '@/model/games'
import { Button } from '@/ui/controls/Button'
import { AppHeader } from '@/ui/shell/AppHeader'
import { EmptyState } from '@/ui/shell/EmptyState'
import { LoadingScreen } from '@/ui/shell/LoadingScreen'
import { Screen } from '@/ui/shell/Screen'
import { cafeAttributionParams, readCafeAttribution } from '../cafeAttribution'
import { launchHeader, LaunchScreen } from './LaunchScreen'

type Params = { game: string; cafeId?: string; cafeTableId?: string }

export function LaunchRoute() {
  const params = useLocalSearchParams<Params>()
  const path = usePathname()
  const { status } = useAuth()
  const game = getGame(params.game)
  const cafe = readCafeAttribution(params)

  if (!game?.active) return <NoSuchTable />
  if (status === 'loading') return <LoadingScreen />
  if (status === 'signedIn') return <LaunchScreen game={game} cafe={cafe} />
  // `usePathname` leaves out the query, so the café parameters have to be added to the return path
  // again.
  return (
    <Screen header={launchHeader(game)}>
      <SignInPrompt
        icon="table"
        title={t('games.signInToPlay')}
        description={t('lobby.signInCreateDescription')}
        returnTo={buildReturnPath(path, cafeAttributionParams(cafe))}
      />
    </Screen>
  )
}

/**
 * The button replaces the route, so that going back from the lobby does not lead here again.
 */
const NoSuchTable = () => (
  <Screen header={<AppHeader title={t('lobby.title')} />}>
    <EmptyState
      icon="cards"
      title="This game cannot be hosted"
      description="Pick a game in the lobby to set its table."
      action={<Button label={t('match.backLobby')} onPress={() => router.replace('/lobby')} />}
    />
  </Screen>
)
