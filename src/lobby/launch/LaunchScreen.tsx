/*
 * Gathers what the launch wizard needs before it mounts, and shows a placeholder or a retry screen
 * until then. The viewer, the profile and the saved preferences hold the wizard back; the points
 * and the active room do not. The header is the same in each of these states, so the title stays
 * put while the body changes.
 */
import { StyleSheet, View } from 'react-native'
import { useMyProfile } from '@/account/profile'
import { t } from '@/messages'
import type { GameCatalogEntry } from '@/model/games'
import { useGamePoints } from '@/model/points/useGamePoints'
import { getDefaultRoomName } from '@/model/roomName'
import { useActiveRoom } from '@/model/rooms/useActiveRoom'
import { useOnlineViewer } from '@/online/useOnlineViewer'
import { Button } from '@/ui/controls/Button'
import { Skeleton } from '@/ui/feedback/Skeleton'
import { AppHeader } from '@/ui/shell/AppHeader'
import { EmptyState } from '@/ui/shell/EmptyState'
import { Screen } from '@/ui/shell/Screen'
import type { CafeAttribution } from '../cafeAttribution'
import { useLaunchPreferences } from './launchRoom'
import { LaunchWizard } from './LaunchWizard'

type Props = { game: GameCatalogEntry; cafe: CafeAttribution | null }

/** Waits for what the wizard starts from: the player's last choices, and the name for their table. */
export function LaunchScreen({ game, cafe }: Props) {
  const { viewer } = useOnlineViewer()
  const profile = useMyProfile()
  const preferences = useLaunchPreferences(game.id)
  // Null means that the balance is not known, whether it is still loading or could not be read.
  const { data: points = null } = useGamePoints()
  const { data: activeRoom = null } = useActiveRoom()
  // A failed query is no longer pending, so a profile that cannot be read does not block the
  // launch. The preferences query stays pending while there is no user, because it is disabled
  // then.
  if (!viewer || profile.isPending || preferences.isPending) return <LaunchPlaceholder game={game} />
  // A failed refetch keeps the data read before, so it does not replace an open wizard with the
  // retry screen.
  if (!preferences.data) return <RulesUnreachable game={game} onRetry={() => void preferences.refetch()} />
  // The key remounts the wizard when the game changes, so that no choice made for one game carries
  // over to another.
  return (
    <LaunchWizard
      key={game.id}
      game={game.id}
      preferences={preferences.data}
      initialName={getDefaultRoomName(viewer.displayName, game.id)}
      points={points}
      activeRoom={activeRoom}
      header={launchHeader(game)}
      cafe={cafe}
    />
  )
}

export const launchHeader = (game: GameCatalogEntry) => (
  <AppHeader title={t('customize.title', { game: t(game.nameKey) })} subtitle={t('customize.description')} />
)

const LaunchPlaceholder = ({ game }: { game: GameCatalogEntry }) => (
  <Screen header={launchHeader(game)}>
    <View accessible accessibilityLabel={t('common.loading')} style={styles.placeholder}>
      <Skeleton height={44} radius={16} />
      <Skeleton width="40%" height={20} />
      <Skeleton height={52} radius={14} />
      <Skeleton height={96} radius={16} />
      <Skeleton height={72} radius={18} />
      <Skeleton height={72} radius={18} />
    </View>
  </Screen>
)

const RulesUnreachable = ({ game, onRetry }: { game: GameCatalogEntry; onRetry: () => void }) => (
  <Screen header={launchHeader(game)}>
    <EmptyState
      icon="alert"
      title="Could not load your house rules"
      description="Check your connection, then try again."
      action={<Button icon="refresh" label={t('common.retry')} onPress={onRetry} />}
    />
  </Screen>
)

const styles = StyleSheet.create({ placeholder: { gap: 16 } })
