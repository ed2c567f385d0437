/** What a player does among friends. */
export type SocialAction =
  | { kind: 'request-friend'; profileId: string }
  | { kind: 'respond-friend'; friendshipId: string; accept: boolean }
  | { kind: 'remove-friend'; friendshipId: string }
  | { kind: 'send-invitation'; inviteeId: string; roomId: string }
  | {
      kind: 'respond-invitation'
      invitationId: string
      accept: boolean
      /** The table's code, by which the seat is found when the answer is lost. */
      code?: string
    }
  | { kind: 'request-spectate'; targetUserId: string; roomId: string }

export const isAccept = (action: SocialAction): boolean =>
  (action.kind === 'respond-friend' || action.kind === 'respond-invitation') && action.accept

/** Tells which button an action belongs to. */
export function socialActionKey(action: SocialAction): string {
  switch (action.kind) {
    case 'request-friend':
      return `${action.kind}:${action.profileId}`
    case 'respond-friend':
      return `${action.kind}:${action.friendshipId}:${action.accept}`
    case 'remove-friend':
      return `${action.kind}:${action.friendshipId}`
    case 'send-invitation':
      return `${action.kind}:${action.inviteeId}`
    case 'respond-invitation':
      return `${action.kind}:${action.invitationId}:${action.accept}`
    case 'request-spectate':
      return `${action.kind}:${action.targetUserId}`
  }
}
