/**
 * Makes UUID-shaped ids, with 7 ending in 000000000007, and past ISO times.
 */
export const fixtureId = (number: number) => `00000000-0000-4000-8000-${String(number).padStart(12, '0')}`

export const minutesAgo = (minutes: number) => new Date(Date.now() - minutes * 60_000).toISOString()
