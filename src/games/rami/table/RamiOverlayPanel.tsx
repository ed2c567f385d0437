/*
 * Lays a dimmed backdrop over the table and a sheet at its lower edge, with a scrolling body and
 * an optional fixed footer. Whether onDismiss is given decides how the panel can be left: with it,
 * the backdrop and the back button both call it, without it the backdrop is plain and no back
 * handler is registered. The sheet slides up when it mounts, unless the theme asks for reduced
 * motion.
 */
import { useIsFocused } from 'expo-router'
import { type ReactNode, useEffect, useEffectEvent } from 'react'
import { Pressable, ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native'
import Animated, { css } from 'react-native-reanimated'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { t } from '@/messages'
import { onBackPress } from '@/platform/backButton'
import { useMeantPress } from '@/ui/controls/doubleTap'
import { useTheme } from '@/ui/theme/theme'
import { useWindowShape } from './windowShape'

type Props = {
  /** The panel's name for the screen reader. */
  label: string
  children: ReactNode
  /** Stays in view while the rest scrolls. */
  footer?: ReactNode
  /** Without it only the panel's own buttons lead on. */
  onDismiss?: () => void
}

/** Asks or tells the player something over the table, from its lower edge. */
export function RamiOverlayPanel({ label, children, footer, onDismiss }: Props) {
  const { colors, felt, reduceMotion, table } = useTheme()
  const insets = useSafeAreaInsets()
  const { height } = useWindowDimensions()
  const { wide } = useWindowShape()
  // A touch on the backdrop must pass this check before it dismisses. The accessibility tap skips
  // it and calls onDismiss directly.
  const isMeant = useMeantPress()
  // Body and footer share these side paddings, so their contents line up and stay clear of the
  // side insets.
  const sides = { paddingLeft: 18 + insets.left, paddingRight: 18 + insets.right }
  const backdrop = [StyleSheet.absoluteFill, { backgroundColor: colors.overlay }]

  // Reads the newest onDismiss at the time of the call. The effect below can thus leave it out of
  // its dependencies and does not register again when the parent passes a new function.
  const dismiss = useEffectEvent(() => onDismiss?.())
  // While another screen has the focus this panel must not take the back press, even though it is
  // still mounted.
  const watchesBack = useIsFocused() && onDismiss !== undefined
  // What onBackPress returns becomes the cleanup of the effect, which runs when the panel loses
  // focus, can no longer be dismissed, or unmounts.
  useEffect(() => (watchesBack ? onBackPress(() => dismiss()) : undefined), [watchesBack])

  // The backdrop comes first so that the sheet is drawn above it and receives its own touches. A
  // height of 800 limits the sheet to 736, while a wide window 400 high allows 392, as height is
  // scarce there.
  return (
    <View accessibilityViewIsModal role="dialog" aria-label={label} style={styles.overlay}>
      {onDismiss ? (
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={t('common.close')}
          onPress={event => isMeant(event) && onDismiss()}
          // VoiceOver would touch the middle, where the panel lies.
          onAccessibilityTap={onDismiss}
          style={backdrop}
        />
      ) : (
        <View aria-hidden style={backdrop} />
      )}
      <Animated.View
        style={[
          styles.sheet,
          {
            maxHeight: wide ? height - 8 : 0.92 * height,
            paddingBottom: insets.bottom + (wide ? 8 : 14),
            backgroundColor: felt.edge,
            borderColor: table.line,
          },
          !reduceMotion && rise,
        ]}
      >
        <View style={[StyleSheet.absoluteFill, { backgroundColor: table.panelStrong }]} />
        <View style={[styles.grabber, { backgroundColor: table.line }]} />
        <ScrollView bounces={false} style={styles.body} contentContainerStyle={[styles.content, sides]}>
          {children}
        </ScrollView>
        {footer && <View style={[styles.footer, sides]}>{footer}</View>}
      </Animated.View>
    </View>
  )
}

/**
 * The percentage refers to the sheet's own height, so it starts fully below its resting place
 * however tall its content is.
 */
const rise = {
  animationName: css.keyframes({
    from: { transform: [{ translateY: '100%' }] },
    to: { transform: [{ translateY: 0 }] },
  }),
  animationDuration: 260,
  animationTimingFunction: 'ease-out',
} as const

/**
 * The body may shrink but does not grow: a short panel is as high as its content, and a long one
 * scrolls once the sheet reaches maxHeight.
 */
const styles = StyleSheet.create({
  overlay: { ...StyleSheet.absoluteFill, zIndex: 100, justifyContent: 'flex-end', alignItems: 'center' },
  sheet: {
    width: '100%',
    maxWidth: 640,
    paddingTop: 8,
    overflow: 'hidden',
    borderWidth: 1,
    borderBottomWidth: 0,
    borderTopLeftRadius: 26,
    borderTopRightRadius: 26,
    boxShadow: '0px -12px 40px rgba(0, 0, 0, 0.3)',
  },
  grabber: { alignSelf: 'center', width: 44, height: 5, marginBottom: 8, borderRadius: 3 },
  body: { flexGrow: 0, flexShrink: 1 },
  content: { gap: 12 },
  footer: { gap: 10, paddingTop: 10 },
})
