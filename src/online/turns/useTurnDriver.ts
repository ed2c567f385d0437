/*
 * Keeps one turn driver for the life of the component, hands it each change of deadline and stops
 * it on unmount.
 */
import { useEffect, useState } from 'react'
import { useLatest } from '@/core/hooks/useLatest'
import type { TurnDeadline } from './turnDeadline'
import { createTurnDriver, type DriverAnswer } from './turnDriver'

type Options = {
  deadline: TurnDeadline | null
  send: () => Promise<DriverAnswer | null>
  onStall: () => void
}

/** Runs a turn driver while the table is mounted. */
export function useTurnDriver({ deadline, ...calls }: Options) {
  const send = useLatest(calls.send)
  const onStall = useLatest(calls.onStall)
  const [driver] = useState(() => createTurnDriver({ send, onStall }))

  // Taken apart into plain values, so that an equal deadline in a new object doesn't run the
  // effect again.
  const { key, dueAt = 0, delayMs = 0 } = deadline ?? {}
  useEffect(() => {
    // A null deadline cancels the pending request.
    driver.update(key === undefined ? null : { key, dueAt, delayMs })
  }, [driver, key, dueAt, delayMs])
  useEffect(() => () => driver.stop(), [driver])
}
