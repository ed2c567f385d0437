/*
 * Builds the one sentence-like text that a screen reader speaks for a café card. Parts that do not
 * apply become false or empty and are filtered out before the rest is joined, so no stray full
 * stops remain.
 */
import { t } from '@/messages'
import {
  amenityName,
  formatDistanceKm,
  placeLine,
  pointsHereLabel,
  reviewCountLabel,
  usualHoursLabel,
} from '../cafeTexts'
import type { PartnerCafe } from '../partnerCafe'
import type { CafeSort } from './cafeSorts'

/** Whether the list by distance has to say that this café has no position. */
export const lacksPin = ({ latitude, longitude }: PartnerCafe, sort: CafeSort) =>
  sort === 'near' && (latitude === null || longitude === null)

/** The card's label for screen readers. */
export function cafeCardLabel(cafe: PartnerCafe, distance: number | null, sort: CafeSort): string {
  const { amenities, averageStars, totalReviews } = cafe
  // The distance is compared with null because 0 is a real distance: it reads "Nearby", without
  // "away", while 5.6 km reads "5.6 km away".
  return [
    cafe.name,
    distance !== null && formatDistanceKm(distance) + (distance < 1 ? '' : ' away'),
    lacksPin(cafe, sort) && t('cafes.noPin'),
    placeLine(cafe),
    usualHoursLabel(cafe),
    amenities.length > 0 && `${t('cafes.amenities')}: ${amenities.map(amenityName).join(', ')}`,
    averageStars === null
      ? t('cafes.noReviews')
      : `${averageStars.toFixed(1)} stars, ${reviewCountLabel(totalReviews)}`,
    pointsHereLabel(cafe),
  ]
    .filter(Boolean)
    .join('. ')
}
