import { useEffect, useState } from 'react'

const RESEND_COOLDOWN_SECONDS = 60

/** Whole seconds, rounded up. A clock that was set back makes nobody wait longer than the full time. */
export function cooldownSecondsLeft(start: number, now: number) {
  const left = Math.ceil(RESEND_COOLDOWN_SECONDS - (now - start) / 1000)
  return Math.min(RESEND_COOLDOWN_SECONDS, Math.max(0, left))
}

/** Counts down from the moment the screen opens: a mail has just gone out then. */
export function useCooldown() {
  const [{ start, now }, setTimes] = useState(startingNow)
  const secondsLeft = cooldownSecondsLeft(start, now)
  const running = secondsLeft > 0

  useEffect(() => {
    if (!running) return
    const timer = setInterval(() => setTimes(({ start }) => ({ start, now: Date.now() })), 1000)
    return () => clearInterval(timer)
  }, [running])

  return { secondsLeft, restart: () => setTimes(startingNow) }
}

function startingNow() {
  const now = Date.now()
  return { start: now, now }
}
