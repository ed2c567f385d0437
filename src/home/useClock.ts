import { useEffect, useState } from 'react'

const TICK_MS = 30_000

/** The time, near enough for a greeting or a countdown in minutes. It stands still unless active, or at `now`. */
export function useClock(active: boolean, now?: number): number {
  const [time, setTime] = useState(Date.now)
  const running = active && now === undefined

  useEffect(() => {
    if (!running) return
    const read = () => setTime(Date.now())
    read()
    const timer = setInterval(read, TICK_MS)
    return () => clearInterval(timer)
  }, [running])

  return now ?? time
}
