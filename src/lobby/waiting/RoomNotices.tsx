/*
 * Holds the screens that stand in for a room: sign-in, loading, a failed request and a code
 * without a room. They take the same link from the route and share one header, so the title stays
 * the same while one replaces another. They fetch nothing themselves; a retry is handed back to
 * the caller.
 */
import { router } from 'expo-router'
import { StyleSheet, View } from 'react-native'
import { SignInPrompt } from '@/account/SignInPrompt'
import { t } from '@/messages'
import { Button } from '@/ui/controls/Button'
import { Skeleton } from '@/ui/feedback/Skeleton'
import { AppHeader } from '@/ui/shell/AppHeader'
import { EmptyState } from '@/ui/shell/EmptyState'
import { goLobby } from '@/ui/shell/exits'
import { Screen } from '@/ui/shell/Screen'

/** The route's parameters, for the screens shown while there is no room. */
export type RoomLink = { code: string; queued: boolean }

/**
 * A queued player reads that the search is on, without a code; otherwise the title names the code
 * from the link.
 */
const LinkHeader = ({ code, queued }: RoomLink) => (
  <AppHeader title={queued ? t('matchmaking.searching') : t('table.room', { code })} />
)

export const SignInToJoin = (link: RoomLink) => (
  <Screen header={<LinkHeader {...link} />}>
    <SignInPrompt title={t('lobby.signIn')} description={t('lobby.signInCreateDescription')} />
  </Screen>
)

/**
 * The group is one accessible element, so a screen reader says that the page loads and doesn't
 * step through blank shapes.
 */
export const RoomPlaceholder = (link: RoomLink) => (
  <Screen header={<LinkHeader {...link} />}>
    <View accessible accessibilityLabel={t('common.loading')} style={styles.blocks}>
      <Skeleton height={190} radius={18} />
      <Skeleton height={120} radius={18} />
      <View style={styles.seats}>
        <Skeleton height={132} radius={18} style={styles.seat} />
        <Skeleton height={132} radius={18} style={styles.seat} />
      </View>
    </View>
  </Screen>
)

/**
 * Stands for a request that failed, where trying again may help. RoomNotFound is for a request
 * that was answered without a room.
 */
export const RoomUnreachable = ({ onRetry, ...link }: RoomLink & { onRetry: () => void }) => (
  <Screen header={<LinkHeader {...link} />}>
    <EmptyState
      icon="alert"
      title="Could not load this table"
      description="Check your connection, then try again."
      action={<Button icon="refresh" label={t('common.retry')} onPress={onRetry} />}
    />
  </Screen>
)

/**
 * Joining goes back to the lobby and takes the code along as its room parameter. The second button
 * goes there without it.
 */
export const RoomNotFound = (link: RoomLink) => (
  <Screen header={<LinkHeader {...link} />}>
    <EmptyState
      icon="search"
      title={t('match.notFound', { code: link.code })}
      description={t('match.notFoundDescription')}
      action={
        <View style={styles.buttons}>
          <Button
            icon="door"
            label={t('lobby.join')}
            onPress={() => router.dismissTo({ pathname: '/lobby', params: { room: link.code } })}
          />
          <Button variant="outline" label={t('match.backLobby')} onPress={goLobby} />
        </View>
      }
    />
  </Screen>
)

const styles = StyleSheet.create({
  blocks: { gap: 16 },
  seats: { flexDirection: 'row', gap: 10 },
  seat: { flex: 1 },
  buttons: { gap: 10, marginTop: 6 },
})
