/** How often a running clock looks at the time. */
const TURN_TIMER_TICK_MS = 250

/** From here on the clock is red, and a screen reader counts along. */
const TURN_TIMER_URGENT_SECONDS = 5

/** Tells the time in milliseconds. Online tables follow the server's, so that all players see one clock. */
export type TableClock = () => number

type Turn = { durationSeconds: number; expiresAt: string }

export type TurnClock = {
  /** Rounded up, so 0 only once the time has run out. */
  remainingSeconds: number
  /** The share of the turn that is left, in steps of a second. */
  progress: number
  expired: boolean
  urgent: boolean
}

export function readTurnClock({ durationSeconds, expiresAt, now }: Turn & { now: number }): TurnClock {
  const duration = Math.max(1, durationSeconds)
  const left = Date.parse(expiresAt) - now
  const remainingSeconds = left > 0 ? Math.min(duration, Math.ceil(left / 1000)) : 0
  return {
    remainingSeconds,
    progress: Math.min(1, remainingSeconds / duration),
    expired: remainingSeconds === 0,
    urgent: remainingSeconds <= TURN_TIMER_URGENT_SECONDS,
  }
}

type Running = Turn & {
  now?: TableClock
  /** Called at once, and then whenever the seconds change. */
  onSecond: (clock: TurnClock) => void
  onExpire?: () => void
}

/**
 * Counts a turn down until the returned function is called. It goes on looking at the time after the turn has run out:
 * a phone whose clock is ahead learns the server's time only later.
 */
export function startTurnClock({ now = Date.now, onSecond, onExpire, ...turn }: Running): () => void {
  let reported: number | undefined

  function tick() {
    const clock = readTurnClock({ ...turn, now: now() })
    if (clock.remainingSeconds === reported) return
    reported = clock.remainingSeconds
    onSecond(clock)
    if (clock.expired) onExpire?.()
  }

  const ticking = setInterval(tick, TURN_TIMER_TICK_MS)
  tick()
  return () => clearInterval(ticking)
}
