import { useQuery } from '@tanstack/react-query'
import { useAuth } from '@/core/auth'
import { useSocialRealtimeStatus } from '@/core/realtime'
import { activeRoomQuery } from './activeRoom'
import { activeRoomPollInterval } from './pollIntervals'

const FAILED_READ_POLL_MS = 5_000

/** The room to which the player can go back; null when there is none. */
export function useActiveRoom(enabled = true) {
  const { user } = useAuth()
  const status = useSocialRealtimeStatus()
  return useQuery({
    ...activeRoomQuery(user?.id),
    enabled: enabled && user !== null,
    // Events keep fresh what has been read. They don't repeat a read that failed.
    refetchInterval: ({ state }) =>
      state.status === 'error' ? FAILED_READ_POLL_MS : activeRoomPollInterval(status),
  })
}
