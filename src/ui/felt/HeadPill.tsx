/*
 * Provides the glass pill used as a button on felt and two things to put in it or build from it.
 * HeadPoints returns loose siblings without a container, so it relies on the pill's row, centring
 * and gap of 6 for its layout. HeadSignIn is a finished pill that leads to signing in.
 */
import type { ReactNode } from 'react'
import { Pressable, StyleSheet } from 'react-native'
import { goToSignIn } from '@/core/returnPath'
import { t } from '@/messages'
import { formatPoints } from '@/model/points/formatPoints'
import { Icon } from '@/ui/controls/Icon'
import { Text } from '@/ui/controls/Text'
import { haptic } from '@/ui/feedback/haptic'
import { Skeleton } from '@/ui/feedback/Skeleton'
import { fonts } from '@/ui/theme/fonts'
import { useTheme } from '@/ui/theme/theme'
import { FELT_GLASS, FELT_GLASS_LINE, FELT_GOLD, FELT_PLACEHOLDER, feltStyles } from './feltColors'

type Props = { onPress: () => void; children: ReactNode; accessibilityLabel?: string }

/**
 * Without an accessibilityLabel, the name a screen reader gives the button comes from the texts
 * inside it.
 */
export function HeadPill({ onPress, children, accessibilityLabel }: Props) {
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={accessibilityLabel}
      onPress={() => {
        haptic('selection')
        onPress()
      }}
      style={({ pressed }) => [styles.pill, pressed && styles.pressed]}
    >
      {children}
    </Pressable>
  )
}

/** What a points pill holds. A balance of null is still on its way. */
export function HeadPoints({ balance }: { balance: number | null }) {
  const { colors } = useTheme()
  return (
    <>
      <Icon name="cards" size={16} color={FELT_GOLD} />
      {balance === null ? (
        <Skeleton width={64} height={18} radius={6} style={FELT_PLACEHOLDER} />
      ) : (
        <Text numberOfLines={1} style={[styles.balance, { color: colors.cream }]}>
          {formatPoints(balance)}
        </Text>
      )}
      <Text variant="caption" style={[feltStyles.soft, styles.unit]}>
        {t('points.chip')}
      </Text>
    </>
  )
}

export function HeadSignIn({ returnTo }: { returnTo?: string }) {
  const { colors } = useTheme()
  // The arrow function hands over returnTo, which may be undefined, and keeps anything the press
  // passes along out of goToSignIn.
  return (
    <HeadPill onPress={() => goToSignIn(returnTo)}>
      <Icon name="user" size={16} color={colors.cream} />
      <Text variant="label" tone="cream">
        {t('lobby.signIn')}
      </Text>
    </HeadPill>
  )
}

const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    minHeight: 40,
    paddingHorizontal: 14,
    borderRadius: 999,
    borderWidth: 1,
    backgroundColor: FELT_GLASS,
    borderColor: FELT_GLASS_LINE,
  },
  pressed: { opacity: 0.75 },
  balance: { fontFamily: fonts.heading, fontSize: 19, lineHeight: 24, fontVariant: ['tabular-nums'] },
  unit: { fontFamily: fonts.bodyBold },
})
