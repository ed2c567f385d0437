/*
 * Reads point balances so that bad data turns into zeros and empty lists, and looks up one café's
 * points.
 */
import { z } from 'zod'

const balance = z.object({
  cafeId: z.string(),
  cafeName: z.string(),
  points: z.number(),
  lifetimePoints: z.number().catch(0),
})

const nothing = { totalPoints: 0, cafes: [] }

/**
 * The fallbacks nest: a bad total alone becomes 0, while one bad entry empties the whole list.
 */
const loyaltyBalancesSchema = z
  .object({ totalPoints: z.number().catch(0), cafes: z.array(balance).catch([]) })
  .catch(nothing)
export type LoyaltyBalances = z.infer<typeof loyaltyBalancesSchema>

/** Never throws: an unreadable answer counts as no points. */
export const parseLoyaltyBalances = (payload: unknown): LoyaltyBalances =>
  loyaltyBalancesSchema.parse(payload)

export const pointsAtCafe = (balances: LoyaltyBalances | undefined, cafeId: string): number =>
  balances?.cafes.find(cafe => cafe.cafeId === cafeId)?.points ?? 0
