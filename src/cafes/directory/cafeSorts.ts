import type { PartnerCafe } from '../partnerCafe'

export const CAFE_SORTS = ['near', 'points', 'rating', 'name'] as const
export type CafeSort = (typeof CAFE_SORTS)[number]

/** What the list can be sorted by depends on what is known. */
type Known = {
  /** Where the player is. */
  located: boolean
  /** That points play a part here. */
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

/** The player's choice is kept while it can't be offered, and holds again when it can. */
export const explorerSort = (chosen: CafeSort | null, known: Known): CafeSort =>
  chosen && explorerSorts(known).includes(chosen) ? chosen : defaultCafeSort(known)
