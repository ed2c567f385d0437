import { useAppActive } from '@/core/foreground'
import { useNow } from '@/core/hooks/useNow'

const TICK_MS = 30_000

/** The time, near enough for a greeting or a countdown in minutes. It stands still unless active, or at `fixed`. */
export function useClock(active: boolean, fixed?: number): number {
  const inFront = useAppActive()
  const now = useNow(TICK_MS, active && inFront && fixed === undefined)
  return fixed ?? now
}
