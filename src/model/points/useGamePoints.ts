import { useQuery } from '@tanstack/react-query'
import { useAuth } from '@/core/auth'
import { queryClient } from '@/core/queryClient'
import { fetchGamePoints, type GamePointsSummary, pointsKeys } from './gamePoints'
import { rereadInterval } from './rereadInterval'

export function useGamePoints() {
  const { user } = useAuth()
  return useQuery({
    queryKey: pointsKeys.summary(user?.id),
    queryFn: fetchGamePoints,
    enabled: user !== null,
    refetchInterval: ({ state: { data } }) => (data?.claimedToday ? rereadInterval(data.nextClaimAt) : false),
  })
}

/** Writes the balance from a purchase's answer into the cache. */
export function writeBalance(userId: string, balance: number) {
  const queryKey = pointsKeys.summary(userId)
  queryClient.setQueryData<GamePointsSummary>(queryKey, summary => summary && { ...summary, balance })
  // A read in flight may be older than the purchase, so it starts again.
  if (queryClient.isFetching({ queryKey })) void queryClient.invalidateQueries({ queryKey })
}
