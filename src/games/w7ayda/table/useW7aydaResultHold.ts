import { useEffect, useState } from 'react'
import type { UnoPlayerSnapshot } from '../playerSnapshot'

const HOLD_MS = 1400

/** True for a moment after a round is won, so that its last card can be seen before the result covers it. */
export function useW7aydaResultHold(snapshot: UnoPlayerSnapshot | null): boolean {
  const action = snapshot?.lastAction
  const latest = snapshot && (action?.id ?? '')
  const [seen, setSeen] = useState(latest)
  const [held, hold] = useState<string | null>(null)
  if (latest !== null && latest !== seen) {
    setSeen(latest)
    if (seen !== null && action?.effects.includes('round_won')) hold(latest)
  }

  useEffect(() => {
    if (held === null) return
    const timer = setTimeout(hold, HOLD_MS, null)
    return () => clearTimeout(timer)
  }, [held])

  return held !== null && held === latest
}
