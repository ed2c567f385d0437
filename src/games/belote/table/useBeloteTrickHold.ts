import { useEffect, useState } from 'react'
import type { BeloteMatch } from '../match'
import type { BeloteTrick } from '../matchSchema'
import { beloteClosedTrick } from './closedTrick'

export const BELOTE_TRICK_HOLD_MS = 1000

/** Keeps a complete trick on the table long enough to see who took it. Whoever leads at once ends that. */
export function useBeloteTrickHold(match: BeloteMatch | null): BeloteTrick | null {
  const closed = beloteClosedTrick(match)
  const stamp = closed && closed.stamp
  const [released, setReleased] = useState<string | null>(null)

  useEffect(() => {
    if (stamp === null) return
    const timer = setTimeout(setReleased, BELOTE_TRICK_HOLD_MS, stamp)
    return () => clearTimeout(timer)
  }, [stamp])

  return closed && stamp !== released ? closed.trick : null
}
