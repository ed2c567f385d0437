import { useEffect, useEffectEvent, useState } from 'react'
import { useTableClock } from './tableClock'
import { readTurnClock, startTurnClock, type TurnClock } from './turnClock'

export type TurnTimerSpec = {
  /** The length of a whole turn. Without it or the due time nothing runs. */
  durationSeconds: number | null
  expiresAt: string | null
  onExpire?: () => void
}

/** Runs the clock of a turn while its caller is shown, and redraws it when the seconds change. */
export function useTurnClock(timer: TurnTimerSpec | null): TurnClock | null {
  const now = useTableClock()
  const { durationSeconds = null, expiresAt = null } = timer ?? {}
  const [reported, setReported] = useState<{ expiresAt: string; clock: TurnClock } | null>(null)
  const expire = useEffectEvent(() => timer?.onExpire?.())

  useEffect(() => {
    if (durationSeconds === null || expiresAt === null) return
    return startTurnClock({
      durationSeconds,
      expiresAt,
      now,
      onSecond: clock => setReported({ expiresAt, clock }),
      onExpire: () => expire(),
    })
  }, [durationSeconds, expiresAt, now])

  if (durationSeconds === null || expiresAt === null) return null
  // The first render of a new turn must not show the seconds of the last one.
  if (reported?.expiresAt !== expiresAt) return readTurnClock({ durationSeconds, expiresAt, now: now() })
  return reported.clock
}
