import { t } from '@/messages'
import { formatPoints } from '@/model/points/formatPoints'
import type { GamePointsSummary } from '@/model/points/gamePoints'
import { timeUntilNextClaim } from './claim/nextClaim'

export function timeOfDayGreeting(hour: number) {
  if (hour >= 5 && hour < 12) return 'Good morning'
  return hour >= 12 && hour < 18 ? 'Good afternoon' : 'Good evening'
}

/** What a screen reader says of the balance, which opens the daily claim. */
export const balanceLabel = (points: GamePointsSummary | null) =>
  points ? t('points.openGamePoints', { points: formatPoints(points.balance) }) : t('points.claimTitle')

/** The line under the balance. */
export function claimStatus(points: GamePointsSummary | null, failed: boolean, now: number) {
  // A space keeps the line's height.
  if (!points) return failed ? 'Your balance did not load. Pull down to try again.' : ' '
  if (!points.claimedToday) return t('points.claimHeadline')
  const left = timeUntilNextClaim(points.nextClaimAt, now)
  const done = t('points.claimedHeadline')
  return left ? `${done} · ${t('points.nextClaimIn', left)}` : done
}
