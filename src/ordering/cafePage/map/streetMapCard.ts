/*
 * Decides what a café's location panel can offer, using the checks and link builders of mapLinks.
 * A valid position gives a map card, a place id alone gives a card with just the Google link, and
 * neither gives null.
 */
import type { PartnerCafe } from '@/cafes/partnerCafe'
import type { MessageKey } from '@/messages'
import {
  googleDirectionsLink,
  googleMapsLink,
  isGooglePlaceId,
  isOnEarth,
  openStreetMapEmbedUrl,
} from './mapLinks'

export type MappedCafe = Pick<PartnerCafe, 'name' | 'latitude' | 'longitude' | 'googlePlaceId'>

type StreetMapCard = {
  frameSrc: string | null
  heading: MessageKey
  hint: MessageKey
  directionsHref: string | null
  googleHref: string | null
}

export const hasCafeMapBlock = (cafe: MappedCafe) => isGooglePlaceId(cafe.googlePlaceId) || isOnEarth(cafe)

/** Null for a café with no usable location. */
export function streetMapCard(cafe: MappedCafe): StreetMapCard | null {
  if (!hasCafeMapBlock(cafe)) return null
  const links = {
    frameSrc: openStreetMapEmbedUrl(cafe),
    directionsHref: googleDirectionsLink(cafe),
    googleHref: googleMapsLink(cafe),
  }
  // Without a frame the position was unusable, so only the place id let the café through.
  if (!links.frameSrc) return { ...links, heading: 'cafes.googleTitle', hint: 'cafes.googleHint' }
  // The hint matches where the Google link leads: to the café's listing, or to bare coordinates.
  const hint = isGooglePlaceId(cafe.googlePlaceId) ? 'cafes.streetMapHint' : 'cafes.streetMapPinHint'
  return { ...links, heading: 'cafes.streetMapHeading', hint }
}
