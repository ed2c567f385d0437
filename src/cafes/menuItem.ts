import { z } from 'zod'

export type MenuItem = {
  id: string
  name: string
  arabicName: string
  description: string
  category: string
  priceMillimes: number
  imageUrl: string | null
  /** Earned by one unit. */
  fidelityPoints: number
  /** What one unit costs in points; 0 when only money buys it. */
  fidelityPointsCost: number
  /** Only a table's menu knows how many are left; null is no limit. */
  stockQuantity?: number | null
}

const count = z.int().min(0)

/** An item as a café's page shows it. */
export const pageMenuItemSchema = z.object({
  id: z.string(),
  name: z.string(),
  arabicName: z.string().default(''),
  description: z.string().default(''),
  category: z.string().default('other'),
  priceMillimes: count,
  imageUrl: z.string().nullable().default(null),
  fidelityPoints: count.default(0),
  fidelityPointsCost: count.default(0),
})

const pointsOrNone = count.nullish().transform(points => points ?? 0)

/** An item as it can be ordered at a table. */
export const tableMenuItemSchema = z.object({
  id: z.string(),
  name: z.string(),
  arabicName: z.string(),
  description: z.string(),
  category: z.string(),
  priceMillimes: z.number(),
  imageUrl: z.string().nullable().default(null),
  fidelityPoints: pointsOrNone,
  fidelityPointsCost: pointsOrNone,
  stockQuantity: count.nullable().default(null),
})

/** For a café without a loyalty programme: nothing earns points, and points buy nothing. */
export const withoutPoints = <Item extends MenuItem>(menu: Item[]): Item[] =>
  menu.map(item => ({ ...item, fidelityPoints: 0, fidelityPointsCost: 0 }))
