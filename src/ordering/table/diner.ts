export type DinerIdentity = {
  id: string
  displayName: string
  avatarColor: string
  avatarUrl: string | null
  /** At this café. */
  points: number
}

/** Who is ordering. "staff" is anybody who is signed in and no player. */
export type DinerState =
  | { kind: 'player'; identity: DinerIdentity; pointsKnown: boolean; pointsFailed: boolean }
  | { kind: 'loading' }
  | { kind: 'staff' }
  | { kind: 'guest'; onSignIn: () => void }
