/*
 * Lists the looks of the friends tab that the ordinary fixtures do not bring up: connection
 * badges, loading, errors and empty panels. It keeps no state and needs no provider of its own;
 * the handlers come from the idle props or are `previewOnly`.
 */
import { View } from 'react-native'
import { t } from '@/messages'
import { FindFriend } from '@/social/tab/FindFriend'
import { FriendsError } from '@/social/tab/FriendsError'
import { FriendsPanel } from '@/social/tab/FriendsPanel'
import { FriendsSkeleton } from '@/social/tab/FriendsSkeleton'
import { InvitationsPanel } from '@/social/tab/InvitationsPanel'
import { RealtimeBadge } from '@/social/tab/RealtimeBadge'
import { RequestsPanel } from '@/social/tab/RequestsPanel'
import { SpectatingPanel } from '@/social/tab/SpectatingPanel'
import { SectionHeading } from '@/ui/controls/SectionHeading'
import { previewOnly } from '../previewOnly'
import { idleAnswers, idleFinder, idleFriends, idleWatching } from './idleProps'

/**
 * The empty finder has a text but a null result, so it shows a search that found nobody and not an
 * untouched field. Its text is fixed: typing brings up the toast and is not kept. The error is
 * drawn twice, since the compact form has its own message.
 */
export const SocialStatesPreview = () => (
  <>
    <SectionHeading label="Realtime" />
    <View style={{ gap: 8 }}>
      <RealtimeBadge status="live" />
      <RealtimeBadge status="connecting" />
      <RealtimeBadge status="offline" />
    </View>

    <SectionHeading label="Loading" />
    <FriendsSkeleton />

    <SectionHeading label="Errors" />
    <FriendsError message={t('friends.error')} onRetry={previewOnly} retrying={false} />
    <FriendsError compact message={t('friends.spectateError')} onRetry={previewOnly} retrying={false} />

    <SectionHeading label="Empty" />
    <FriendsPanel
      {...idleFriends}
      friends={[]}
      online={new Set()}
      activeRoom={null}
      requests={[]}
      finder={<FindFriend {...idleFinder} value="nobody.here" onChangeText={previewOnly} result={null} />}
    />
    <RequestsPanel {...idleAnswers} incoming={[]} sent={[]} />
    <InvitationsPanel {...idleAnswers} invitations={[]} />
    <SpectatingPanel {...idleWatching} requests={[]} />
  </>
)
