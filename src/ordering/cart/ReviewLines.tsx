/*
 * Lists the order's lines for review, each with its quantity, name and amount, and under it the
 * switch to points where that applies. All data comes in through the props: the flag `redeemed`
 * picks the currency of the amount, and the redeem context goes on to each switch, which reports
 * presses through it. Lines are keyed by item id, so an id may appear once in `lines`.
 */
import { StyleSheet, View } from 'react-native'
import { formatPrice } from '@/cafes/cafeTexts'
import type { MenuItem } from '@/cafes/menuItem'
import { t } from '@/messages'
import { Surface } from '@/ui/controls/Surface'
import { Text } from '@/ui/controls/Text'
import { useTheme } from '@/ui/theme/theme'
import { type RedeemContext, showsRedeem } from './redeeming'
import { RedeemRow } from './RedeemRow'

export type ReviewLine = {
  item: MenuItem
  quantity: number
  /** Paid with points. */
  redeemed: boolean
}

type Props = { lines: readonly ReviewLine[]; redeem: RedeemContext }

/** The review's lines: quantity, name and amount. */
export function ReviewLines({ lines, redeem }: Props) {
  const { colors } = useTheme()
  return (
    <Surface tone="soft" padding={0}>
      {lines.map((line, position) => (
        <View
          key={line.item.id}
          style={[styles.line, position > 0 && { borderTopWidth: 1, borderTopColor: colors.line }]}
        >
          <View style={styles.row}>
            <Text variant="number" style={styles.quantity}>{`${line.quantity}×`}</Text>
            <Text variant="bodyStrong" numberOfLines={2} style={styles.name}>
              {line.item.name}
            </Text>
            <Amount {...line} />
          </View>
          {/* A line that is paid with points can go back to money, also while the points can't be read. */}
          {(line.redeemed || showsRedeem(line.item, redeem)) && (
            <View style={styles.redeem}>
              <RedeemRow {...line} redeem={redeem} />
            </View>
          )}
        </View>
      ))}
    </Surface>
  )
}

/**
 * Gives the cost of the whole line, not of one unit: 2 teas at 40 points show 80 points, or at
 * 2000 millimes the price of 4000.
 */
const Amount = ({ item, quantity, redeemed }: ReviewLine) =>
  redeemed ? (
    <Text variant="number" tone="red">
      {t('cafe.pointsBadge', { points: quantity * item.fidelityPointsCost })}
    </Text>
  ) : (
    <Text variant="number">{formatPrice(quantity * item.priceMillimes)}</Text>
  )

/**
 * Together with the gap this indents the switch by 36 + 8 = 44, level with the item's name as long
 * as the quantity fits its minimum width.
 */
const QUANTITY_WIDTH = 36
const GAP = 8

const styles = StyleSheet.create({
  line: { paddingHorizontal: 14, paddingVertical: 10 },
  row: { flexDirection: 'row', alignItems: 'baseline', gap: GAP },
  quantity: { minWidth: QUANTITY_WIDTH },
  name: { flex: 1, minWidth: 0 },
  redeem: { paddingLeft: QUANTITY_WIDTH + GAP },
})
