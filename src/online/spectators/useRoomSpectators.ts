/*
 * Reads the spectator rows of a room by polling and derives from them who awaits the viewer's
 * answer, who watches, and which names a watcher sees at the seats. Both exported hooks go through
 * the same query, keyed by room and viewer. When a row expires or an answer has been dealt with,
 * the room's key is invalidated, and fresh rows come back through that query. Expiry is judged
 * against a time kept in state beside the rows it was taken for.
 */
import { useQuery } from '@tanstack/react-query'
import { useEffect, useState } from 'react'
import { backendNow } from '@/core/backendTime'
import { queryClient } from '@/core/queryClient'
import type { RealtimeStatus } from '@/core/topicRegistry'
import type { RoomSummary } from '@/model/roomSummary'
import { nearestExpiry, refreshDelay } from '@/social/expiry'
import { useSpectateActions } from '@/social/useSpectateActions'
import type { RoomSpectatorRequest } from '@/social/watchRequests'
import { roomPollInterval } from '../snapshot/pollTimes'
import { fetchRoomSpectators, tableSpectatorKeys } from './spectatorRequests'
import { tableSpectators, withWatcherSeats } from './watchers'

type Options = { enabled: boolean; realtime: RealtimeStatus; roomId: string; viewerId: string }

/**
 * One shared array, because `useTableSpectators` compares rows by identity: a new empty array at
 * each render would set state during every render, without end.
 */
const noRows: RoomSpectatorRequest[] = []

function useRoomSpectators({ enabled, realtime, roomId, viewerId }: Options): RoomSpectatorRequest[] {
  const { data } = useQuery({
    queryKey: tableSpectatorKeys.viewer(roomId, viewerId),
    queryFn: ({ signal }) => fetchRoomSpectators(roomId, signal),
    enabled: enabled && roomId !== '',
    staleTime: 5_000,
    refetchInterval: roomPollInterval(realtime),
  })
  // The query may still hold cached rows after `enabled` turns false, so they are hidden here.
  return (enabled && data) || noRows
}

const readAgain = (roomId: string) =>
  queryClient.invalidateQueries({ queryKey: tableSpectatorKeys.room(roomId) })

export type TableSpectators = {
  /** Those who wait for the viewer's answer. */
  pending: RoomSpectatorRequest[]
  watching: RoomSpectatorRequest[]
  respond: (requestId: string, approve: boolean) => void
  /** The request that is being answered. */
  respondingId: string | null
}

/** Who watches a player's table, and who would like to. */
export function useTableSpectators(options: Options): TableSpectators {
  const { roomId, viewerId } = options
  const rows = useRoomSpectators(options)
  const [judged, setJudged] = useState({ rows, now: 0 })
  // New rows get a new time during render, so React renders again before rows judged by the old
  // time reach the screen.
  if (judged.rows !== rows) setJudged({ rows, now: backendNow() })
  const { respond } = useSpectateActions()

  const expiries = rows.map(row => row.expiresAt)
  const expiry = nearestExpiry(expiries, judged.now)
  useEffect(() => {
    if (expiry === null) return
    const refresh = () => {
      // The time is at least the expiry, even if the timer fires early. With an expiry of 10_000
      // and a clock at 9_990, `now` becomes 10_000, and the row no longer passes `expiresAt >
      // now`.
      setJudged(({ rows }) => ({ rows, now: Math.max(expiry, backendNow()) }))
      void readAgain(roomId)
    }
    const timer = setTimeout(refresh, refreshDelay(expiry, backendNow()))
    return () => clearTimeout(timer)
  }, [expiry, roomId])

  return {
    ...tableSpectators(rows, viewerId, judged.now),
    respond: (requestId, approve) => {
      // One answer at a time: a second press while the first is under way is dropped.
      if (respond.isPending) return
      respond.mutate({ requestId, approve }, { onSettled: () => void readAgain(roomId) })
    },
    respondingId: respond.isPending ? respond.variables.requestId : null,
  }
}

type Watched = { room: RoomSummary | null; realtime: RealtimeStatus; viewerId: string; watching: boolean }

/** The room as the viewer may see it: a watcher learns the players' names from the list of watchers. */
export function useWatchedRoom({ room, realtime, viewerId, watching }: Watched): RoomSummary | null {
  // Without a room the id is empty, which keeps the query off.
  const rows = useRoomSpectators({ enabled: watching, realtime, roomId: room?.id ?? '', viewerId })
  return room && withWatcherSeats(room, rows)
}
