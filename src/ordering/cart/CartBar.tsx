/*
 * Shows the cart's item count, points and total price, with a button that opens the review. It
 * slides in from below on mount, and the total pulses when the count rises. Both animations are
 * skipped when the theme asks for reduced motion. The bar keeps no cart data of its own:
 * everything shown comes from its props.
 */
import { StyleSheet, View } from 'react-native'
import Animated, {
  css,
  useAnimatedStyle,
  useSharedValue,
  withSequence,
  withTiming,
} from 'react-native-reanimated'
import { formatPrice, itemCountLabel } from '@/cafes/cafeTexts'
import { useChange } from '@/core/hooks/useChange'
import { t } from '@/messages'
import { Button } from '@/ui/controls/Button'
import { Text } from '@/ui/controls/Text'
import { FooterBar } from '@/ui/shell/FooterBar'
import { useTheme } from '@/ui/theme/theme'

type Props = {
  /** Units in the cart. */
  count: number
  /** In millimes. */
  total: number
  /**
   * Zero leaves the points out of the summary.
   */
  pointsCost: number
  onReview: () => void
}

/** The order so far, at the foot of the menu. */
export function CartBar({ count, total, pointsCost, onReview }: Props) {
  const { reduceMotion } = useTheme()
  const pulse = usePulse(count)
  // This is false when no points are spent, and the filter below then drops it, so no separator is
  // left dangling.
  const points = pointsCost > 0 && t('cafe.pointsBadge', { points: pointsCost })
  const summary = [itemCountLabel(count), points].filter(Boolean).join(' · ')

  return (
    <Animated.View style={!reduceMotion && rise}>
      <FooterBar>
        <View style={styles.row}>
          <View accessible accessibilityLabel={`${summary}, ${formatPrice(total)}`} style={styles.sum}>
            <Text variant="small" tone="subtle" numberOfLines={1}>
              {summary}
            </Text>
            <Animated.View style={[styles.total, pulse]}>
              <Text variant="heading" numberOfLines={1} adjustsFontSizeToFit>
                {formatPrice(total)}
              </Text>
            </Animated.View>
          </View>
          <Button icon="bag" size="lg" haptics="medium" label={t('cafe.reviewOrder')} onPress={onReview} />
        </View>
      </FooterBar>
    </Animated.View>
  )
}

/** Animates the total each time an item is added. */
function usePulse(count: number) {
  const { reduceMotion } = useTheme()
  const scale = useSharedValue(1)

  // Only a higher count pulses; removing items changes the total without it.
  useChange(count, (count, before) => {
    if (count > before && !reduceMotion) {
      // Grows by 3.5% in 70 ms and settles back in 110 ms, 180 ms in all.
      scale.set(withSequence(withTiming(1.035, { duration: 70 }), withTiming(1, { duration: 110 })))
    }
  })

  // The style reads the shared value, so the pulse runs without rendering the bar again.
  return useAnimatedStyle(() => ({ transform: [{ scale: scale.get() }] }))
}

/**
 * The percentage refers to the bar's own height, so it starts fully below its place whatever its
 * size.
 */
const rise = {
  animationName: css.keyframes({
    from: { transform: [{ translateY: '100%' }] },
    to: { transform: [{ translateY: 0 }] },
  }),
  animationDuration: 220,
  animationTimingFunction: 'ease-out',
} as const

/**
 * Scaling from the left keeps the start of the price still during a pulse. The zero minimum width
 * lets long text shrink instead of pushing the button out.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  sum: { flex: 1, minWidth: 0 },
  total: { alignSelf: 'flex-start', transformOrigin: 'left center' },
})
