import { useState } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import Animated, { cubicBezier } from 'react-native-reanimated'

export type PulseProps = {
  /** The opacity from which it swells to full. */
  faintest: number
  /** One way, in milliseconds. */
  duration: number
  /** A cubic Bézier curve. */
  easing: readonly [number, number, number, number]
  style: StyleProp<ViewStyle>
}

/** A view that swells and fades without end and without script, in step with all others of its duration. */
export function Pulse({ faintest, duration, easing, style }: PulseProps) {
  const [delay] = useState(() => -(Date.now() % (2 * duration)))
  return (
    <Animated.View
      style={[
        style,
        {
          animationName: { from: { opacity: faintest }, to: { opacity: 1 } },
          animationDuration: duration,
          animationDelay: delay,
          animationTimingFunction: cubicBezier(...easing),
          animationIterationCount: 'infinite',
          animationDirection: 'alternate',
        },
      ]}
    />
  )
}
