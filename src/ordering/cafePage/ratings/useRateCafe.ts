/*
 * Saves a café rating through a remote procedure and reports the outcome in a toast. A success
 * also marks the cached café queries as stale, so that the new rating gets fetched; a failure is
 * mapped to a translated message.
 */
import { useMutation, useQueryClient } from '@tanstack/react-query'
import { cafesKeys } from '@/cafes/cafesKeys'
import { callProcedure } from '@/core/procedures'
import { t } from '@/messages'
import { toast } from '@/ui/feedback/toast'
import { errorMessage, rateFailureKey } from '../../refusals'

export type Rating = { stars: number; body: string }

/**
 * A review of nothing but spaces is sent as null.
 */
async function rateCafe(cafeId: string, { stars, body }: Rating) {
  await callProcedure('rate_cafe', {
    p_cafe_id: cafeId,
    p_stars: stars,
    p_body: body.trim() || null,
  })
}

export function useRateCafe(cafeId: string) {
  const cache = useQueryClient()
  return useMutation({
    mutationKey: [...cafesKeys.all, 'rate', cafeId],
    mutationFn: (rating: Rating) => rateCafe(cafeId, rating),
    // The refetches aren't awaited, so the form stops showing as pending without waiting for them.
    onSuccess: () => {
      toast.success(t('cafes.rateSaved'))
      void cache.invalidateQueries({ queryKey: cafesKeys.partnerAll })
      void cache.invalidateQueries({ queryKey: cafesKeys.partnersAll })
    },
    onError: error => toast.error(t(rateFailureKey(errorMessage(error)))),
  })
}
