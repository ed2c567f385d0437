import { useState } from 'react'

const stamp = (value: unknown) => ({ value, at: Date.now() })

/**
 * When the value last changed on this phone. What depends on the time is judged by it, so that all parts of a screen
 * agree, and a list changes only with its data.
 */
export function useTimeOfChange(value: unknown): number {
  const [seen, setSeen] = useState(() => stamp(value))
  if (!Object.is(seen.value, value)) setSeen(stamp(value))
  return seen.at
}
