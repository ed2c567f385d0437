import { useEffect, useEffectEvent, useRef } from 'react'

/** Tells of a value that takes the place of another one. Null is no value and passes unnoticed. */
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
