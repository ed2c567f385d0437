import { useState } from 'react'
import type { RealtimeStatus } from '@/core/topicRegistry'
import type { RoomEndReason } from '../roomSummary'
import { useRoomByCode } from './useRoomByCode'
import { useRoomRealtime } from './useRoomRealtime'

type Options = {
  code: string
  userId: string
  displayName: string
  onRoomDeleted: (reason: RoomEndReason | null) => void
}

/** The room behind a code, kept fresh by realtime events while the player sits there, else by polling. */
export function useLiveRoom({ code, userId, displayName, onRoomDeleted }: Options) {
  const [status, setStatus] = useState<RealtimeStatus>('connecting')
  const query = useRoomByCode(code, status)
  const { data: room } = query
  const realtime = useRoomRealtime({ room, userId, displayName, onRoomDeleted })
  if (realtime.status !== status) setStatus(realtime.status)
  return { query, realtime }
}
