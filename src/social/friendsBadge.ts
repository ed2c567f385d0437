/** The part of the social snapshot that the count on the friends tab reads. */
export type FriendsBadgeSnapshot = {
  friendships: readonly { status: string; direction: string }[]
  invitations: readonly { status: string; direction: string; actionable: boolean; expiresAt: string }[]
}

/** Friend requests and table invitations that wait for the player's answer. */
export function friendsBadgeCount(snapshot: FriendsBadgeSnapshot | undefined, now: number): number {
  if (!snapshot) return 0
  const requests = snapshot.friendships.filter(waiting)
  const invitations = snapshot.invitations.filter(
    invitation => waiting(invitation) && invitation.actionable && Date.parse(invitation.expiresAt) > now,
  )
  return requests.length + invitations.length
}

const waiting = (item: { status: string; direction: string }) =>
  item.status === 'pending' && item.direction === 'incoming'
