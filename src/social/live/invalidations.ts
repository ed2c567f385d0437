/*
 * Turns an event into the query keys that it makes stale, in two steps. The entity gives targets,
 * which are plain names and need no user, and queryKeyFor then gives each target its key for the
 * user at hand.
 */
import type { QueryKey } from '@tanstack/react-query'
import { profileKeys } from '@/account/profile'
import type { AppRealtimeEvent } from '@/model/appRealtimeEvent'
import { pointsKeys } from '@/model/points/gamePoints'
import { activeRoomKeys } from '@/model/rooms/roomKeys'
import { socialKeys } from '../socialKeys'

export type InvalidationTarget = 'snapshot' | 'spectate' | 'activeRoom' | 'points' | 'profile'

/**
 * The mapped type demands an entry for each entity, even an empty one. RECONNECT_INVALIDATIONS is
 * gathered from these lists, so a target that stands in none of them is not reread after a
 * reconnect. The Set there keeps one 'snapshot' out of three.
 */
const targetsOfEntity: { [entity in AppRealtimeEvent['entity']]: InvalidationTarget[] } = {
  social: ['snapshot', 'activeRoom'],
  room: ['snapshot', 'activeRoom'],
  spectate: ['spectate', 'activeRoom'],
  balance: ['points', 'snapshot'],
  ranking: ['profile'],
  // The table follows its match by itself.
  match: [],
}

export const invalidationsForEvent = ({ entity }: Pick<AppRealtimeEvent, 'entity'>): InvalidationTarget[] =>
  targetsOfEntity[entity]

/** Everything that events keep fresh: it may have changed while the notifications topic was not live. */
export const RECONNECT_INVALIDATIONS: InvalidationTarget[] = [
  ...new Set(Object.values(targetsOfEntity).flat()),
]

export function queryKeyFor(target: InvalidationTarget, userId: string): QueryKey {
  switch (target) {
    case 'snapshot':
      return socialKeys.snapshot(userId)
    case 'spectate':
      return socialKeys.spectate(userId)
    case 'activeRoom':
      return activeRoomKeys.all
    case 'points':
      return pointsKeys.all
    case 'profile':
      return profileKeys.all
  }
}
