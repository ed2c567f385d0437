/*
 * Turns a table link into the screen that fits it. The route parameters are read into a game, a
 * code and a watch flag, which then pass through a row of checks: known game, loaded session,
 * signed-in viewer, and watching allowed. Only a link that passes them all reaches the game's own
 * table, which loads on demand. Meanwhile the route reports the code as the room on screen and
 * corrects a link whose game is not the room's.
 */
import { Stack, useLocalSearchParams } from 'expo-router'
import { Suspense } from 'react'
import { SignInPrompt } from '@/account/SignInPrompt'
import { buildReturnPath } from '@/core/returnPath'
import type { RouteParam } from '@/core/routeParam'
import { t } from '@/messages'
import { type GameKey, isGameKey } from '@/model/games'
import { normalizeRoomCode } from '@/model/rooms/roomCode'
import { useRoomOnScreen } from '@/model/rooms/useRoomOnScreen'
import { OnlineTableGate } from '@/online/gate/OnlineTableGate'
import type { OnlineTableProps } from '@/online/onlineTable'
import { onlineGamePolicies } from '@/online/policies'
import { useOnlineViewer } from '@/online/useOnlineViewer'
import { Button } from '@/ui/controls/Button'
import { AppHeader } from '@/ui/shell/AppHeader'
import { EmptyState } from '@/ui/shell/EmptyState'
import { goHome } from '@/ui/shell/exits'
import { LoadingScreen } from '@/ui/shell/LoadingScreen'
import { Screen } from '@/ui/shell/Screen'
import { screenStatusBar } from '@/ui/shell/screenStatusBar'
import { useTheme } from '@/ui/theme/theme'
import { onlineTables } from './onlineTables'
import { useRoomGameRedirect } from './useRoomGameRedirect'

type Params = Record<'game' | 'code' | 'spectate', RouteParam>

/**
 * A route parameter can be missing, or an array when it is repeated, so only a plain string
 * counts. Anything else gives a null game or an empty code. Only the exact value '1' means
 * watching: 'true' opens the table for play.
 */
const readLink = ({ game, code, spectate }: Params) => ({
  game: typeof game === 'string' && isGameKey(game) ? game : null,
  code: typeof code === 'string' ? normalizeRoomCode(code) : '',
  spectate: spectate === '1',
})

/** The one way to an online table, for players and for friends who watch. */
export function OnlineTableRoute() {
  const link = readLink(useLocalSearchParams() as Params)
  const { status, viewer } = useOnlineViewer()
  const { name: theme } = useTheme()
  // The table calls for a light status bar in either theme; the other screens follow the theme.
  const showsTable = link.game !== null && viewer !== null
  useRoomOnScreen(link.code)
  useRoomGameRedirect({ ...link, enabled: viewer !== null })
  return (
    <>
      {/* A swipe across the cards must not leave the table. */}
      <Stack.Screen
        options={{
          animation: 'fade',
          gestureEnabled: false,
          ...screenStatusBar(showsTable || theme === 'dark' ? 'light' : 'dark'),
        }}
      />
      <TableBehindLink {...link} viewer={viewer} loading={status === 'loading'} />
    </>
  )
}

type Link = ReturnType<typeof readLink> & {
  viewer: OnlineTableProps['viewer'] | null
  loading: boolean
}

/**
 * The order of the checks matters. An unknown game is reported before the session is looked at,
 * since signing in would not help. Loading comes before the viewer check, or a player whose
 * session is still being read could be asked to sign in.
 */
function TableBehindLink({ game, code, spectate, viewer, loading }: Link) {
  if (!game) return <UnknownGame code={code} />
  if (loading) return <LoadingScreen />
  if (!viewer) return <SignInToPlay game={game} code={code} spectate={spectate} />
  if (spectate && !onlineGamePolicies[game].spectate) {
    return <OnlineTableGate game={game} code={code} gate={{ kind: 'spectate-unsupported' }} />
  }
  // The key resets the state for another table, and between watching and playing.
  const key = `${game}:${code}:${spectate ? 'watch' : 'play'}`
  // For room AB12 of rami the key is 'rami:AB12:play', and 'rami:AB12:watch' for a friend who
  // watches.
  return <OnlineTableFor key={key} game={game} code={code} spectate={spectate} viewer={viewer} />
}

/**
 * The table component is lazy, so it suspends until its code has arrived; the fallback fills that
 * time.
 */
export function OnlineTableFor({ game, ...table }: OnlineTableProps & { game: GameKey }) {
  const Table = onlineTables[game]
  return (
    <Suspense fallback={<LoadingScreen />}>
      <Table {...table} />
    </Suspense>
  )
}

const UnknownGame = ({ code }: { code: string }) => (
  <Screen header={<AppHeader title={t('table.room', { code })} />}>
    <EmptyState
      icon="cards"
      title="This game is not available"
      description="The link names a game Tarvelo does not have. Pick a table from the lobby."
      action={<Button icon="home" label={t('nav.home')} onPress={goHome} />}
    />
  </Screen>
)

type TableLink = { game: GameKey; code: string; spectate: boolean }

/**
 * The return path keeps the watch flag, so that a friend who came to watch does not come back as a
 * player.
 */
const SignInToPlay = ({ game, code, spectate }: TableLink) => (
  <Screen header={<AppHeader title={t(`game.${game}`)} subtitle={t('table.room', { code })} />}>
    <SignInPrompt
      title={t('lobby.signIn')}
      description="Sign in to take your seat at this table."
      returnTo={buildReturnPath(`/table/${game}/${code}`, { spectate: spectate ? '1' : null })}
    />
  </Screen>
)
