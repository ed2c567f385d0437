/*
 * Draws the banner for one order status and reads it out to screen readers. The status picks a
 * tone, which sets colour and icon, and a hint, which is both shown and spoken. The banner keeps
 * no state and no timer: its owner decides how long it stays and what opening or closing it does.
 */
import { useEffect } from 'react'
import { Pressable, StyleSheet, View } from 'react-native'
import Animated, { FadeInUp, FadeOutUp } from 'react-native-reanimated'
import { t } from '@/messages'
import { Button } from '@/ui/controls/Button'
import { Icon } from '@/ui/controls/Icon'
import { Text } from '@/ui/controls/Text'
import { announce } from '@/ui/feedback/announce'
import { withAlpha } from '@/ui/theme/colors'
import { radii } from '@/ui/theme/palettes'
import { useTheme } from '@/ui/theme/theme'
import { ORDER_STATUS_HINT } from '../orderStatus'
import { announcementTone } from './announcements'
import type { OrderUpdate } from './orderUpdates'

type Props = { update: Pick<OrderUpdate, 'status'>; onOpen: () => void; onDismiss: () => void }

/**
 * Keyed by tone. Each role names a theme colour, which tints the border, the tile and the icon
 * alike.
 */
const looks = {
  warning: { role: 'destructive', icon: 'alertCircle' },
  info: { role: 'gold', icon: 'chat' },
  success: { role: 'success', icon: 'checkCircle' },
} as const

/** Tells of an order's new status. A tap opens the table. */
export function OrderUpdateBanner({ update: { status }, onOpen, onDismiss }: Props) {
  const { colors, reduceMotion } = useTheme()
  // For example, "cancelled" has the tone "warning" and gets the destructive colour, while "ready"
  // and "confirmed" both count as "success".
  const { role, icon } = looks[announcementTone(status)]
  const hint = t(ORDER_STATUS_HINT[status])
  const spoken = `${t('cafe.orderUpdateTitle')}. ${hint}`
  // Depends on the text alone, so a render with the same status is not spoken twice.
  useEffect(() => announce(spoken), [spoken])

  // The close button lies beside the pressable body, not inside it, so closing never opens the
  // table as well. With reduced motion the banner comes and goes without animation.
  return (
    <Animated.View
      entering={reduceMotion ? undefined : FadeInUp.duration(220)}
      exiting={reduceMotion ? undefined : FadeOutUp.duration(180)}
      style={[styles.banner, { backgroundColor: colors.card, borderColor: colors[role] }]}
    >
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={`${spoken} ${t('cafe.openMyOrder')}`}
        onPress={() => onOpen()}
        style={styles.body}
      >
        <View style={[styles.tile, { backgroundColor: withAlpha(colors[role], 0.16) }]}>
          <Icon name={icon} size={22} color={colors[role]} />
        </View>
        <View style={styles.texts}>
          <Text variant="caption" tone="subtle">
            {t('cafe.orderUpdateTitle')}
          </Text>
          <Text variant="bodyStrong" numberOfLines={2}>
            {hint}
          </Text>
          <Text variant="smallStrong" tone="red">
            {t('cafe.openMyOrder')}
          </Text>
        </View>
      </Pressable>
      <Button
        variant="ghost"
        size="sm"
        icon="close"
        haptics={false}
        accessibilityLabel={t('common.close')}
        onPress={() => onDismiss()}
      />
    </Animated.View>
  )
}

/**
 * The body takes all the width that the close button leaves, and minWidth 0 lets long texts wrap
 * instead of pushing that button out.
 */
const styles = StyleSheet.create({
  banner: {
    flexDirection: 'row',
    alignItems: 'center',
    width: '100%',
    maxWidth: 480,
    paddingRight: 6,
    borderWidth: 1,
    borderRadius: radii.xxl,
    boxShadow: '0px 12px 30px rgba(0, 0, 0, 0.25)',
  },
  body: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 56, padding: 12 },
  tile: { width: 42, height: 42, borderRadius: 13, alignItems: 'center', justifyContent: 'center' },
  texts: { flex: 1, minWidth: 0 },
})
