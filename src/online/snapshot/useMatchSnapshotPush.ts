/*
 * Listens on the viewer's own notifications topic and puts a pushed match straight into the query
 * cache, without a request. pushedSnapshot first filters the event against the cached match, then
 * newerSnapshot chooses at the write.
 */
import type { QueryKey } from '@tanstack/react-query'
import { queryClient } from '@/core/queryClient'
import { useRealtimeTopic } from '@/core/realtime'
import type { GameKey } from '@/model/games'
import type { MatchSnapshot } from '../adapter'
import { newerSnapshot } from './snapshotOrder'
import { pushedSnapshot } from './snapshotPush'

type Options<Snapshot> = {
  enabled: boolean
  game: GameKey
  queryKey: QueryKey
  read: (raw: unknown) => Snapshot | null
  roomId: string | null
  viewerId: string
}

/** Writes the snapshots that the server pushes over realtime into the cache. */
export function useMatchSnapshotPush<Snapshot extends MatchSnapshot>(options: Options<Snapshot>) {
  const { enabled, game, queryKey, read, roomId, viewerId } = options
  // A null topic subscribes to nothing, which covers both a disabled hook and a missing room.
  useRealtimeTopic(enabled && roomId ? `notifications:${viewerId}` : null, {
    onEvent: (payload, event) => {
      if (!roomId) return
      const cached = queryClient.getQueryData<Snapshot | null>(queryKey) ?? null
      const pushed = pushedSnapshot({ event, payload, game, roomId, cached, read })
      if (!pushed) return
      // Compares with what the cache holds at the moment of writing, so a push can't replace a
      // newer version.
      queryClient.setQueryData<Snapshot | null>(queryKey, held => newerSnapshot(held, pushed))
    },
  })
}
