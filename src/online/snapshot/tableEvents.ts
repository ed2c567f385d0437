import { parseAppRealtimeEvent } from '@/model/appRealtimeEvent'
import type { GameKey } from '@/model/games'
import type { RoomEndReason } from '@/model/roomSummary'
import { shouldInvalidateSnapshot } from './snapshotOrder'

/** How a room ended, as a realtime event tells it. */
export type RoomLifecycle = { endReason: RoomEndReason | null; status: 'finished' | 'cancelled' }

export type TableEventEffect =
  | { kind: 'room-ended'; lifecycle: RoomLifecycle }
  | { kind: 'refetch-room' | 'refetch-snapshot' | 'refetch-points' | 'refetch-spectators' }

type TableEvent = {
  event: string
  payload: unknown
  game: GameKey
  roomId: string
  /** The version of the cached match. */
  snapshotVersion: number | null
}

const endReasons: readonly RoomEndReason[] = ['abandoned', 'completed', 'host_closed', 'player_left']

/** What the table has to do about an event on the room's realtime topic; null when it is not concerned. */
export function tableEventEffect(news: TableEvent): TableEventEffect | null {
  const event = news.event === 'app' ? parseAppRealtimeEvent(news.payload) : null
  if (!event || (event.roomId !== undefined && event.roomId !== news.roomId)) return null
  switch (event.entity) {
    case 'room':
      if (event.action !== 'delete') return { kind: 'refetch-room' }
      return {
        kind: 'room-ended',
        lifecycle: {
          endReason: endReasons.find(reason => reason === event.endReason) ?? null,
          status: event.status === 'cancelled' ? 'cancelled' : 'finished',
        },
      }
    case 'match': {
      const concerns = event.game === undefined || event.game === news.game
      return concerns && shouldInvalidateSnapshot(news.snapshotVersion, event.version)
        ? { kind: 'refetch-snapshot' }
        : null
    }
    case 'balance':
      return { kind: 'refetch-points' }
    case 'spectate':
      return { kind: 'refetch-spectators' }
    case 'ranking':
    case 'social':
      return null
  }
}
