import type { Locale } from '@/messages'

/** In decimal degrees, north and east positive. */
export type Position = { latitude: number; longitude: number }

const EARTH_DIAMETER_KM = 12_742

const radians = (degrees: number) => (degrees * Math.PI) / 180

/** The great-circle distance. */
export function distanceKm(from: Position, to: Position): number {
  const north = Math.sin(radians(to.latitude - from.latitude) / 2) ** 2
  const east = Math.sin(radians(to.longitude - from.longitude) / 2) ** 2
  const shrink = Math.cos(radians(from.latitude)) * Math.cos(radians(to.latitude))
  return EARTH_DIAMETER_KM * Math.asin(Math.sqrt(north + shrink * east))
}

/** Rounds to about a hundred metres, for privacy. */
export const coarsen = ({ latitude, longitude }: Position): Position => ({
  latitude: Number(latitude.toFixed(3)),
  longitude: Number(longitude.toFixed(3)),
})

/** A distance as the given language writes it, or the given words for what is just around the corner. */
export function formatDistance(kilometres: number, locale: Locale, nearby: string): string {
  if (kilometres < 1) return nearby
  return new Intl.NumberFormat(locale === 'aeb-TN' ? 'ar-TN' : 'en', {
    style: 'unit',
    unit: 'kilometer',
    unitDisplay: 'short',
    maximumFractionDigits: kilometres < 10 ? 1 : 0,
  }).format(kilometres)
}
