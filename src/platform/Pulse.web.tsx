import { useLayoutEffect, useRef } from 'react'
import { type HostInstance, View } from 'react-native'
import type { PulseProps } from './Pulse'

/** Not a CSS animation: React listens for `animationiteration`, so each repeat would wake the page. */
export function Pulse({ faintest, duration, easing, style }: PulseProps) {
  const view = useRef<HostInstance>(null)
  const curve = `cubic-bezier(${easing.join()})`

  useLayoutEffect(() => {
    if (!(view.current instanceof Element)) return
    const pulse = view.current.animate(
      { opacity: [faintest, 1] },
      { duration, easing: curve, iterations: Infinity, direction: 'alternate' },
    )
    // All pulses count from the page's start.
    pulse.startTime = 0
    return () => pulse.cancel()
  }, [faintest, duration, curve])

  return <View ref={view} style={style} />
}
