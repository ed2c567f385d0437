/*
 * Checks café positions and place ids, and builds the OpenStreetMap and Google Maps addresses from
 * them. The builders that can lack usable input return null instead of a broken link, so callers
 * can leave out whatever depends on it.
 */
import type { Position } from '@/cafes/position'
import { env } from '@/core/env'

/** Where a café says it is. Either half may be missing or mistyped. */
export type Pin = { latitude: number | null; longitude: number | null }

/** About two hundred metres to each side. */
const STREET_MAP_HALF_SPAN_DEG = 0.002

export const STREET_MAP_CREDIT_URL = `${env.streetMapUrl}/copyright`

/**
 * The anchors make the whole string count: ten to 300 letters, digits, underscores or hyphens.
 * Nine characters, or a dot among them, fail.
 */
export const isGooglePlaceId = (value: unknown): value is string =>
  typeof value === 'string' && /^[\w-]{10,300}$/.test(value)

/**
 * NaN is refused too, since each comparison with it is false. A pass narrows both halves to
 * numbers.
 */
export const isOnEarth = (pin: Pin): pin is Position =>
  pin.latitude !== null &&
  pin.longitude !== null &&
  Math.abs(pin.latitude) <= 90 &&
  Math.abs(pin.longitude) <= 180

/**
 * The slash after the host matters: without it, a longer host name that starts with the same text
 * would match.
 */
export const isStreetMapPage = (url: string) => url.startsWith(`${env.streetMapUrl}/`)

/**
 * Clamps to the limit and rounds to six decimals, and Number then drops the trailing zeros:
 * 180.002 becomes 180.
 */
const edge = (degrees: number, limit: number) => Number(Math.min(limit, Math.max(-limit, degrees)).toFixed(6))

/**
 * The box lists longitude before latitude, lower corner first, while the marker takes latitude
 * first. Swapping either order would show another place.
 */
export function openStreetMapEmbedUrl(pin: Pin): string | null {
  if (!isOnEarth(pin)) return null
  const { latitude, longitude } = pin
  const corner = (reach: number) => `${edge(longitude + reach, 180)},${edge(latitude + reach, 90)}`
  const box = `${corner(-STREET_MAP_HALF_SPAN_DEG)},${corner(STREET_MAP_HALF_SPAN_DEG)}`
  return `${env.streetMapUrl}/export/embed.html?bbox=${box}&layer=mapnik&marker=${latitude},${longitude}`
}

export const googleDirectionsLink = (pin: Pin) =>
  isOnEarth(pin) ? `${env.mapsUrl}/maps/dir/?api=1&destination=${pin.latitude},${pin.longitude}` : null

/** Links to the café's listing where it has one, else to its coordinates. */
export function googleMapsLink(cafe: Pin & { name: string; googlePlaceId: string | null }): string | null {
  const { name, googlePlaceId, latitude, longitude } = cafe
  if (isGooglePlaceId(googlePlaceId)) return searchLink({ query: name, query_place_id: googlePlaceId })
  // Only nulls are refused here. When streetMapCard calls this without a valid place id,
  // hasCafeMapBlock has already checked the range.
  return latitude === null || longitude === null ? null : searchLink({ query: `${latitude},${longitude}` })
}

/**
 * URLSearchParams does the escaping, so an ampersand in a café's name can't start a new parameter.
 */
const searchLink = (wanted: Record<string, string>) =>
  `${env.mapsUrl}/maps/search/?${new URLSearchParams({ api: '1', ...wanted })}`
