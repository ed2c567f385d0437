/*
 * Shows the current toast of `toastStore` and takes it away after a while. `ToastHost` gives the
 * haptic, the announcement and the timing, while `ToastLayer` only draws, so that more windows can
 * hold a layer without a toast being timed twice. The path ends where it began: the timer
 * dismisses the toast in the store, and the layers follow.
 */
import { useEffect } from 'react'
import { Platform, StyleSheet, View } from 'react-native'
import Animated, { FadeInDown, FadeOutUp } from 'react-native-reanimated'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { useStore } from 'zustand'
import { useAppActive } from '@/core/foreground'
import { Icon, type IconName } from '@/ui/controls/Icon'
import { Text } from '@/ui/controls/Text'
import type { Palette } from '@/ui/theme/palettes'
import { useTheme } from '@/ui/theme/theme'
import { announce } from './announce'
import { CONNECTION_BANNER_HEIGHT } from './ConnectionBanner'
import { useInFront } from './frontWindow'
import { haptic } from './haptic'
import { useOnline } from './requireOnline'
import { type Toast, toastStore, type ToastTone } from './toast'

const TOAST_MS = 3200

const tones: Record<ToastTone, { icon: IconName; color: keyof Palette }> = {
  info: { icon: 'info', color: 'gold' },
  success: { icon: 'checkCircle', color: 'success' },
  error: { icon: 'alertCircle', color: 'destructive' },
}

/** One for the whole application: it times each toast, in whichever window that shows, once the player can see it. */
export function ToastHost() {
  const { current, dismiss } = useStore(toastStore)
  const active = useAppActive()

  // Kept apart from the timer, so that coming back to the app does not repeat the haptic or the
  // announcement. An info toast gives no haptic.
  useEffect(() => {
    if (!current) return
    if (current.tone !== 'info') haptic(current.tone)
    // VoiceOver knows no live regions.
    if (Platform.OS === 'ios') announce(current.message)
  }, [current])

  // Leaving the app stops the timer, and returning starts it afresh: a toast seen for 2000 ms
  // before the player left stays another full 3200 ms. A new toast likewise replaces the timer of
  // the one before.
  useEffect(() => {
    if (!current || !active) return
    const timer = setTimeout(() => dismiss(current.id), TOAST_MS)
    return () => clearTimeout(timer)
  }, [current, dismiss, active])

  return <ToastLayer />
}

/** Draws the toast, unless another window lies over this one. */
export function ToastLayer() {
  const current = useStore(toastStore, state => state.current)
  const insets = useSafeAreaInsets()
  // Offline, the toast moves down by 36. With a top inset of 47 the banner reaches from 51 to 81
  // and the toast starts at 91; online it starts at 55.
  const belowBanner = useOnline() ? 0 : CONNECTION_BANNER_HEIGHT + 6
  if (!useInFront()) return null

  // The layer stays when the toast goes, so that the toast can leave in its own time.
  return (
    <View pointerEvents="none" style={[styles.layer, { top: insets.top + 8 + belowBanner }]}>
      {current && <ToastCard key={current.id} toast={current} />}
    </View>
  )
}

/**
 * The tone colours only the icon; card and text look the same for each. The key given by
 * `ToastLayer` makes every toast a new card, so the animations run even when one replaces another.
 */
function ToastCard({ toast: { message, tone } }: { toast: Toast }) {
  const { colors, reduceMotion } = useTheme()
  const { icon, color } = tones[tone]
  return (
    <Animated.View
      role="alert"
      accessibilityLiveRegion="polite"
      entering={reduceMotion ? undefined : FadeInDown.duration(200)}
      exiting={reduceMotion ? undefined : FadeOutUp.duration(160)}
      style={[styles.toast, { backgroundColor: colors.card, borderColor: colors.line }]}
    >
      <Icon name={icon} size={18} color={colors[color]} />
      <Text variant="smallStrong" style={styles.message}>
        {message}
      </Text>
    </Animated.View>
  )
}

/**
 * The layer lies one step above the connection banner's 999. The message may shrink, so a long one
 * wraps beside the icon instead of running out of the card.
 */
const styles = StyleSheet.create({
  layer: { position: 'absolute', left: 16, right: 16, alignItems: 'center', zIndex: 1000 },
  toast: {
    maxWidth: 480,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    paddingHorizontal: 16,
    paddingVertical: 12,
    borderRadius: 16,
    borderWidth: 1,
    boxShadow: '0px 12px 30px rgba(0, 0, 0, 0.25)',
  },
  message: { flexShrink: 1 },
})
