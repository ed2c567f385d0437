import { backendNow } from '@/core/backendTime'

/** Whether the time has passed by the backend's clock. One that can't be read has. */
export const hasExpired = (expiresAt: string): boolean => !(Date.parse(expiresAt) > backendNow())

/** Rounded up, so 0 only once the time has run out. */
export const secondsLeft = (expiresAt: string, now: number): number =>
  Math.max(0, Math.ceil((Date.parse(expiresAt) - now) / 1_000)) || 0

/** The next of the times that lies ahead; null when there is none. */
export function nearestExpiry(expiries: readonly string[], now: number): number | null {
  const ahead = expiries.map(Date.parse).filter(time => time > now)
  return ahead.length > 0 ? Math.min(...ahead) : null
}

/** Until just after the expiry, so that the server agrees. A timeout can't be longer than 24 days. */
export const refreshDelay = (expiry: number, now: number): number =>
  Math.min(Math.max(0, expiry - now) + 100, 2 ** 31 - 1)
