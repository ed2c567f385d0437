import { startTransition, useEffect, useState } from 'react'
import { firstCount, nextCount } from './progressiveCount'

const IDLE_TIMEOUT_MS = 500
const FRAME_MS = 16

/** How many items of a long list to draw by now: a few at once, the rest in idle moments while `growing`. */
export function useProgressiveCount(total: number, first: number, step = first, growing = true): number {
  const [reached, setReached] = useState(() => firstCount(total, first))

  useEffect(() => {
    if (reached >= total || !growing) return
    return whenIdle(() => startTransition(() => setReached(count => nextCount(count, total, step))))
  }, [reached, step, total, growing])

  return Math.min(reached, total)
}

function whenIdle(work: () => void): () => void {
  if (typeof requestIdleCallback === 'function') {
    const request = requestIdleCallback(work, { timeout: IDLE_TIMEOUT_MS })
    return () => cancelIdleCallback(request)
  }
  const timer = setTimeout(work, FRAME_MS)
  return () => clearTimeout(timer)
}
