/*
 * Shows the friend finder and, under it, the list of accepted friends. For each friend drawn it
 * combines presence, the player's own table, the watch requests and the running action into the
 * plain values that FriendRow takes. The props it does not use itself, among them the actions,
 * pass through to the rows unchanged.
 */
import type { ReactElement } from 'react'
import { StyleSheet, View } from 'react-native'
import { t } from '@/messages'
import { useProgressiveCount } from '@/ui/feedback/useProgressiveCount'
import { canInviteFriend, friendActivityText, isFriendOnline } from '../friendStatus'
import { MAX_PRESENCE_TOPICS } from '../live/presence'
import type { Friendship, SocialActiveRoom } from '../socialSnapshot'
import { canRequestWatch, type SpectateRequest, watchRequestFor } from '../watchRequests'
import { type FriendActions, FriendRow, type FriendWatchState } from './FriendRow'
import { SocialSection } from './SocialSection'

const ROWS_AT_A_TIME = 12

type Props = {
  friends: Friendship[]
  /** Who has the application open. */
  online: ReadonlySet<string>
  /** The player's own table. */
  activeRoom: SocialActiveRoom | null
  requests: SpectateRequest[]
  spectateReady: boolean
  /** The key of the action that runs. */
  pendingKey: string | null
  cancellingId: string | null
  finder: ReactElement
  actions: FriendActions
}

export function FriendsPanel({ friends, online, activeRoom, requests, pendingKey, finder, ...row }: Props) {
  // Limits how many rows are mounted. The empty check uses friends.length instead, so the empty
  // text does not depend on how far the drawing has come.
  const drawn = useProgressiveCount(friends.length, ROWS_AT_A_TIME)
  return (
    <View style={styles.page}>
      {finder}
      <SocialSection
        title={t('friends.accepted')}
        empty={friends.length === 0}
        emptyText={t('friends.noFriends')}
      >
        {friends.slice(0, drawn).map((friendship, index) => {
          // Nobody tells whether the friends further down are here, unless they sit at a table.
          const known = index < MAX_PRESENCE_TOPICS || friendship.room !== null
          // The action keys end in the other player's profile id, not in the friendship's id: a
          // pendingKey of 'send-invitation:p1' puts the invite spinner on the row whose friend.id
          // is p1.
          return (
            <FriendRow
              key={friendship.id}
              friendship={friendship}
              online={known ? isFriendOnline(friendship, online) : undefined}
              activity={known ? friendActivityText(friendship, online) : undefined}
              canInvite={canInviteFriend(friendship, activeRoom)}
              watch={watchStateOf(friendship, requests)}
              busy={pendingKey !== null}
              inviting={pendingKey === `send-invitation:${friendship.friend.id}`}
              requestingWatch={pendingKey === `request-spectate:${friendship.friend.id}`}
              {...row}
            />
          )
        })}
      </SocialSection>
    </View>
  )
}

/**
 * Null leaves the watch controls out. The friendship is tested first, so a request is not even
 * looked up for a friend who cannot be watched now.
 */
function watchStateOf(friendship: Friendship, requests: SpectateRequest[]): FriendWatchState | null {
  if (!canRequestWatch(friendship)) return null
  const request = watchRequestFor(friendship, requests)
  if (!request) return { kind: 'available' }
  // Any status other than approved counts as pending, so a request that is over would show as
  // waiting if watchRequestFor returned it.
  return { kind: request.status === 'approved' ? 'approved' : 'pending', request }
}

const styles = StyleSheet.create({ page: { gap: 16 } })
