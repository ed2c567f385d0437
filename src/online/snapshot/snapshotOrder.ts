import { replaceEqualDeep } from '@tanstack/react-query'
import type { MatchSnapshot } from '../adapter'

type Ordered = Pick<MatchSnapshot, 'version' | 'updatedAt'>
type Maybe<Snapshot> = Snapshot | null | undefined

/** Polls, pushes and answers arrive in any order. This is the one of the two to show. */
export function newerSnapshot<Snapshot extends Ordered>(
  held: Maybe<Snapshot>,
  incoming: Maybe<Snapshot>,
): Snapshot | null {
  if (!held || !incoming) return incoming ?? held ?? null
  if (held.version !== incoming.version) return held.version > incoming.version ? held : incoming
  // False also when one of the times can't be read.
  return Date.parse(held.updatedAt) > Date.parse(incoming.updatedAt) ? held : incoming
}

/** For the cache: keeps the newest snapshot, and the identity of all that didn't change in it. */
export const versionedStructuralSharing = (held: unknown, incoming: unknown): unknown =>
  replaceEqualDeep(held, newerSnapshot(held as Maybe<Ordered>, incoming as Maybe<Ordered>))

/** Whether a realtime event may be about a newer version than the cached snapshot. */
export const shouldInvalidateSnapshot = (cachedVersion: number | null, version?: number): boolean =>
  version === undefined || cachedVersion === null || version > cachedVersion
