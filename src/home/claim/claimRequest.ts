import type { z } from 'zod'
import { useAuth } from '@/core/auth'
import { useSingleMutation } from '@/core/hooks/useSingleMutation'
import { callProcedure } from '@/core/procedures'
import { queryClient } from '@/core/queryClient'
import { t } from '@/messages'
import { formatPoints } from '@/model/points/formatPoints'
import { dailyClaimResultSchema, pointsKeys } from '@/model/points/gamePoints'

type DailyClaimResult = z.infer<typeof dailyClaimResultSchema>

const parseDailyClaimResult = (answer: unknown): DailyClaimResult => dailyClaimResultSchema.parse(answer)

async function claimDailyGamePoints() {
  const data = await callProcedure('claim_daily_game_points')
  return parseDailyClaimResult(data)
}

/** Every screen shows the new balance as soon as the answer is in, even if the sheet has closed meanwhile. */
export function useClaimDailyGamePoints() {
  const { user } = useAuth()
  return useSingleMutation({
    mutationKey: ['points', 'claim', user?.id ?? 'guest'],
    mutationFn: claimDailyGamePoints,
    onSuccess: result => {
      if (user) queryClient.setQueryData(pointsKeys.summary(user.id), result)
    },
    // After a failure too: the claim may have been paid, and only its answer lost.
    onSettled: () => void queryClient.invalidateQueries({ queryKey: pointsKeys.all }),
  })
}

/** Null for a day that had been claimed before, on another phone perhaps. */
export const claimedToastMessage = ({ claimed, claimedPoints }: DailyClaimResult) =>
  claimed ? t('points.claimedToast', { points: formatPoints(claimedPoints ?? 0) }) : null
