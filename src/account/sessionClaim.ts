/** What the backend says to a phone that claims the account's device lease. */
export type SessionLease =
  | { kind: 'active' }
  /** Another phone or login has it. */
  | { kind: 'inactive' }
  /** This phone's session is over. */
  | { kind: 'invalid' }
  /** Blocked until somebody has looked at the account. `requested`: the player has explained themselves. */
  | { kind: 'review'; requested: boolean }
  | { kind: 'unavailable' }

export function parseSessionClaim(answer: unknown): SessionLease {
  if (typeof answer === 'boolean') return { kind: answer ? 'active' : 'inactive' }
  const { status, review_requested } = (answer ?? {}) as Record<string, unknown>
  switch (status) {
    case 'active':
    case 'inactive':
    case 'invalid':
      return { kind: status }
    case 'review_required':
      return { kind: 'review', requested: review_requested === true }
    default:
      return { kind: 'unavailable' }
  }
}
