/*
 * Shows the panels of the friends tab with made-up people, rooms, invitations and watch requests.
 * Small builders fill in the fields that a sample does not care about, so each entry below names
 * only what sets it apart. All times hang on one moment, taken when the module loads and passed to
 * the panels as their present. Only the chosen tab and the friend about to be removed are state;
 * the other handlers do nothing.
 */
import { useState } from 'react'
import { FindFriend } from '@/social/tab/FindFriend'
import { FriendsError } from '@/social/tab/FriendsError'
import { FriendsPanel } from '@/social/tab/FriendsPanel'
import { FriendsSkeleton } from '@/social/tab/FriendsSkeleton'
import { InvitationsPanel } from '@/social/tab/InvitationsPanel'
import { RealtimeBadge } from '@/social/tab/RealtimeBadge'
import { RemoveFriendSheet } from '@/social/tab/RemoveFriendSheet'
import { RequestsPanel } from '@/social/tab/RequestsPanel'
import { SocialTabs } from '@/social/tab/SocialTabs'
import type { SocialTab } from '@/social/tab/socialTabs'
import { SpectatingPanel } from '@/social/tab/SpectatingPanel'
import type { Friendship, RoomInvitation, SocialProfile } from '@/social/socialSnapshot'
import type { SpectateRequest } from '@/social/watchRequests'
import { Sample, Samples } from '../Samples'

const nothing = () => {}
const opened = Date.now()
/**
 * 45 seconds after `opened`. The panels receive `opened` as `now`, so the time left is 45 seconds
 * at every render. With a running clock in its place, the samples would expire while being looked
 * at.
 */
const soon = new Date(opened + 45_000).toISOString()

/**
 * The id doubles as the username. It is also what the set of online friends holds: "hatem" there
 * matches the person of that id.
 */
const person = (id: string, displayName: string, avatarColor = 'bg-red'): SocialProfile => ({
  id,
  username: id,
  displayName,
  avatarColor,
})

const amira = person('amira', 'Amira Ben Salah')
const nour = person('nour_ch', 'Nour Chebbi', 'bg-gold')
const hatem = person('hatem', 'Hatem Jaziri', 'bg-blue')
/**
 * A long name and a long username, used in most panels to show how they cope with both.
 */
const long = person('abderrahmane_el_mestiri_1956', 'Abderrahmane El Mestiri Ben Mahmoud', 'bg-olive')

/**
 * `as const` keeps the game and the status as literal types; as plain strings they would not fit
 * the room types that spread this object.
 */
const table = {
  id: 'room',
  code: 'KAHWA',
  name: 'Kahwet El Houma',
  game: 'chkobba',
  status: 'playing',
} as const

/**
 * Takes its id from the friend, so one person can stand only once in a list. The "hatem" in the
 * pending key of the requests sample is such an id. Status and direction are the same for
 * everybody: which requests are incoming and which were sent is told by the prop that they are
 * passed in.
 */
const friendship = (friend: SocialProfile, room: Friendship['room'] = null): Friendship => ({
  id: friend.id,
  status: 'accepted',
  direction: 'incoming',
  createdAt: soon,
  friend,
  room,
})

/**
 * Person and status together make the id, as in "hatem-declined", so the same person may appear
 * once for each status.
 */
const watch = (target: SocialProfile, status: SpectateRequest['status']): SpectateRequest => ({
  id: `${target.id}-${status}`,
  roomId: table.id,
  roomCode: table.code,
  roomName: table.name,
  status,
  expiresAt: soon,
  requestedAt: soon,
  direction: 'outgoing',
  spectator: hatem,
  target,
})

/**
 * Turns a request round: the person who was to be watched becomes the one who asks. The prefix
 * keeps the ids apart, since the watching sample lists the same approved request in both
 * directions. The overrides must follow the spread, or the old values would win.
 */
const asked = (request: SpectateRequest): SpectateRequest => ({
  ...request,
  id: `from-${request.id}`,
  direction: 'incoming',
  spectator: request.target,
})

/**
 * The order of the spreads decides. A room starts from `table`, gets "waiting" over its "playing",
 * and then takes the given fields: `{ stakePoints: 2500 }` changes the stake and keeps four
 * players. `rest` comes last and replaces whole fields, so a room given there would drop the
 * merged one.
 */
const invitation = (
  id: string,
  room: Partial<RoomInvitation['room']>,
  rest?: Partial<RoomInvitation>,
): RoomInvitation => ({
  id,
  status: 'pending',
  direction: 'incoming',
  createdAt: soon,
  expiresAt: soon,
  actionable: true,
  affordable: true,
  inviter: amira,
  room: { ...table, status: 'waiting', stakePoints: 0, targetPlayers: 4, ...room },
  ...rest,
})

/**
 * The idle half of the finder's props, shared by three samples. Each adds its own text, result and
 * relation.
 */
const finder = { onChangeText: nothing, onSearch: nothing, onAdd: nothing, searching: false, adding: false }

export default function FriendsPage() {
  // Moves the tab bar only. The panels below are all drawn at once, whichever tab is chosen.
  const [tab, setTab] = useState<SocialTab>('friends')
  // Set by the panel's `remove` action, which passes the friendship; null keeps the sheet closed.
  // Cancelling and confirming both return to null, and the friend stays in the list, as that is
  // written out in the page.
  const [leaving, setLeaving] = useState<Friendship | null>(null)
  return (
    <Samples title="Friends">
      <Sample name="Pages">
        <SocialTabs value={tab} onChange={setTab} counts={{ requests: 2, invitations: 12, spectating: 1 }} />
      </Sample>
      <Sample name="The crew">
        <FriendsPanel
          friends={[
            friendship(amira, table),
            friendship(nour, table),
            friendship(person('ines', 'Ines Mejri', 'bg-gold'), table),
            friendship(hatem),
            friendship(long, { ...table, id: 'other', game: 'rami', status: 'waiting' }),
          ]}
          online={new Set(['hatem'])}
          activeRoom={{ ...table, id: 'own', status: 'waiting', targetPlayers: 4, seatedPlayers: 1 }}
          requests={[watch(amira, 'pending'), watch(nour, 'approved')]}
          spectateReady
          now={opened}
          pendingKey={null}
          cancellingId={null}
          actions={{
            invite: nothing,
            watch: nothing,
            cancelWatch: nothing,
            openWatch: nothing,
            remove: setLeaving,
          }}
          finder={
            <FindFriend {...finder} value="abderrahmane" result={long} relation="none" disabled={false} />
          }
        />
      </Sample>
      <Sample name="Found, and nobody">
        <FindFriend {...finder} value="nour_ch" result={nour} relation="friend" disabled={false} />
        <FindFriend {...finder} value="nobody" result={null} relation="none" disabled={false} />
      </Sample>
      <Sample name="Requests, while one is answered">
        <RequestsPanel
          incoming={[friendship(long), friendship(hatem)]}
          sent={[friendship(nour)]}
          pendingKey="respond-friend:hatem:true"
          onRespond={nothing}
        />
      </Sample>
      <Sample name="Invitations">
        <InvitationsPanel
          now={opened}
          pendingKey={null}
          onRespond={nothing}
          invitations={[
            invitation('free', {}),
            invitation('staked', { game: 'belote', stakePoints: 1000, name: 'Sahra fi Sidi Bou' }),
            invitation('dear', { stakePoints: 2500 }, { affordable: false }),
            invitation(
              'late',
              { game: 'w7ayda', name: 'Lammet El Jom3a with everybody from the old neighbourhood and more' },
              { actionable: false, inviter: long },
            ),
          ]}
        />
      </Sample>
      <Sample name="Watching">
        <SpectatingPanel
          now={opened}
          respondingKey={null}
          cancellingId={null}
          onRespond={nothing}
          onCancel={nothing}
          onOpen={nothing}
          requests={[
            asked(watch(long, 'pending')),
            asked(watch(nour, 'approved')),
            watch(amira, 'pending'),
            watch(nour, 'approved'),
            watch(hatem, 'declined'),
          ]}
        />
      </Sample>
      <Sample name="Nothing yet">
        <RequestsPanel incoming={[]} sent={[]} pendingKey={null} onRespond={nothing} />
      </Sample>
      <Sample name="Loading, failing, offline">
        <FriendsSkeleton />
        <FriendsError message="Friends could not be loaded." onRetry={nothing} retrying={false} />
        <FriendsError
          compact
          message="Spectator requests could not be synchronized."
          onRetry={nothing}
          retrying={false}
        />
        <RealtimeBadge status="offline" />
        <RealtimeBadge status="connecting" />
        <RealtimeBadge status="live" />
      </Sample>
      <RemoveFriendSheet
        friendship={leaving}
        pending={false}
        onCancel={() => setLeaving(null)}
        onConfirm={() => setLeaving(null)}
      />
    </Samples>
  )
}
