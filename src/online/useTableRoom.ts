import { useQuery } from '@tanstack/react-query'
import { useState } from 'react'
import type { RealtimeStatus } from '@/core/topicRegistry'
import { roomKeys } from '@/model/rooms/roomKeys'
import { fetchRoomByCode } from '@/model/rooms/roomReads'
import { roomPollInterval } from './snapshot/pollTimes'
import { hasFailed } from './snapshot/queryOutcome'
import type { RoomLifecycle } from './snapshot/tableEvents'

/** Holds null when no room has the code. Without a realtime status the room is read once. */
export const useTableRoom = (code: string, realtime: RealtimeStatus | null, enabled = true) =>
  useQuery({
    queryKey: roomKeys.detail(code),
    queryFn: ({ signal }) => fetchRoomByCode(code, signal),
    enabled: enabled && code !== '',
    staleTime: 5_000,
    refetchInterval: realtime !== null && roomPollInterval(realtime),
  })

/** The room of a table screen. Its last state is kept after the server has deleted it. */
export function useRoomLife(code: string, realtime: RealtimeStatus) {
  const query = useTableRoom(code, realtime)
  const [last, setLast] = useState(query.data ?? null)
  const room = query.data ?? last
  if (room !== last) setLast(room)

  const [seenPlaying, setSeenPlaying] = useState(false)
  if (room?.status === 'playing' && !seenPlaying) setSeenPlaying(true)
  const [ended, setEnded] = useState<RoomLifecycle | null>(null)

  const failed = hasFailed(query)
  return {
    room,
    loading: query.data === undefined && !failed,
    failed,
    vanished: query.isSuccess && query.data === null && room !== null,
    seenPlaying,
    /** The room's end, as a realtime event told it. */
    ended,
    setEnded,
  }
}
