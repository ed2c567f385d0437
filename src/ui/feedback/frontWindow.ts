import { createContext, use, useEffect, useId, useState } from 'react'
import { create } from 'zustand'

/** The windows that lie over the screens, from back to front. */
const useOpenWindows = create<string[]>(() => [])

/** Names the window around the caller. The screens themselves stand in none. */
export const WindowContext = createContext<string | undefined>(undefined)

/** Puts a window in front of all others each time it opens. */
export function useWindow(open: boolean): { name: string; inFront: boolean } {
  const name = useId()
  useEffect(() => {
    if (!open) return
    useOpenWindows.setState(names => [...names, name], true)
    return () => useOpenWindows.setState(names => names.filter(other => other !== name), true)
  }, [open, name])
  return { name, inFront: useOpenWindows(names => names.at(-1) === name) }
}

/** True while no window lies over the caller. */
export function useInFront(): boolean {
  const own = use(WindowContext)
  return useOpenWindows(names => names.at(-1) === own)
}

/**
 * Tells when a question that is `due` may open by itself: no window has lain over the screens for a while. Its own
 * window does not close it again.
 */
export function useQuietMoment(due: boolean, quietMs: number): boolean {
  const inFront = useInFront()
  const [waited, setWaited] = useState(false)
  const waiting = due && (inFront || waited)
  useEffect(() => {
    if (!waiting) return
    const timer = setTimeout(() => setWaited(true), quietMs)
    return () => {
      clearTimeout(timer)
      setWaited(false)
    }
  }, [waiting, quietMs])
  return waiting && waited
}
