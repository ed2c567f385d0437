import { useState } from 'react'
import { useNow } from '@/core/hooks/useNow'

const RESEND_COOLDOWN_SECONDS = 60
const TICK_MS = 1000

/** Whole seconds, rounded up. A clock that was set back makes nobody wait longer than the full time. */
export function cooldownSecondsLeft(start: number, now: number) {
  const left = Math.ceil(RESEND_COOLDOWN_SECONDS - (now - start) / 1000)
  // It was set back so far that the time that has passed is unknown.
  if (left > 2 * RESEND_COOLDOWN_SECONDS) return 0
  return Math.min(RESEND_COOLDOWN_SECONDS, Math.max(0, left))
}

/** Counts down from the moment the screen opens: a mail may have just gone out then. */
export function useCooldown() {
  const [start, setStart] = useState(Date.now)
  return { secondsLeft: cooldownSecondsLeft(start, useNow(TICK_MS)), restart: () => setStart(Date.now()) }
}
