/*
 * Compares two readings of the social lists and words what is new as at most one line of text. An
 * item is new when its id is missing from the earlier list. Nothing is remembered here: the caller
 * keeps the earlier reading, joins the results of both comparisons and passes them to
 * arrivalToast.
 */
import { t } from '@/messages'
import { socialLists } from '../socialLists'
import type { SocialSnapshot } from '../socialSnapshot'
import { isAwaitingAnswer, type SpectateRequest } from '../watchRequests'

/** Something that a friend has just asked of the player. */
export type SocialArrival =
  | { kind: 'friendRequest'; id: string; name: string }
  | { kind: 'invitation' | 'spectate'; id: string; name: string; room: string }

/**
 * A reading that is missing on either side gives no arrivals, while an empty earlier snapshot is a
 * real baseline. The comparison runs on the lists that socialLists picks out, so a row also counts
 * as new when it was in the earlier snapshot but not in that list.
 */
export function snapshotArrivals(before?: SocialSnapshot, now?: SocialSnapshot): SocialArrival[] {
  if (!before || !now) return []
  const old = socialLists(before)
  const { incoming, invitations } = socialLists(now)
  return [
    ...notIn(old.incoming, incoming).map(({ id, friend }) => ({
      kind: 'friendRequest' as const,
      id,
      name: friend.displayName,
    })),
    ...notIn(old.invitations, invitations).map(({ id, inviter, room }) => ({
      kind: 'invitation' as const,
      id,
      name: inviter.displayName,
      room: room.name,
    })),
  ]
}

export function spectateArrivals(
  before: readonly SpectateRequest[] | undefined,
  requests: readonly SpectateRequest[] | undefined,
): SocialArrival[] {
  if (!before || !requests) return []
  // The status is checked after the comparison. If it were checked on both sides first, a request
  // that was declined before and is pending now would look new.
  return notIn(incoming(before), incoming(requests))
    .filter(isAwaitingAnswer)
    .map(({ id, roomName, spectator }) => ({
      kind: 'spectate',
      id,
      name: spectator.displayName,
      room: roomName,
    }))
}

const incoming = (requests: readonly SpectateRequest[]) =>
  requests.filter(({ direction }) => direction === 'incoming')

/**
 * Keeps the order of the later list, on which the first arrival of a kind depends.
 */
const notIn = <Item extends { id: string }>(before: readonly Item[], items: readonly Item[]): Item[] => {
  const known = new Set(before.map(({ id }) => id))
  return items.filter(({ id }) => !known.has(id))
}

/** The most urgent kind first: it alone is announced. */
const kinds = [
  { kind: 'spectate', several: 'friends.spectateRequestsLabel' },
  { kind: 'invitation', several: 'nav.roomInvitesLabel' },
  { kind: 'friendRequest', several: 'nav.friendRequestsLabel' },
] as const

/**
 * Arrivals of the less urgent kinds are left out of the text: one invitation and two friend
 * requests give the invitation alone. Several of one kind become a count, where others leaves out
 * the first, so two requests give 1 + 1 = 2.
 */
export function arrivalToast(arrivals: readonly SocialArrival[]): string | null {
  for (const { kind, several } of kinds) {
    const [first, ...others] = arrivals.filter(arrival => arrival.kind === kind)
    if (first) return others.length > 0 ? t(several, { count: others.length + 1 }) : arrivalMessage(first)
  }
  return null
}

function arrivalMessage(arrival: SocialArrival): string {
  // Each case narrows the type, which is why room can be read in the first two and not for a
  // friend request.
  switch (arrival.kind) {
    case 'spectate':
      return t('friends.spectateAlertDescription', { name: arrival.name, room: arrival.room })
    case 'invitation':
      return `${t('friends.invitedBy', { name: arrival.name })} · ${arrival.room}`
    case 'friendRequest':
      return `${arrival.name} sent you a friend request.`
  }
}
