/*
 * Finds the phone's location, preferring a recent remembered sighting and otherwise giving the
 * receiver up to 15 seconds.
 */
import { TIMED_OUT, withDeadline } from '@/core/deadline'
import type { Fix, Sighting } from '@/platform/location'

export const FIX_MAX_AGE_MS = 5_000
export const FIX_TIMEOUT_MS = 15_000
export const FIX_ACCURACY_M = 75

type Positions = {
  lastSighting: (limits: { maxAge: number; accuracy: number }) => Promise<Sighting | null>
  exactSighting: (options: { mayAsk: boolean }) => Promise<Sighting>
}

/**
 * An age of 0 to 4,999 ms counts as fresh. A timestamp ahead of the clock is rejected.
 */
export const isFreshFix = (timestamp: number, now: number) =>
  now - timestamp >= 0 && now - timestamp < FIX_MAX_AGE_MS

/**
 * A sighting without a finite accuracy is no fix, so a remembered one gives way to a new sighting.
 */
const fixOf = ({ latitude, longitude, accuracy }: Sighting): Fix | null =>
  accuracy !== null && Number.isFinite(accuracy) ? { latitude, longitude, accuracy } : null

/** The phone's present location, or null on a failure or timeout. */
export async function takeFix(
  { lastSighting, exactSighting }: Positions,
  mayAsk: boolean,
): Promise<Fix | null> {
  const last = await lastSighting({ maxAge: FIX_MAX_AGE_MS, accuracy: FIX_ACCURACY_M }).catch(() => null)
  const remembered = last && isFreshFix(last.timestamp, Date.now()) && fixOf(last)
  if (remembered) return remembered

  const sighting = await withDeadline(exactSighting({ mayAsk }), FIX_TIMEOUT_MS)
  return sighting === TIMED_OUT ? null : fixOf(sighting)
}
