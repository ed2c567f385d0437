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

/** Shows the balance that the server answered to a purchase, without another read. */
export const writeBalance = (userId: string, balance: number) =>
  queryClient.setQueryData<GamePointsSummary>(
    pointsKeys.summary(userId),
    summary => summary && { ...summary, balance },
  )
