export const CAFE_KINDS = [
  'traditional',
  'coffee_shop',
  'tea_room',
  'restaurant',
  'lounge',
  'pastry',
  'coworking',
  'other',
] as const
export type CafeKind = (typeof CAFE_KINDS)[number]

export const asCafeKind = (value: unknown): CafeKind | null => CAFE_KINDS.find(kind => kind === value) ?? null

/** What guests look for most comes first: a card shows only the first few. */
export const CAFE_AMENITIES = [
  'wifi',
  'terrace',
  'air_conditioning',
  'football_tv',
  'chicha',
  'card_games',
  'board_games',
  'family_area',
  'non_smoking',
  'work_friendly',
  'takeaway',
  'parking',
  'breakfast',
  'card_payment',
] as const
export type CafeAmenity = (typeof CAFE_AMENITIES)[number]

export const asCafeAmenities = (value: unknown): CafeAmenity[] =>
  Array.isArray(value) ? CAFE_AMENITIES.filter(amenity => value.includes(amenity)) : []

/** Hours and minutes of a time of day; the seconds that a database adds are dropped. */
export function asClockTime(value: unknown): string | null {
  if (typeof value !== 'string') return null
  const [, time = null] = value.trim().match(/^((?:[01]\d|2[0-3]):[0-5]\d)(?::[0-5]\d(?:\.\d+)?)?$/) ?? []
  return time
}
