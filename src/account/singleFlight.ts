import { useState } from 'react'

/** Gives a runner that starts no second task while one is under way: it then answers false. */
export function createSingleFlight() {
  let busy = false
  return async (task: () => Promise<unknown>): Promise<boolean> => {
    if (busy) return false
    busy = true
    try {
      await task()
      return true
    } finally {
      busy = false
    }
  }
}

/** Guards a component's action against a second press while the first is under way. */
export const useSingleFlight = () => useState(createSingleFlight)[0]
