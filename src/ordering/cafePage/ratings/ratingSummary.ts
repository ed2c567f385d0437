/*
 * Turns a café's rating figures into display texts and bar shares.
 */
import { reviewCountLabel } from '@/cafes/cafeTexts'
import type { PartnerCafeDetail } from '@/cafes/partnerCafe'
import { t } from '@/messages'

export type Ratings = PartnerCafeDetail['ratings']

export function ratingSummary({ averageStars, totalReviews }: Ratings) {
  // No average means no ratings, and toFixed can't be called on null.
  if (averageStars === null)
    return { average: '-', caption: t('cafes.noReviews'), label: t('cafes.noReviews') }
  const average = averageStars.toFixed(1)
  const caption = reviewCountLabel(totalReviews)
  return { average, caption, label: `${average} out of 5 stars, ${caption}` }
}

/** From five stars down to one. The most frequent rating fills its bar. */
export function ratingBars({ counts }: Ratings) {
  // The 1 keeps the divisor above zero: with all counts at 0, the shares are 0 instead of NaN.
  const most = Math.max(...counts, 1)
  return [5, 4, 3, 2, 1].map(star => {
    // Counts are stored from one star upwards, so five stars sit at index 4.
    const count = counts[star - 1]
    return { star, share: count / most, label: t('cafes.starBreakdown', { count, star }) }
  })
}
