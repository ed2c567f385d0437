/*
 * Keeps one subscription to a room's topic and turns what arrives on it into callbacks and cache
 * work. onEvent hands reactions and gifts straight to the caller; other events go through
 * tableEventEffect, whose answer carryOut performs. Most effects only ask for a fresh read, while
 * the end of a room is written into the cache directly. Presence and connection status come over
 * the same subscription and are returned.
 */
import type { QueryKey } from '@tanstack/react-query'
import { useRef, useState } from 'react'
import { queryClient } from '@/core/queryClient'
import { type RealtimeStatus, useRealtimeTopic } from '@/core/realtime'
import type { GameKey } from '@/model/games'
import { pointsKeys } from '@/model/points/gamePoints'
import { roomKeys } from '@/model/rooms/roomKeys'
import { onlineUserIds, roomPresencePayload } from '@/model/rooms/roomPresence'
import type { RoomSummary } from '@/model/roomSummary'
import { TABLE_GIFT_EVENT, TABLE_REACTION_EVENT } from '@/reactions/catalogue'
import type { MatchSnapshot, OnlineViewer } from '../adapter'
import { tableSpectatorKeys } from '../spectators/spectatorRequests'
import { type RoomLifecycle, type TableEventEffect, tableEventEffect } from './tableEvents'

type Options = {
  game: GameKey
  /** Null for somebody who neither plays nor watches: no topic is subscribed then. */
  room: RoomSummary | null
  /** The viewer sits at the table, and the others see whether they are there. */
  seated: boolean
  snapshotKey: QueryKey | null
  viewer: OnlineViewer
  onEnded: (lifecycle: RoomLifecycle) => void
  onGift: (payload: unknown) => void
  onReaction: (payload: unknown) => void
}

/**
 * `exact` limits this to the one query, leaving out longer keys that begin with the same parts.
 */
const readAgain = (queryKey: QueryKey | null) => {
  if (queryKey) void queryClient.invalidateQueries({ queryKey, exact: true })
}

/** Subscribes to the room's realtime topic: the table's events, reactions, gifts and presence. */
export function useTableChannel({ game, room, seated, snapshotKey, viewer, ...told }: Options) {
  const [online, setOnline] = useState<ReadonlySet<string>>(() => new Set())
  // Fixed at the first render, so the presence payload carries the same time on later renders.
  const [onlineAt] = useState(() => new Date().toISOString())
  // The status before the current one. A ref is enough, since nothing on the screen depends on it.
  const lastStatus = useRef<RealtimeStatus>('connecting')
  const roomKey = room && roomKeys.detail(room.code)

  function carryOut(effect: TableEventEffect) {
    switch (effect.kind) {
      case 'room-ended':
        told.onEnded(effect.lifecycle)
        void endCachedRoom(effect.lifecycle)
        return
      case 'refetch-room':
        return readAgain(roomKey)
      case 'refetch-snapshot':
        return readAgain(snapshotKey)
      case 'refetch-points':
        return readAgain(pointsKeys.summary(viewer.id))
      case 'refetch-spectators':
        // Without `exact` the room's key works as a prefix and also reaches the entries of single
        // viewers. `room` can't be null here, because effects come only from onEvent, which
        // returns early without a room.
        void queryClient.invalidateQueries({ queryKey: tableSpectatorKeys.room(room!.id) })
    }
  }

  async function endCachedRoom(lifecycle: RoomLifecycle) {
    if (!roomKey) return
    // A request in flight would write the old room back into the cache.
    await queryClient.cancelQueries({ queryKey: roomKey, exact: true })
    // A room that is not cached stays absent; otherwise only endReason and status are overwritten.
    queryClient.setQueryData<RoomSummary | null>(roomKey, held => held && { ...held, ...lifecycle })
  }

  function onEvent(payload: unknown, event: string) {
    if (!room) return
    if (event === TABLE_REACTION_EVENT) return told.onReaction(payload)
    if (event === TABLE_GIFT_EVENT) return told.onGift(payload)
    // Read when the event arrives, so its version is compared with the newest cached one. With no
    // match cached the version is null, and a match event for this game then leads to a refetch.
    const held = snapshotKey && queryClient.getQueryData<MatchSnapshot | null>(snapshotKey)
    const effect = tableEventEffect({
      event,
      payload,
      game,
      roomId: room.id,
      snapshotVersion: held?.version ?? null,
    })
    if (effect) carryOut(effect)
  }

  const status = useRealtimeTopic(
    room && `room:${room.id}`,
    {
      onEvent,
      onPresence: state => {
        const next = onlineUserIds(state)
        // Returning the held set when the members are the same lets React skip a render.
        setOnline(held => (sameMembers(held, next) ? held : next))
      },
      onStatus: next => {
        // Events sent while the topic was disconnected are lost, so both are refetched.
        if (next === 'live' && lastStatus.current !== 'live') {
          // The status starts as "connecting", so the first connection refetches too, which covers
          // changes made between the first read and the subscription.
          readAgain(roomKey)
          readAgain(snapshotKey)
        }
        lastStatus.current = next
      },
    },
    seated && room
      ? {
          presenceKey: viewer.id,
          track: roomPresencePayload({
            displayName: viewer.displayName,
            onlineAt,
            roomCode: room.code,
            userId: viewer.id,
          }),
        }
      : {},
  )
  return { onlineUserIds: online, status }
}

/**
 * Sets hold no duplicates, so equal sizes and one-way membership are enough to prove them equal.
 */
const sameMembers = <Member>(a: ReadonlySet<Member>, b: ReadonlySet<Member>) =>
  a.size === b.size && [...a].every(member => b.has(member))
