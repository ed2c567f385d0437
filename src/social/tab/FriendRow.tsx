/*
 * Draws one friend with a remove button and, when there is something to do, a second line for
 * inviting and watching. FriendsPanel works out the watch state and the flags; this code maps them
 * to buttons and reports presses through the shared actions object. WatchControls goes with the
 * state from asking, to a countdown with cancel, to opening the game. Remove, invite and ask share
 * one busy flag, whereas cancelling is followed by its own id.
 */
import { StyleSheet, View } from 'react-native'
import { t } from '@/messages'
import { Badge } from '@/ui/controls/Badge'
import { Button } from '@/ui/controls/Button'
import { ExpiryCountdown } from '../ExpiryCountdown'
import type { Friendship } from '../socialSnapshot'
import type { SpectateRequest } from '../watchRequests'
import { PersonLine } from './PersonLine'
import { SocialRow } from './SocialRow'

/** How far the player is on the way to watching a friend's game. */
export type FriendWatchState =
  | { kind: 'available' }
  | { kind: 'pending'; request: SpectateRequest }
  | { kind: 'approved'; request: SpectateRequest }

/**
 * Asking to watch takes the friendship, since no request exists yet. Cancelling and opening take
 * the request that came out of it.
 */
export type FriendActions = {
  invite: (friendship: Friendship) => void
  watch: (friendship: Friendship) => void
  cancelWatch: (request: SpectateRequest) => void
  openWatch: (request: SpectateRequest) => void
  /** Asks for confirmation first. */
  remove: (friendship: Friendship) => void
}

type Props = {
  friendship: Friendship
  /** Left out, like the activity, when it is not known. */
  online?: boolean
  activity?: string
  canInvite: boolean
  /** Null when there is nothing to watch. */
  watch: FriendWatchState | null
  /** The player's requests to watch have loaded. Until then a duplicate could be sent. */
  spectateReady: boolean
  /**
   * FriendsPanel sets this while any keyed action runs, so it also blocks rows other than the one
   * being acted on.
   */
  busy: boolean
  inviting: boolean
  requestingWatch: boolean
  /**
   * Compared with the request's id, so among several waiting rows only the matching one shows the
   * spinner.
   */
  cancellingId: string | null
  actions: FriendActions
}

export function FriendRow(props: Props) {
  const { friendship, online, activity, canInvite, watch, busy, inviting, actions } = props
  const { displayName } = friendship.friend
  return (
    <SocialRow>
      <PersonLine
        profile={friendship.friend}
        subtitle={activity}
        online={online}
        trailing={
          <Button
            icon="trash"
            variant="ghost"
            size="sm"
            haptics="selection"
            accessibilityLabel={`${t('friends.remove')}: ${displayName}`}
            disabled={busy}
            onPress={() => actions.remove(friendship)}
          />
        }
      />
      {(canInvite || watch) && (
        <View style={styles.actions}>
          {canInvite && (
            <Button
              label={t('friends.invite')}
              accessibilityLabel={`${t('friends.invite')}: ${displayName}`}
              icon="send"
              variant="outline"
              size="sm"
              loading={inviting}
              disabled={busy}
              onPress={() => actions.invite(friendship)}
            />
          )}
          {watch && <WatchControls {...props} watch={watch} />}
        </View>
      )}
    </SocialRow>
  )
}

/**
 * Null is taken out of watch, so the switch needs no empty case. FriendRow passes watch again
 * after spreading its props, because the spread alone still carries the nullable type.
 */
type WatchProps = Omit<Props, 'watch'> & { watch: FriendWatchState }

function WatchControls(props: WatchProps) {
  const { friendship, watch, spectateReady, busy, requestingWatch, cancellingId, actions } = props
  const label = t('friends.watch')
  const { displayName } = friendship.friend
  switch (watch.kind) {
    // Both conditions must allow the press: with busy false and spectateReady false the button is
    // still disabled.
    case 'available':
      return (
        <Button
          label={label}
          accessibilityLabel={`${label}: ${displayName}`}
          icon="eye"
          size="sm"
          loading={requestingWatch}
          disabled={busy || !spectateReady}
          onPress={() => actions.watch(friendship)}
        />
      )
    // Busy is not applied to this cancel button, so a waiting request can be withdrawn while
    // another action runs.
    case 'pending':
      return (
        <>
          <ExpiryCountdown expiresAt={watch.request.expiresAt} />
          <Button
            label={t('friends.cancel')}
            accessibilityLabel={`${t('friends.cancel')}: ${label} ${displayName}`}
            variant="ghost"
            size="sm"
            loading={cancellingId === watch.request.id}
            onPress={() => actions.cancelWatch(watch.request)}
          />
        </>
      )
    // Opening depends on neither busy nor spectateReady, because the approved request is already
    // at hand.
    case 'approved':
      return (
        <>
          <Badge label={t('friends.approved')} tone="success" icon="checkCircle" style={styles.badge} />
          <Button
            label={label}
            accessibilityLabel={`${label}: ${displayName}`}
            icon="eye"
            size="sm"
            haptics="medium"
            onPress={() => actions.openWatch(watch.request)}
          />
        </>
      )
  }
}

const styles = StyleSheet.create({
  // Starts under the name, past the portrait.
  actions: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 8, paddingLeft: 56 },
  badge: { alignSelf: 'center' },
})
