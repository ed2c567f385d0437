import type { AppRealtimeEvent } from '@/model/appRealtimeEvent'
import { friendsOf } from '../social/friendships'
import type { Call } from '../state/call'

/** Broadcasts on the room's topic that something about it is to be read again. */
export const tellRoom = (call: Call, roomId: string, event: Omit<AppRealtimeEvent, 'roomId'>) =>
  call.broadcast(`room:${roomId}`, 'app', { roomId, ...event } satisfies AppRealtimeEvent)

export const tellPlayer = (call: Call, playerId: string, entity: AppRealtimeEvent['entity']) =>
  call.broadcast(`notifications:${playerId}`, 'app', { entity, action: 'update' } satisfies AppRealtimeEvent)

/** Where a player sits shows on their own home screen and in their friends' lists. */
export function tellCircle(call: Call, playerIds: string[]) {
  const circle = new Set(playerIds.flatMap(id => [id, ...friendsOf(call.db, id)]))
  for (const id of circle) tellPlayer(call, id, 'social')
}
