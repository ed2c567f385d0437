import { useAuth } from '@/core/auth'
import { useActiveRoom } from '@/model/rooms/useActiveRoom'
import { useHostHeartbeat } from './useHostHeartbeat'

/** Keeps the player's private table open on every screen: friends are invited from another one. */
export function HostHeartbeat() {
  const { user } = useAuth()
  const { data: room } = useActiveRoom()
  const hosting = room?.status === 'waiting' && !room.matchmade && room.hostId === user?.id
  useHostHeartbeat(hosting ? room.id : null)
  return null
}
