/*
 * Reads the social snapshot of the signed-in player and polls it at a pace that depends on the
 * realtime connection and on whether the query has failed.
 */
import { useQuery } from '@tanstack/react-query'
import { useAuth } from '@/core/auth'
import { useSocialRealtimeStatus } from '@/core/realtime'
import { socialPollInterval } from './pollInterval'
import { socialKeys } from './socialKeys'
import { fetchSocialSnapshot } from './socialRequests'

export function useSocialSnapshot() {
  const { user } = useAuth()
  const status = useSocialRealtimeStatus()
  return useQuery({
    queryKey: socialKeys.snapshot(user?.id),
    // The signal lets the query abort a request that is no longer wanted.
    queryFn: ({ signal }) => fetchSocialSnapshot(signal),
    enabled: user !== null,
    refetchInterval: ({ state }) => socialPollInterval(status, state.status === 'error'),
  })
}
