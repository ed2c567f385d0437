import { backendNow } from '@/core/backendTime'

/** Rounded up to the minute, so that it never reads as nothing while there is still a wait. Null once it is due. */
export function timeUntilNextClaim(nextClaimAt: string, now: number) {
  const minutes = Math.ceil((Date.parse(nextClaimAt) - backendNow(now)) / 60_000)
  return minutes > 0 ? { hours: Math.floor(minutes / 60), minutes: minutes % 60 } : null
}
