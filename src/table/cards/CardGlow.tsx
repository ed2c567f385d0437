import { useState } from 'react'
import { type StyleProp, View, type ViewStyle } from 'react-native'
import Animated, { css, cubicBezier } from 'react-native-reanimated'
import { useTheme } from '@/ui/theme/theme'
import { useTableHidden } from '../tableCover'

const HALF_PULSE_MS = 800
const STILL_OPACITY = 0.9

export type GlowPulse = ReturnType<typeof glowPulse>

/** A pulse from `faintest` to full. Make it once: a browser looks at the whole page again for new keyframes. */
export const glowPulse = (faintest: number) => ({
  faintest,
  keyframes: css.keyframes({ from: { opacity: faintest }, to: { opacity: 1 } }),
})

type Props = { pulse: GlowPulse; style: StyleProp<ViewStyle> }

/** Lights up a legal card, in step with all others. */
export function CardGlow({ pulse, style }: Props) {
  const { reduceMotion } = useTheme()
  const hidden = useTableHidden()
  if (reduceMotion) return <View style={[style, { opacity: STILL_OPACITY }]} />
  if (hidden) return <View style={[style, { opacity: pulse.faintest }]} />
  return <PulsingGlow pulse={pulse} style={style} />
}

/** Told as a style, the pulse needs no script: a table that waits for its player costs nothing. */
function PulsingGlow({ pulse, style }: Props) {
  const [delay] = useState(joinPulse)
  return <Animated.View style={[style, pulsing, { animationName: pulse.keyframes, animationDelay: delay }]} />
}

/** Begins where one pulse for all would be now. */
const joinPulse = () => -(Date.now() % (2 * HALF_PULSE_MS))

const pulsing = {
  animationDuration: HALF_PULSE_MS,
  animationTimingFunction: cubicBezier(0.455, 0.03, 0.515, 0.955),
  animationIterationCount: 'infinite',
  animationDirection: 'alternate',
} as const
