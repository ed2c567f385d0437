/*
 * Reads the requests to watch in both directions and polls them by the same rule as the snapshot,
 * in a query of its own that can fail or load separately.
 */
import { useQuery } from '@tanstack/react-query'
import { useAuth } from '@/core/auth'
import { useSocialRealtimeStatus } from '@/core/realtime'
import { socialPollInterval } from './pollInterval'
import { socialKeys } from './socialKeys'
import { fetchSpectateRequests } from './watchRequestReads'

export function useSpectateRequests() {
  const { user } = useAuth()
  const status = useSocialRealtimeStatus()
  return useQuery({
    queryKey: socialKeys.spectate(user?.id),
    // An aborted query passes its signal on to the procedure call.
    queryFn: ({ signal }) => fetchSpectateRequests(signal),
    enabled: user !== null,
    refetchInterval: ({ state }) => socialPollInterval(status, state.status === 'error'),
  })
}
