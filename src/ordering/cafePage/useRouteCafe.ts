import { useLocalSearchParams } from 'expo-router'
import { usePartnerCafe } from '@/cafes/usePartnerCafes'
import { firstParam } from '@/core/routeParam'
import { isUuid } from '../tableToken'

/** The café that the address names. After a failed reading, `cafe` is what was known of it before. */
export function useRouteCafe() {
  const named = firstParam(useLocalSearchParams().id)
  const cafeId = isUuid(named) ? named : undefined
  const { data: cafe, isPending, isError, refetch } = usePartnerCafe(cafeId)

  if (!cafeId || cafe === null) return { stage: 'unlisted', refetch } as const
  if (isPending) return { stage: 'loading', refetch } as const
  if (isError) return { stage: 'failed', cafe, refetch } as const
  return { stage: 'shown', cafe, refetch } as const
}
