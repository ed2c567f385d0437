import { firstParam } from '@/core/routeParam'

/** The partner café, and perhaps its table, on whose behalf a game is opened. Only routes carry it. */
export type CafeAttribution = { cafeId: string; cafeTableId?: string }

type RouteParams = { [name in 'cafeId' | 'cafeTableId' | 'cafeSince']?: string | string[] }

/** "Start a game" at a café's table leads home, which keeps its parameters: after this long they no longer count. */
const CAFE_STAY_MS = 2 * 60 * 60_000

export function readCafeAttribution(params: RouteParams): CafeAttribution | null {
  const cafeId = firstParam(params.cafeId)?.trim()
  const cafeTableId = firstParam(params.cafeTableId)?.trim()
  if (!cafeId || Date.now() - Number(firstParam(params.cafeSince)) > CAFE_STAY_MS) return null
  return cafeTableId ? { cafeId, cafeTableId } : { cafeId }
}

export const cafeAttributionParams = (cafe: CafeAttribution | null): Partial<CafeAttribution> => ({ ...cafe })
