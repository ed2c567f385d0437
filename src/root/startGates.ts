/*
 * Holds back the start until settings and query cache are ready, each with a limit of its own.
 * Both timers begin at mounting and run side by side, so the longest wait is about 1500 ms and not
 * the sum of the two.
 */
import { useEffect, useState } from 'react'
import { queryPersister } from '@/core/queryClient'
import { useSettings } from '@/core/settings'

export const SETTINGS_WAIT_MS = 1500
export const CACHE_RESTORE_WAIT_MS = 300

/** Turns true once the settings and the query cache are restored, or their timeouts have passed. */
export function useStartGates(): boolean {
  const hydrated = useSettings(settings => settings.hydrated)
  const settingsWaitOver = useElapsed(SETTINGS_WAIT_MS)
  const cacheWaitOver = useElapsed(CACHE_RESTORE_WAIT_MS)
  const [restored, setRestored] = useState(false)

  useEffect(() => {
    let mounted = true
    // The promise may settle after unmounting, and the flag then keeps the state from being set.
    void queryPersister.restored.then(() => mounted && setRestored(true))
    return () => {
      mounted = false
    }
  }, [])

  return (hydrated || settingsWaitOver) && (restored || cacheWaitOver)
}

function useElapsed(ms: number): boolean {
  const [elapsed, setElapsed] = useState(false)
  useEffect(() => {
    const timer = setTimeout(() => setElapsed(true), ms)
    return () => clearTimeout(timer)
  }, [ms])
  return elapsed
}
