/*
 * Shows one order line as a switch that pays for it with points or puts it back to money. The row
 * keeps no state of its own: it works out from its props whether the switch may be used and what
 * it says, and a press passes the item's id to the redeem context. The tick moves once the parent
 * passes a new `redeemed`.
 */
import { Pressable, StyleSheet, View } from 'react-native'
import { formatNumber } from '@/cafes/cafeTexts'
import type { MenuItem } from '@/cafes/menuItem'
import { t } from '@/messages'
import { ariaState } from '@/ui/controls/ariaState'
import { Icon } from '@/ui/controls/Icon'
import { Text } from '@/ui/controls/Text'
import { haptic } from '@/ui/feedback/haptic'
import { useTheme } from '@/ui/theme/theme'
import { canRedeemLine } from './cart'
import type { RedeemContext } from './redeeming'

type Props = { item: MenuItem; quantity: number; redeemed: boolean; redeem: RedeemContext }

/** Switches a line of the order between money and loyalty points. */
export function RedeemRow({ item, quantity, redeemed, redeem }: Props) {
  const { colors } = useTheme()
  // A redeemed line stays enabled because `remaining` is what the redeemed lines leave, its own
  // cost included. With 100 points and 2 × 40 redeemed, 20 remain; `canRedeemLine` would compare
  // 80 with 20 and lock the line in points.
  const enabled = redeemed || (redeem.signedIn && canRedeemLine(item, quantity, redeem.remaining))
  const points = formatNumber(quantity * item.fidelityPointsCost)
  const detail = enabled ? t('cafe.pointsBadge', { points }) : t('cafe.redeemUnavailable')
  // For a guest the label repeats the caption shown under the title, since the detail on the right
  // isn't drawn without a sign-in.
  const spokenDetail = redeem.signedIn ? detail : t('cafe.pointsNotLinked')
  // An unredeemed box sets no background, so just its outline shows.
  const box = redeemed
    ? { backgroundColor: colors.red, borderColor: colors.red }
    : { borderColor: colors.subtle }

  return (
    <Pressable
      accessibilityRole="switch"
      accessibilityLabel={`${t('cafe.redeemWithPoints')}, ${spokenDetail}`}
      {...ariaState({ checked: redeemed, disabled: !enabled })}
      disabled={!enabled}
      onPress={() => {
        haptic('selection')
        redeem.onToggle(item.id)
      }}
      style={styles.row}
    >
      <View style={[styles.box, box]}>
        {redeemed && <Icon name="check" size={14} strokeWidth={3} color={colors.cream} />}
      </View>
      <View style={styles.texts}>
        <Text variant="small" tone={enabled ? 'default' : 'subtle'}>
          {t('cafe.redeemWithPoints')}
        </Text>
        {!redeem.signedIn && (
          <Text variant="caption" tone="subtle">
            {t('cafe.pointsNotLinked')}
          </Text>
        )}
      </View>
      {redeem.signedIn && (
        <Text variant="smallStrong" tone={enabled ? 'red' : 'subtle'} align="right" style={styles.detail}>
          {detail}
        </Text>
      )}
    </Pressable>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 10, minHeight: 48, paddingVertical: 6 },
  box: {
    width: 20,
    height: 20,
    borderWidth: 1.5,
    borderRadius: 6,
    alignItems: 'center',
    justifyContent: 'center',
  },
  // In large letters both texts wrap: neither may be squeezed to nothing.
  texts: { flex: 1, minWidth: '34%' },
  detail: { flexShrink: 1 },
})
