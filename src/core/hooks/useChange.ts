import { useEffect, useEffectEvent, useRef } from 'react'

/** Calls back when the value changes, but not for the first one. Null is skipped. */
export function useChange<Value>(value: Value | null, onChange: (value: Value, before: Value) => void) {
  const held = useRef(value)
  const tell = useEffectEvent(onChange)
  useEffect(() => {
    const before = held.current
    if (value === null || value === before) return
    held.current = value
    if (before !== null) tell(value, before)
  }, [value])
}
