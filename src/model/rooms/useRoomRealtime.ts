/*
 * Subscribes to a room's topic while the user holds a seat in it, and turns its messages into
 * cache invalidations, a deletion callback and a set of online users. The room that is passed in
 * decides the topic, so the subscription follows the seat: once the user is no longer in the
 * seats, the topic is null and the online set is emptied. Events carry no new room data into the
 * cache; they make the room or points query read again.
 */
import { useEffect, useEffectEvent, useState } from 'react'
import { queryClient } from '@/core/queryClient'
import { type RealtimeStatus, useRealtimeTopic } from '@/core/realtime'
import { parseAppRealtimeEvent } from '../appRealtimeEvent'
import { pointsKeys } from '../points/gamePoints'
import type { RoomEndReason, RoomSummary } from '../roomSummary'
import { roomKeys } from './roomKeys'
import { onlineUserIds, roomPresencePayload } from './roomPresence'
import { isSeatedAt } from './roomSeats'

export type RoomRealtimeState = {
  onlineUserIds: ReadonlySet<string>
  /** While false, nobody can tell who is online. */
  presenceKnown: boolean
  status: RealtimeStatus
}

type Options = {
  room: RoomSummary | null | undefined
  userId: string | null | undefined
  displayName: string
  onRoomDeleted: (reason: RoomEndReason | null) => void
}

/**
 * One shared set, because the hook compares by identity. A new empty set per render would differ
 * from it and set state again and again.
 */
const nobody: ReadonlySet<string> = new Set()

/** Keeps a room fresh while one of its players looks at it, and shows them to the others as online. */
export function useRoomRealtime({ room, userId, displayName, onRoomDeleted }: Options): RoomRealtimeState {
  const [online, setOnline] = useState(nobody)
  // Taken once at mount, so the presence payload keeps the same time across renders.
  const [onlineAt] = useState(() => new Date().toISOString())
  const topic = room && isSeatedAt(room, userId) ? `room:${room.id}` : null
  // Resets during render, so that no users of the former topic stay listed. The comparison with
  // `nobody` ends the repetition.
  if (!topic && online !== nobody) setOnline(nobody)

  const readRoomAgain = () => {
    if (room) void queryClient.invalidateQueries({ queryKey: roomKeys.detail(room.code), exact: true })
  }

  function onEvent(payload: unknown, name: string) {
    const event = name === 'app' ? parseAppRealtimeEvent(payload) : null
    // An event without a room id is let through, as a balance event may concern no particular
    // room.
    if (!event || (event.roomId && event.roomId !== room?.id)) return
    if (event.entity === 'room' && event.action === 'delete') {
      onRoomDeleted((event.endReason ?? null) as RoomEndReason | null)
    } else if (event.entity === 'room' || event.entity === 'match') {
      readRoomAgain()
    } else if (event.entity === 'balance' && userId) {
      void queryClient.invalidateQueries({ queryKey: pointsKeys.summary(userId), exact: true })
    }
  }

  const status = useRealtimeTopic(
    topic,
    { onEvent, onPresence: state => setOnline(onlineUserIds(state)) },
    {
      presenceKey: userId ?? undefined,
      track:
        room && userId
          ? roomPresencePayload({ displayName, onlineAt, roomCode: room.code, userId })
          : undefined,
    },
  )

  // Events from before the topic opened, or from while it was down, were missed: refetch.
  const catchUp = useEffectEvent(readRoomAgain)
  // `catchUp` sees the latest room without being a dependency, so a refetch follows a change of
  // status and not every change of the room.
  useEffect(() => {
    if (status === 'live') catchUp()
  }, [status])

  return { onlineUserIds: online, presenceKnown: status === 'live', status }
}
