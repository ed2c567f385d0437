import type { Friendship, RoomInvitation, SocialSnapshot } from './socialSnapshot'

export type SocialLists = {
  friends: Friendship[]
  /** Friend requests that wait for the player's answer. */
  incoming: Friendship[]
  sent: Friendship[]
  /** Table invitations that the player has not answered, whether or not it is too late. */
  invitations: RoomInvitation[]
}

export function socialLists({
  friendships,
  invitations,
}: Pick<SocialSnapshot, 'friendships' | 'invitations'> = emptySnapshot): SocialLists {
  const pending = friendships.filter(({ status }) => status === 'pending')
  return {
    friends: friendships.filter(({ status }) => status === 'accepted'),
    incoming: pending.filter(({ direction }) => direction === 'incoming'),
    sent: pending.filter(({ direction }) => direction === 'outgoing'),
    invitations: invitations.filter(
      ({ direction, status }) => direction === 'incoming' && status === 'pending',
    ),
  }
}

const emptySnapshot = { friendships: [], invitations: [] }

/** What waits for the player's answer. The server alone says whether it is too late: the phone's clock may be wrong. */
export function friendsBadgeCount(snapshot: SocialSnapshot | undefined): number {
  const { incoming, invitations } = socialLists(snapshot)
  return incoming.length + invitations.filter(({ actionable }) => actionable).length
}
