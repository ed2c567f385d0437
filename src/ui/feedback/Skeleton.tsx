import { useIsFocused } from 'expo-router'
import { type ReactNode, useMemo } from 'react'
import { type DimensionValue, type StyleProp, View, type ViewStyle } from 'react-native'
import Animated, { css, cubicBezier } from 'react-native-reanimated'
import { useTheme } from '@/ui/theme/theme'

const HALF_BREATH_MS = 750
const STILL_OPACITY = 0.55

type BlockProps = {
  width?: DimensionValue
  height?: DimensionValue
  radius?: number
  style?: StyleProp<ViewStyle>
}

/** A loading placeholder with a pulse animation of its own. */
export function Skeleton({ style, ...size }: BlockProps) {
  return <Animated.View aria-hidden style={[useBlock(size), useBreath(), style]} />
}

/** One pulse animation for the whole group: the blocks in it have none. */
export function SkeletonGroup({ children, style }: { children: ReactNode; style?: StyleProp<ViewStyle> }) {
  return (
    <Animated.View aria-hidden style={[style, useBreath()]}>
      {children}
    </Animated.View>
  )
}

export function SkeletonBlock({ style, ...size }: BlockProps) {
  return <View style={[useBlock(size), style]} />
}

function useBlock({ width = '100%', height = 16, radius = 10 }: BlockProps): ViewStyle {
  const { colors } = useTheme()
  return { width, height, borderRadius: radius, backgroundColor: colors.muted }
}

/** Only the focused screen animates, so that hidden tabs cost nothing. */
function useBreath() {
  const { reduceMotion } = useTheme()
  const breathing = useIsFocused() && !reduceMotion
  return useMemo(() => (breathing ? joinBreath() : still), [breathing])
}

/** Offsets the animation by the clock, so that all placeholders are in step. */
const joinBreath = () => ({ ...breath, animationDelay: -(Date.now() % (2 * HALF_BREATH_MS)) })

const still = { opacity: STILL_OPACITY }

const breath = {
  animationName: css.keyframes({ from: { opacity: STILL_OPACITY }, to: { opacity: 1 } }),
  animationDuration: HALF_BREATH_MS,
  animationTimingFunction: cubicBezier(0.455, 0.03, 0.515, 0.955),
  animationIterationCount: 'infinite',
  animationDirection: 'alternate',
} as const
