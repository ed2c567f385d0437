/*
 * Shows one page of the friends tab, or the sheet of special states, from fixtures that are
 * rebuilt around the current time. One snapshot is sorted into lists by `socialLists`, and those
 * lists feed both the tab counts and the panels, so the numbers match what is shown.
 */
import { useState } from 'react'
import { useNow } from '@/core/hooks/useNow'
import { socialActionKey } from '@/social/socialActions'
import { socialLists } from '@/social/socialLists'
import { FindFriend } from '@/social/tab/FindFriend'
import { FriendsPanel } from '@/social/tab/FriendsPanel'
import { InvitationsPanel } from '@/social/tab/InvitationsPanel'
import { type SocialTab, socialTabCounts } from '@/social/tab/pages'
import { RequestsPanel } from '@/social/tab/RequestsPanel'
import { SocialTabs } from '@/social/tab/SocialTabs'
import { SpectatingPanel } from '@/social/tab/SpectatingPanel'
import {
  activeRoomFixture,
  foundPlayer,
  onlineFixture,
  snapshotFixture,
  spectateRequestsFixture,
} from './circle'
import { idleAnswers, idleFinder, idleFriends, idleWatching } from './idleProps'
import { SocialStatesPreview } from './SocialStatesPreview'

/** Sooner than the first request runs out, so that none ever does. */
const RENEWAL_MS = 10_000

type Props = { view: SocialTab | 'states'; onTabChange: (tab: SocialTab) => void }

export function SocialPreview({ view, onTabChange }: Props) {
  // The field starts with the found player's username. Typing changes the text, but the result
  // stays the same player.
  const [text, setText] = useState(foundPlayer.username)
  // Expiry times are counted from this value. The shortest open request has 18 seconds, so a
  // renewal after 10 finds 8 left.
  const now = useNow(RENEWAL_MS)
  // This return must stay below the hooks, or their number would change when the view does.
  if (view === 'states') return <SocialStatesPreview />

  const lists = socialLists(snapshotFixture(now))
  const requests = spectateRequestsFixture(now)
  // Names one answer as under way, so that the requests page has a pending row. It needs at least
  // two incoming requests; the snapshot has two pending ones.
  const accepting = socialActionKey({
    kind: 'respond-friend',
    friendshipId: lists.incoming[1].id,
    accept: true,
  })
  return (
    <>
      <SocialTabs value={view} onChange={onTabChange} counts={socialTabCounts(lists, requests)} />
      {view === 'friends' && (
        <FriendsPanel
          {...idleFriends}
          friends={lists.friends}
          online={onlineFixture}
          activeRoom={activeRoomFixture}
          requests={requests}
          finder={<FindFriend {...idleFinder} value={text} onChangeText={setText} result={foundPlayer} />}
        />
      )}
      {view === 'requests' && (
        <RequestsPanel {...idleAnswers} incoming={lists.incoming} sent={lists.sent} pendingKey={accepting} />
      )}
      {view === 'invitations' && <InvitationsPanel {...idleAnswers} invitations={lists.invitations} />}
      {view === 'spectating' && <SpectatingPanel {...idleWatching} requests={requests} />}
    </>
  )
}
