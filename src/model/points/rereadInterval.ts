import { backendNow } from '@/core/backendTime'

const MINUTE = 60_000
const DAY = 24 * 60 * MINUTE

/**
 * How long to wait before reading anew what holds until the given time. It is never early, and a minute once that time
 * has passed: then the last read failed. A timer can't be longer than 24 days.
 */
export const rereadInterval = (until: string): number =>
  Math.min(Math.max(Math.ceil((Date.parse(until) - backendNow()) / MINUTE), 1) * MINUTE, DAY)
