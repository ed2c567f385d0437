/*
 * Ties parts of a head to the fold of the felt frame around them. The continuous progress drives
 * opacity and scale inside animated styles, without a render for each step, while the boolean
 * decides who takes touches and is inert. FeltHeadRow combines the pieces by swapping its tools
 * for a summary.
 */
import type { ReactNode } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import Animated, { useAnimatedStyle } from 'react-native-reanimated'
import { inertWhen } from '@/ui/controls/inert'
import { foldWindows, useFeltFold, valueInFold } from './feltFold'

/** Fades out as the head folds, and is out of reach once it has. */
export function FeltFade({ children, style }: { children: ReactNode; style?: StyleProp<ViewStyle> }) {
  const { progress, folded } = useFeltFold()
  // Opacity falls from 1 at progress 0.4 to 0 at 0.68, so halfway, at 0.54, it is 0.5. The summary
  // starts only at 0.7, and the two never overlap.
  const fade = useAnimatedStyle(() => ({ opacity: valueInFold(progress.get(), foldWindows.fade) }))
  return (
    <Animated.View pointerEvents={folded ? 'none' : 'auto'} {...inertWhen(folded)} style={[style, fade]}>
      {children}
    </Animated.View>
  )
}

/** Fades in at the end of the row in place of what has faded out. */
export function FeltFolded({ children }: { children: ReactNode }) {
  const { progress, folded } = useFeltFold()
  const arrive = useAnimatedStyle(() => ({ opacity: valueInFold(progress.get(), foldWindows.arrive) }))
  // This layer covers the whole row, so box-none lets touches beside its children through to what
  // lies beneath.
  return (
    <Animated.View
      pointerEvents={folded ? 'box-none' : 'none'}
      {...inertWhen(!folded)}
      style={[styles.summary, arrive]}
    >
      {children}
    </Animated.View>
  )
}

export function FeltShrink({ children }: { children: ReactNode }) {
  const { progress } = useFeltFold()
  const shrink = useAnimatedStyle(() => ({
    transform: [{ scale: valueInFold(progress.get(), foldWindows.shrink) }],
  }))
  return <Animated.View style={shrink}>{children}</Animated.View>
}

type HeadRowProps = {
  start: ReactNode
  tools?: ReactNode
  /** Takes the tools' place when the head folds. */
  folded?: ReactNode
}

export function FeltHeadRow({ start, tools, folded }: HeadRowProps) {
  return (
    <View style={styles.row}>
      {start}
      {folded ? <FeltFade style={styles.tools}>{tools}</FeltFade> : <View style={styles.tools}>{tools}</View>}
      {folded ? <FeltFolded>{folded}</FeltFolded> : null}
    </View>
  )
}

const styles = StyleSheet.create({
  summary: {
    position: 'absolute',
    inset: 0,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  tools: { flexDirection: 'row', alignItems: 'center', gap: 8 },
})
