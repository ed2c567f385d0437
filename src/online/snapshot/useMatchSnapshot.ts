import { type QueryKey, useQuery } from '@tanstack/react-query'
import { callProcedure } from '@/core/procedures'
import type { RealtimeStatus } from '@/core/topicRegistry'
import type { RoomSummary } from '@/model/roomSummary'
import type { MatchSnapshot, OnlineAdapter, OnlineViewer } from '../adapter'
import { tablePollInterval, waitsOnOthers } from './pollTimes'
import { hasFailed } from './queryOutcome'
import { versionedStructuralSharing } from './snapshotOrder'
import { useMatchSnapshotPush } from './useMatchSnapshotPush'

type Options<Snapshot extends MatchSnapshot> = {
  adapter: OnlineAdapter<Snapshot>
  viewer: OnlineViewer
  room: RoomSummary | null
  /** Null for somebody who watches. */
  seatIndex: number | null
  watchId: string | undefined
  /** The room is in play or over, and the viewer may see its match. */
  enabled: boolean
  realtime: RealtimeStatus
}

/** The newest snapshot of the match, by polls, by pushes and by the answers to the player's own moves. */
export function useMatchSnapshot<Snapshot extends MatchSnapshot>(options: Options<Snapshot>) {
  const { adapter, viewer, room, seatIndex, watchId, enabled, realtime } = options
  const source = room && { roomId: room.id, spectatorRequestId: watchId, viewerId: viewer.id }
  const key: QueryKey = source ? adapter.snapshotKey(source) : ['online', adapter.game, 'idle']

  const query = useQuery({
    queryKey: key,
    queryFn: ({ signal }) => source && adapter.fetchSnapshot({ ...source, signal, callProcedure }),
    enabled,
    staleTime: 2_000,
    gcTime: 60_000,
    refetchOnWindowFocus: true,
    retryDelay: 300,
    structuralSharing: versionedStructuralSharing,
    refetchInterval: ({ state: { data: match } }) =>
      tablePollInterval(
        realtime,
        waitsOnOthers({
          viewerSeatIndex: seatIndex,
          match: match
            ? {
                finished: adapter.isFinished(match),
                playing: adapter.isPlaying(match),
                turnSeat: match.turnSeat,
              }
            : null,
        }),
      ),
  })

  useMatchSnapshotPush({
    enabled: enabled && seatIndex !== null,
    game: adapter.game,
    queryKey: key,
    read: adapter.readSnapshot,
    roomId: room && room.id,
    viewerId: viewer.id,
  })

  const failed = hasFailed(query)
  return {
    /** Null before there is a room. */
    key: source && key,
    held: query.data ?? null,
    failed,
    pending: enabled && query.data === undefined && !failed,
    /** This screen's first read is on its way; what the cache holds may be from an earlier visit. */
    firstRead: enabled && !query.isFetchedAfterMount && query.fetchStatus !== 'idle',
    /** The server has said whether there is a match. */
    settled: query.data !== undefined && !failed,
  }
}
