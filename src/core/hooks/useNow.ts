import { useEffect, useState } from 'react'

/** The time, read again at every tick. It stands still while not running, and catches up at once when it runs again. */
export function useNow(tickMs: number, running = true): number {
  const [now, setNow] = useState(Date.now)

  useEffect(() => {
    if (!running) return
    const read = () => setNow(Date.now())
    read()
    const timer = setInterval(read, tickMs)
    return () => clearInterval(timer)
  }, [tickMs, running])

  return now
}
