/*
 * Holds the steps that turn the parsed cafés into the list on screen: add distances, filter by
 * governorate, sort, and count. Distances have to be added before sorting or counting nearby
 * cafés, since both read `distanceKm`. The functions are pure and leave their input as it was.
 */
import type { Governorate } from '../governorates'
import type { PartnerCafe } from '../partnerCafe'
import { distanceKm, type Position } from '../position'
import type { CafeSort } from './cafeSorts'

/**
 * The limit itself still counts as nearby.
 */
export const NEARBY_KM = 5

/** The distance is null when the player's or the café's position is unknown. */
export type LocatedCafe = PartnerCafe & { distanceKm: number | null }

export const locateCafes = (cafes: readonly PartnerCafe[], position: Position | null): LocatedCafe[] =>
  cafes.map(cafe => {
    const { latitude, longitude } = cafe
    const known = position !== null && latitude !== null && longitude !== null
    return { ...cafe, distanceKm: known ? distanceKm(position, { latitude, longitude }) : null }
  })

/**
 * Without a governorate the very same array comes back, not a copy.
 */
export const filterCafes = <Cafe extends PartnerCafe>(
  cafes: readonly Cafe[],
  governorate: Governorate | null,
) => (governorate === null ? cafes : cafes.filter(cafe => cafe.governorate === governorate))

type Order = (a: LocatedCafe, b: LocatedCafe) => number

/**
 * Compares by language rules, so "Étoile" falls between "Bahr" and "Rokn" and not after "Zohra".
 */
const byName: Order = (a, b) => a.name.localeCompare(b.name)
/** Sorts unknown values last. */
const lastIfUnknown = (a: number | null, b: number | null, order: (a: number, b: number) => number) =>
  a !== null && b !== null ? order(a, b) : Number(a === null) - Number(b === null)

/**
 * A comparison that gives 0 passes on to the next one after `||`. With one unknown value the
 * result is 1 or -1, which puts it last whichever way known values run; two unknowns give 0 and go
 * on to the next rule.
 */
const orders: Record<CafeSort, Order> = {
  near: (a, b) => lastIfUnknown(a.distanceKm, b.distanceKm, (near, far) => near - far) || byName(a, b),
  points: (a, b) => b.myPoints - a.myPoints || byName(a, b),
  rating: (a, b) =>
    lastIfUnknown(a.averageStars, b.averageStars, (low, high) => high - low) ||
    b.totalReviews - a.totalReviews ||
    byName(a, b),
  name: byName,
}

export const sortCafes = (cafes: readonly LocatedCafe[], sort: CafeSort) => cafes.toSorted(orders[sort])

/**
 * Cafés without a governorate are skipped, and a governorate without cafés gets no entry.
 */
export function countByGovernorate(cafes: readonly PartnerCafe[]) {
  const counts = new Map<Governorate, number>()
  for (const { governorate } of cafes) {
    if (governorate) counts.set(governorate, (counts.get(governorate) ?? 0) + 1)
  }
  return counts
}

export const nearbyCount = (cafes: readonly LocatedCafe[]) =>
  cafes.filter(cafe => cafe.distanceKm !== null && cafe.distanceKm <= NEARBY_KM).length
