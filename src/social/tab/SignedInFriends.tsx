/*
 * Draws the four pages of the friends tab from two queries, the social snapshot and the requests
 * to watch. The snapshot is split into lists that feed the panels, the tab counts and the presence
 * lookup, while the actions hook supplies the callbacks and the keys of what is pending. The tab
 * bar and the pager share one selected tab, so either of them can change it. Removing a friend
 * takes two steps: the panel only stores the friendship here, and the sheet then sends the
 * removal.
 */
import { useIsFocused } from 'expo-router'
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { queryPersister } from '@/core/queryClient'
import { useSocialRealtimeStatus } from '@/core/realtime'
import { t } from '@/messages'
import { Screen } from '@/ui/shell/Screen'
import { TabPager } from '@/ui/shell/TabPager'
import { useTabSwipe } from '@/ui/shell/TabSwipe'
import { usePageLink } from '@/ui/shell/usePageLink'
import { useFriendPresence } from '../live/useFriendPresence'
import { socialLists } from '../socialLists'
import type { Friendship } from '../socialSnapshot'
import { useSocialSnapshot } from '../useSocialSnapshot'
import { useSpectateRequests } from '../useSpectateRequests'
import type { SpectateRequest } from '../watchRequests'
import { FriendFinder } from './FriendFinder'
import { FriendsError } from './FriendsError'
import { FriendsPanel } from './FriendsPanel'
import { FriendsSkeleton } from './FriendsSkeleton'
import { InvitationsPanel } from './InvitationsPanel'
import { isSocialTab, type SocialTab, socialTabCounts, socialTabs } from './pages'
import { FriendsOffline } from './RealtimeBadge'
import { RemoveFriendSheet } from './RemoveFriendSheet'
import { RequestsPanel } from './RequestsPanel'
import { SocialPage } from './SocialPage'
import { SocialTabs } from './SocialTabs'
import { SpectatingPanel } from './SpectatingPanel'
import { useFriendsActions } from './useFriendsActions'

/**
 * One shared array, so that renders without data pass the same reference on instead of a new one
 * each time.
 */
const noRequests: SpectateRequest[] = []

type Props = { userId: string; initialTab?: string }

export function SignedInFriends({ userId, initialTab }: Props) {
  const [tab, selectTab] = useSelectedTab(initialTab)
  // The friendship whose removal is being confirmed, or null. It is cleared on cancel and once the
  // removal has ended, whether or not it succeeded.
  const [leaving, setLeaving] = useState<Friendship | null>(null)

  const social = useSocialSnapshot()
  const watching = useSpectateRequests()
  const snapshot = social.data
  // Requests that haven't loaded and an empty answer look the same from here on;
  // watching.isSuccess is what tells them apart.
  const requests = watching.data ?? noRequests
  const lists = socialLists(snapshot)
  const { friends, incoming, sent, invitations } = lists
  const activeRoom = snapshot?.activeRoom ?? null
  // The user id is passed only while the screen has focus. The hook in the argument runs on every
  // render, so the order of hooks stays the same.
  const online = useFriendPresence(
    friends.map(({ friend }) => friend.id),
    useIsFocused() ? userId : undefined,
  )
  const { pendingKey, respondingKey, cancellingId, removing, ...actions } = useFriendsActions({
    activeRoom,
    friends,
  })

  // An empty list from the last run doesn't tell that nobody has asked since.
  const unread =
    !queryPersister.readThisRun(social.dataUpdatedAt) && (social.isError || social.fetchStatus !== 'idle')
  // With a kept snapshot that has no incoming requests and a fetch still running, the requests
  // page counts as unknown; with one kept request it is shown at once. The other two pages are
  // never unknown.
  const isUnknown = (page: SocialTab) =>
    unread &&
    ((page === 'requests' && incoming.length === 0) || (page === 'invitations' && invitations.length === 0))
  // With a snapshot, a failed refetch counts. Without one, isFetched can only mean that a fetch
  // has failed, and it stays true during a retry, so the error keeps its place instead of giving
  // way to the skeleton.
  const hasFailed = snapshot ? social.isError : social.isFetched

  const renderPanel = (page: SocialTab) => {
    // This check comes before every page, so even the spectating page waits for the snapshot,
    // although its requests come from the other query.
    if (!snapshot || isUnknown(page)) {
      // A paused fetch waits for the network and may bring nothing for a long time, so it gets the
      // error with its retry button rather than an endless skeleton.
      return hasFailed || social.isPaused ? (
        <FriendsError
          message={t('friends.error')}
          onRetry={() => void social.refetch()}
          retrying={social.isFetching}
        />
      ) : (
        <FriendsSkeleton />
      )
    }
    switch (page) {
      case 'friends':
        return (
          <FriendsPanel
            friends={friends}
            online={online}
            activeRoom={activeRoom}
            requests={requests}
            spectateReady={watching.isSuccess}
            pendingKey={pendingKey}
            cancellingId={cancellingId}
            actions={{ ...actions, remove: setLeaving }}
            finder={
              <FriendFinder
                friendships={snapshot.friendships}
                pendingKey={pendingKey}
                onAdd={actions.requestFriend}
              />
            }
          />
        )
      case 'requests':
        return (
          <RequestsPanel
            incoming={incoming}
            sent={sent}
            pendingKey={pendingKey}
            onRespond={actions.answerFriend}
          />
        )
      case 'invitations':
        return (
          <InvitationsPanel
            invitations={invitations}
            pendingKey={pendingKey}
            onRespond={actions.answerInvitation}
          />
        )
      case 'spectating':
        return (
          <SpectatingPanel
            requests={requests}
            respondingKey={respondingKey}
            cancellingId={cancellingId}
            onRespond={actions.answerWatch}
            onCancel={actions.cancelWatch}
            onOpen={actions.openWatch}
          />
        )
    }
  }

  // Two hooks are called inside this JSX, so an early return above it would change the order of
  // hooks.
  return (
    <Screen scroll={false} padding={0} gap={12} contentStyle={styles.screen}>
      <View style={styles.head}>
        <FriendsOffline status={useSocialRealtimeStatus()} />
        <SocialTabs value={tab} onChange={selectTab} counts={socialTabCounts(lists, requests)} />
        {watching.isFetched && !watching.isSuccess && (
          <FriendsError
            compact
            message={t('friends.spectateError')}
            onRetry={() => void watching.refetch()}
            retrying={watching.isFetching}
          />
        )}
      </View>
      <TabPager
        pages={socialTabs}
        value={tab}
        onChange={selectTab}
        outerSwipe={useTabSwipe()}
        warm={socialTabs.length}
        renderPage={page => <SocialPage>{renderPanel(page)}</SocialPage>}
        renderPlaceholder={() => (
          <View style={styles.placeholder}>
            <FriendsSkeleton />
          </View>
        )}
      />
      <RemoveFriendSheet
        friendship={leaving}
        pending={removing}
        onCancel={() => setLeaving(null)}
        onConfirm={friendship => actions.removeFriend(friendship, () => setLeaving(null))}
      />
    </Screen>
  )
}

/** A notification may open another page while the screen is there. */
function useSelectedTab(routeTab?: string) {
  // The route's name counts only for the first render, and a missing or unknown one gives
  // "friends". Later links come in through the callback below.
  const [tab, selectTab] = useState<SocialTab>(isSocialTab(routeTab) ? routeTab : 'friends')
  usePageLink(page => {
    // A name that is no page of this tab leaves the selection as it is.
    if (isSocialTab(page)) selectTab(page)
  })
  return [tab, selectTab] as const
}

const styles = StyleSheet.create({
  screen: { paddingBottom: 0 },
  head: { gap: 12, paddingHorizontal: 16 },
  placeholder: { paddingHorizontal: 16, paddingTop: 4 },
})
