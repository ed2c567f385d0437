import { useState } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import Animated, { cubicBezier } from 'react-native-reanimated'

export type PulseProps = {
  /** The lowest opacity; the highest is 1. */
  faintest: number
  /** One way, in milliseconds. */
  duration: number
  /** A cubic Bézier curve. */
  easing: readonly [number, number, number, number]
  style: StyleProp<ViewStyle>
}

/** A looping opacity animation that needs no JavaScript per frame, in step with all others of its duration. */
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
