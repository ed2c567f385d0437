import { createContext, use, useEffect, useId } from 'react'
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
