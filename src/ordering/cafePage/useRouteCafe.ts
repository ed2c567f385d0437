import { useLocalSearchParams } from 'expo-router'
import { usePartnerCafe } from '@/cafes/usePartnerCafes'
import { firstParam } from '@/core/routeParam'
import { isUuid } from '../tableToken'

/** The café in the route's parameter. After a failed request, `cafe` is the cached one. */
export function useRouteCafe() {
  const named = firstParam(useLocalSearchParams().id)
  const cafeId = isUuid(named) ? named : undefined
  const { data: cafe, isPending, isError, refetch } = usePartnerCafe(cafeId)

  if (!cafeId || cafe === null) return { stage: 'unlisted', refetch } as const
  if (isPending) return { stage: 'loading', refetch } as const
  if (isError) return { stage: 'failed', cafe, refetch } as const
  return { stage: 'shown', cafe, refetch } as const
}
