import { REQUEST_TIMEOUT_MS } from './fetchWithTimeout'

/** How far the backend's clock is ahead of this device's, in milliseconds. NaN until an answer has told it. */
let lead = NaN

/**
 * Reads the backend's clock from an answer, which carries the time at which it was sent. A browser shows that only where
 * the server allows it; without it the device's clock has to do.
 */
export function noteBackendTime({ headers }: Response) {
  const seen = Date.parse(headers.get('date') ?? '') - Date.now()
  // Whole seconds and the way here only ever take something off, so the greatest is the best. An answer can't take off
  // more than its two time limits: then the device's clock was set.
  const isWorse = seen <= lead && lead - seen < 2 * REQUEST_TIMEOUT_MS
  if (!Number.isNaN(seen) && !isWorse) lead = seen
}

/** What the backend's clock reads when this device's reads `now`. */
export const backendNow = (now = Date.now()) => now + (lead || 0)
