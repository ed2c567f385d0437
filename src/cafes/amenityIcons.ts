/*
 * Gives each amenity its icon; the Record type makes the compiler demand an entry for every
 * amenity, so a new one can't be forgotten.
 */
import type { IconName } from '@/ui/controls/Icon'
import type { CafeAmenity } from './cafeVocabulary'

export const amenityIcons: Record<CafeAmenity, IconName> = {
  wifi: 'wifi',
  terrace: 'terrace',
  air_conditioning: 'airConditioning',
  football_tv: 'football',
  chicha: 'fire',
  card_games: 'cards',
  board_games: 'dice',
  family_area: 'users',
  non_smoking: 'noSmoking',
  work_friendly: 'laptop',
  takeaway: 'bag',
  parking: 'parking',
  breakfast: 'breakfast',
  card_payment: 'cardPayment',
}
