/**
 * Whole counts for drawing a list in growing parts, capped at the total.
 */
export const firstCount = (total: number, first: number) => Math.min(Math.max(Math.floor(first), 0), total)

export const nextCount = (count: number, total: number, step: number) =>
  Math.min(count + Math.max(Math.floor(step), 1), total)
