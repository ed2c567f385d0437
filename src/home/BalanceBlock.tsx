/*
 * Draws the viewer's balance as one large button that calls onClaim, with a status line below the
 * figure. While there are no points, a skeleton takes the place of the digits, and the status text
 * is still worked out from the missing points and the failure flag. The clock feeds that status
 * text, so time matters here only for the claim.
 */
import { useIsFocused } from 'expo-router'
import { Pressable, StyleSheet, View } from 'react-native'
import { t } from '@/messages'
import { formatPoints } from '@/model/points/formatPoints'
import { Icon } from '@/ui/controls/Icon'
import { Text } from '@/ui/controls/Text'
import { Skeleton } from '@/ui/feedback/Skeleton'
import { FELT_GLASS, FELT_GLASS_LINE, FELT_GOLD, FELT_PLACEHOLDER, feltStyles } from '@/ui/felt/feltColors'
import { balanceLabel, claimStatus } from './homeTexts'
import type { HomeTop } from './homeTop'
import { useClock } from './useClock'

/** From here on the digits are drawn smaller, to stay clear of what lies beside them. */
const LONG_BALANCE = 100_000

/**
 * These are picked from the shared home data, so a change to a field's type there reaches this
 * block too.
 */
type Props = Pick<HomeTop, 'points' | 'pointsFailed' | 'onClaim' | 'now'>

export function BalanceBlock({ points, pointsFailed = false, onClaim, now }: Props) {
  // The clock's flag is true only while the screen has focus and today's claim is made. Comparing
  // with true turns missing points into false instead of undefined.
  const time = useClock(useIsFocused() && points?.claimedToday === true, now)
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={balanceLabel(points)}
      onPress={onClaim}
      style={({ pressed }) => [styles.block, pressed && styles.pressed]}
    >
      <View style={styles.chip}>
        <Icon name="cards" size={14} color={FELT_GOLD} />
        <Text variant="caption" tone="cream">
          {t('points.balanceLabel')}
        </Text>
      </View>
      <View style={styles.figure}>
        {points ? (
          <View style={styles.amount}>
            <Text
              variant="number"
              tone="cream"
              numberOfLines={1}
              style={[styles.digits, points.balance >= LONG_BALANCE && styles.smallerDigits]}
            >
              {formatPoints(points.balance)}
            </Text>
            <Text variant="label" style={styles.unit}>
              {t('points.chip')}
            </Text>
          </View>
        ) : (
          <Skeleton width={160} height={44} radius={12} style={FELT_PLACEHOLDER} />
        )}
      </View>
      <Text variant="small" align="center" style={feltStyles.soft}>
        {claimStatus(points, pointsFailed, time)}
      </Text>
    </Pressable>
  )
}

/**
 * The figure's minimum height equals the line height of the digits, 68, so swapping the 44 high
 * skeleton for the balance does not move what lies below. The smaller style changes the font size
 * alone: 99,999 is drawn at 46 and 100,000 at 34, both on a 68 high line.
 */
const styles = StyleSheet.create({
  block: { alignItems: 'center', paddingTop: 12 },
  pressed: { opacity: 0.85 },
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingHorizontal: 12,
    paddingVertical: 4,
    borderRadius: 999,
    borderWidth: 1,
    backgroundColor: FELT_GLASS,
    borderColor: FELT_GLASS_LINE,
  },
  figure: { minHeight: 68, justifyContent: 'center' },
  amount: { flexDirection: 'row', alignItems: 'baseline', gap: 6 },
  digits: { fontSize: 46, lineHeight: 68 },
  smallerDigits: { fontSize: 34 },
  unit: { color: FELT_GOLD },
})
