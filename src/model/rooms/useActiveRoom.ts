import { useQuery } from '@tanstack/react-query'
import { useAuth } from '@/core/auth'
import { useSocialRealtimeStatus } from '@/core/realtime'
import { fetchActiveRoom } from './activeRoom'
import { activeRoomPollInterval } from './pollIntervals'
import { activeRoomKeys } from './roomKeys'

/** The room to which the player can go back; null when there is none. */
export function useActiveRoom() {
  const { user } = useAuth()
  const status = useSocialRealtimeStatus()
  return useQuery({
    queryKey: activeRoomKeys.mine(user?.id),
    queryFn: ({ signal }) => fetchActiveRoom(user!.id, signal),
    enabled: user !== null,
    refetchInterval: activeRoomPollInterval(status),
  })
}
