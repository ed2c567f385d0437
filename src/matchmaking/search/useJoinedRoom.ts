import { useState } from 'react'
import { useMyProfile } from '@/account/profile'
import { t } from '@/messages'
import { useLiveRoom } from '@/model/rooms/useLiveRoom'
import { useRoomOnScreen } from '@/model/rooms/useRoomOnScreen'
import type { RoomSummary } from '@/model/roomSummary'

/** The room that the player was seated at, kept fresh. A room that is gone stays as it was last seen. */
export function useJoinedRoom(code: string, userId: string) {
  const [last, setLast] = useState<RoomSummary | null>(null)
  const { data: profile } = useMyProfile()
  const { query } = useLiveRoom({
    code,
    userId,
    displayName: profile?.displayName ?? t('nav.guest'),
    onRoomDeleted: () => refresh(),
  })
  const { data: room, isSuccess } = query
  const refresh = () => void query.refetch()
  useRoomOnScreen(code)
  if (room && room !== last) setLast(room)
  return { room: room ?? (isSuccess ? last : null), refresh }
}
