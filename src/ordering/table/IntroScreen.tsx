/*
 * Covers the table's screen with the café's logo, name and table label, and asks to be dismissed
 * after a short while or on a tap. The caller owns the visibility: this component only calls
 * onDismiss and fades out once it is unmounted. The timer starts after an asynchronous check for a
 * screen reader, so both the check and the timer have to be called off on unmounting.
 */
import { useEffect, useEffectEvent } from 'react'
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import Animated, { FadeIn, FadeOut } from 'react-native-reanimated'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import type { GuestMenu } from '@/cafes/guestMenu'
import { t } from '@/messages'
import { isScreenReaderOn } from '@/platform/screenReader'
import { Icon } from '@/ui/controls/Icon'
import { cardShadow } from '@/ui/controls/Surface'
import { Text } from '@/ui/controls/Text'
import { haptic } from '@/ui/feedback/haptic'
import { brandLogo } from '@/ui/images/cardPictures'
import { Image } from '@/ui/images/Image'
import { radii } from '@/ui/theme/palettes'
import { useTheme } from '@/ui/theme/theme'
import { formatTableLabel } from './tableLabel'

const INTRO_AUTO_DISMISS_MS = 1_800

type Props = {
  cafe: Pick<GuestMenu['cafe'], 'name' | 'logoUrl' | 'introHeadline' | 'tagline'>
  /**
   * The raw label; it is formatted here for both the pill and the spoken label.
   */
  tableLabel: string
  /**
   * Called by the tap or by the timer. Nothing here blocks a second call, so it must bear being
   * repeated, as setting a flag to false does.
   */
  onDismiss: () => void
  /** With null it waits for a tap. */
  autoDismissMs?: number | null
  style?: StyleProp<ViewStyle>
}

/** The café's greeting, for a moment before its menu. */
export function IntroScreen({
  cafe,
  tableLabel,
  onDismiss,
  autoDismissMs = INTRO_AUTO_DISMISS_MS,
  style,
}: Props) {
  const { name: theme, colors, reduceMotion } = useTheme()
  const { top, bottom } = useSafeAreaInsets()
  const table = formatTableLabel(tableLabel)
  useAutoDismiss(autoDismissMs, onDismiss)

  // The whole area is one button whose label carries the name, the table and the hint to skip, so
  // the logos are hidden from screen readers. With reduced motion the intro appears and goes
  // without a fade.
  return (
    <Animated.View
      accessibilityViewIsModal
      entering={reduceMotion ? undefined : FadeIn.duration(180)}
      exiting={reduceMotion ? undefined : FadeOut.duration(240)}
      style={[StyleSheet.absoluteFill, { backgroundColor: colors.background }, style]}
    >
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={`${cafe.name}, ${table}. ${t('cafe.introSkip')}`}
        onPress={() => {
          // Only a tap is felt; the timer dismisses silently.
          haptic('light')
          onDismiss()
        }}
        style={[styles.column, { paddingTop: top, paddingBottom: bottom }]}
      >
        <View aria-hidden style={[styles.brand, { top: top + 16 }]}>
          <Image source={brandLogo} tintColor={colors.red} contentFit="contain" style={styles.picture} />
        </View>
        <View
          aria-hidden
          style={[styles.tile, { backgroundColor: colors.background2, boxShadow: cardShadow(theme) }]}
        >
          {cafe.logoUrl ? (
            <Image source={cafe.logoUrl} contentFit="cover" cachePolicy="disk" style={styles.picture} />
          ) : (
            <Icon name="coffee" size={48} color={colors.gold} />
          )}
        </View>
        {cafe.introHeadline ? (
          <Text variant="eyebrow" tone="subtle" align="center">
            {cafe.introHeadline}
          </Text>
        ) : null}
        <Text variant="display" align="center">
          {cafe.name}
        </Text>
        {cafe.tagline ? (
          <Text prose variant="bodyMedium" tone="subtle" align="center" style={styles.tagline}>
            {cafe.tagline}
          </Text>
        ) : null}
        <View style={[styles.pill, { backgroundColor: colors.goldSoft }]}>
          <Text variant="label" tone="red" align="center">
            {table}
          </Text>
        </View>
      </Pressable>
    </Animated.View>
  )
}

/** With a screen reader on, the intro waits for a tap. */
function useAutoDismiss(afterMs: number | null, onDismiss: () => void) {
  // Calls the latest onDismiss without making it a dependency. GuestOrderTable passes a new
  // function on each render, which would otherwise restart the wait every time.
  const dismiss = useEffectEvent(onDismiss)
  useEffect(() => {
    if (afterMs === null) return
    // If the intro goes before the check has answered, there is no timer to clear yet. This flag
    // keeps one from being set afterwards.
    let shown = true
    let timer: ReturnType<typeof setTimeout> | undefined
    async function start(delay: number) {
      // A failed check counts as no screen reader, so the intro still goes away by itself.
      const listening = await isScreenReaderOn().catch(() => false)
      // The delay runs from the answer, not from mounting: a check of 50 ms and a delay of 1800
      // make 1850 ms in all.
      if (shown && !listening) timer = setTimeout(() => dismiss(), delay)
    }
    // Passed as an argument because the null test above does not narrow the type inside the nested
    // function.
    void start(afterMs)
    return () => {
      shown = false
      clearTimeout(timer)
    }
  }, [afterMs])
}

const styles = StyleSheet.create({
  column: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 10, paddingHorizontal: 28 },
  brand: { position: 'absolute', right: 20, width: 36, height: 36 },
  tile: {
    width: 96,
    height: 96,
    marginBottom: 14,
    borderRadius: 28,
    overflow: 'hidden',
    alignItems: 'center',
    justifyContent: 'center',
  },
  picture: { width: '100%', height: '100%' },
  tagline: { maxWidth: 320 },
  pill: { marginTop: 12, paddingHorizontal: 18, paddingVertical: 8, borderRadius: radii.pill },
})
