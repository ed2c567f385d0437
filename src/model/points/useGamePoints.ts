import { useQuery } from '@tanstack/react-query'
import { useAuth } from '@/core/auth'
import { queryClient } from '@/core/queryClient'
import { fetchGamePoints, type GamePointsSummary, pointsKeys } from './gamePoints'

export function useGamePoints() {
  const { user } = useAuth()
  return useQuery({
    queryKey: pointsKeys.summary(user?.id),
    queryFn: fetchGamePoints,
    enabled: user !== null,
  })
}

/** Writes the balance from a purchase's answer into the cache, without a refetch. */
export const writeBalance = (userId: string, balance: number) =>
  queryClient.setQueryData<GamePointsSummary>(
    pointsKeys.summary(userId),
    summary => summary && { ...summary, balance },
  )
