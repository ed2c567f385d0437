import type { PartnerCafe } from '../partnerCafe'

export const CAFE_SORTS = ['near', 'points', 'rating', 'name'] as const
export type CafeSort = (typeof CAFE_SORTS)[number]

/** What the list can be sorted by depends on what is known. */
type Known = {
  /** The player's position is known. */
  located: boolean
  /** Loyalty points are shown. */
  withPoints: boolean
}

export const isCafeSort = (value: unknown): value is CafeSort => CAFE_SORTS.some(sort => sort === value)

export const pointsSortApplies = (cafes: readonly PartnerCafe[], canHoldPoints: boolean) =>
  canHoldPoints && cafes.some(cafe => cafe.loyaltyEnabled)

export const cafeSortsFor = (withPoints: boolean): CafeSort[] =>
  CAFE_SORTS.filter(sort => sort !== 'points' || withPoints)

export const explorerSorts = ({ located, withPoints }: Known): CafeSort[] =>
  cafeSortsFor(withPoints).filter(sort => sort !== 'near' || located)

export function defaultCafeSort({ located, withPoints }: Known): CafeSort {
  if (located) return 'near'
  return withPoints ? 'points' : 'rating'
}

/** Falls back while the chosen sort is not on offer; the choice itself is kept. */
export const explorerSort = (chosen: CafeSort | null, known: Known): CafeSort =>
  chosen && explorerSorts(known).includes(chosen) ? chosen : defaultCafeSort(known)
