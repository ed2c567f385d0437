import { useState } from 'react'
import { useMyProfile } from '@/account/profile'
import type { RealtimeStatus } from '@/core/topicRegistry'
import { t } from '@/messages'
import { useRoomByCode } from '@/model/rooms/useRoomByCode'
import { useRoomOnScreen } from '@/model/rooms/useRoomOnScreen'
import { useRoomRealtime } from '@/model/rooms/useRoomRealtime'
import type { RoomSummary } from '@/model/roomSummary'

/** The room that the player was seated at, kept fresh. A room that is gone stays as it was last seen. */
export function useJoinedRoom(code: string, userId: string) {
  const [status, setStatus] = useState<RealtimeStatus>('connecting')
  const [last, setLast] = useState<RoomSummary | null>(null)
  const { data: room, isSuccess, refetch } = useRoomByCode(code, status)
  const { data: profile } = useMyProfile()
  const refresh = () => void refetch()
  const realtime = useRoomRealtime({
    room,
    userId,
    displayName: profile?.displayName ?? t('nav.guest'),
    onRoomDeleted: refresh,
  })
  useRoomOnScreen(code)
  if (realtime.status !== status) setStatus(realtime.status)
  if (room && room !== last) setLast(room)
  const shown = room ?? (isSuccess ? last : null)
  return { room: shown, missing: isSuccess && !shown, refresh }
}
