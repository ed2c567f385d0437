import { firstParam } from '@/core/routeParam'

/** The partner café, and perhaps its table, on whose behalf a game is opened. Only routes carry it. */
export type CafeAttribution = { cafeId: string; cafeTableId?: string }

type RouteParams = { cafeId?: string | string[]; cafeTableId?: string | string[] }

export function readCafeAttribution(params: RouteParams): CafeAttribution | null {
  const cafeId = firstParam(params.cafeId)?.trim()
  const cafeTableId = firstParam(params.cafeTableId)?.trim()
  if (!cafeId) return null
  return cafeTableId ? { cafeId, cafeTableId } : { cafeId }
}

export const cafeAttributionParams = (cafe: CafeAttribution | null): Partial<CafeAttribution> => ({ ...cafe })
