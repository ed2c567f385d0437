/*
 * Shows one player's result as a framed row: placement, avatar, name and details on the left, the
 * points of the round and the total on the right, with cards and Tafdhil Jokers below when there
 * are some. The row for the local seat is tinted gold. To a screen reader the whole row is one
 * element, whose text is put together separately by spokenRow from the same view.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { feltAccents } from '@/table/scene/feltAccents'
import { SeatAvatar } from '@/table/seats/SeatAvatar'
import { Icon } from '@/ui/controls/Icon'
import { Text } from '@/ui/controls/Text'
import { withAlpha } from '@/ui/theme/colors'
import { useTheme } from '@/ui/theme/theme'
import { CardRow } from './CardRow'
import type { RamiResultRowView } from './resultView'

/** How one player came out of the round. */
export function RamiResultRow({ row, style }: { row: RamiResultRowView; style?: StyleProp<ViewStyle> }) {
  const { table } = useTheme()
  const { cards, closed, detail, penalty, placement, seat, tafdhil, total, zal3a } = row
  const frame = seat.isLocal
    ? { backgroundColor: withAlpha(feltAccents.gold, 0.12), borderColor: withAlpha(feltAccents.gold, 0.5) }
    : { backgroundColor: table.chip, borderColor: table.line }

  // Because the outer view is accessible, the texts inside are not read one by one. A text added
  // to the row must also go into spokenRow to be heard. The card list is tested with length > 0
  // because a bare length of 0 would be rendered as text outside a Text, which React Native does
  // not allow.
  return (
    <View accessible accessibilityLabel={spokenRow(row)} style={[styles.row, frame, style]}>
      <View style={styles.line}>
        {placement && (
          <Text variant="label" tone="table" style={styles.placement}>
            {placement}
          </Text>
        )}
        <SeatAvatar seat={seat} size={32} />
        <View style={styles.text}>
          <View style={styles.name}>
            <Text variant="label" tone="table" numberOfLines={1} style={styles.shrinking}>
              {seat.name}
            </Text>
            {closed && <Icon name="crown" size={14} color={feltAccents.gold} />}
          </View>
          <Text variant="caption" tone="tableMuted" numberOfLines={1}>
            {detail}
          </Text>
          {zal3a && (
            <Text variant="caption" style={styles.cost}>
              {zal3a}
            </Text>
          )}
        </View>
        <View style={styles.points}>
          <Text variant="heading" tone="table" style={seat.isLocal && { color: feltAccents.goldText }}>
            {penalty}
          </Text>
          <Text variant="caption" tone="tableMuted">
            {total}
          </Text>
        </View>
      </View>
      {cards.length > 0 && <CardRow cards={cards} width={24} />}
      {tafdhil && (
        <View style={styles.jokers}>
          <CardRow cards={tafdhil.jokers} width={20} />
          <Text variant="caption" tone="tableMuted" style={[styles.shrinking, tafdhil.costs && styles.cost]}>
            {tafdhil.label}
          </Text>
        </View>
      )}
    </View>
  )
}

/**
 * Parts that are missing or false are filtered out, so no stray commas are spoken. A player who
 * closed, with no placement, starts with the name, then "closed the round". The penalty sits
 * inside a template string, which is never empty, so a penalty of 0 is still read as "0 this
 * round".
 */
const spokenRow = ({ closed, detail, penalty, placement, seat, tafdhil, total, zal3a }: RamiResultRowView) =>
  [
    placement,
    seat.name,
    closed && 'closed the round',
    `${penalty} this round`,
    total,
    detail,
    zal3a,
    tafdhil?.label,
  ]
    .filter(Boolean)
    .join(', ')

/**
 * The zero minWidth lets the middle column become narrower than its name, which is then cut to one
 * line instead of pushing the points out of the row.
 */
const styles = StyleSheet.create({
  row: { gap: 8, padding: 10, borderWidth: 1, borderRadius: 16 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  placement: { minWidth: 24 },
  text: { flex: 1, minWidth: 0 },
  name: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  shrinking: { flexShrink: 1 },
  points: { alignItems: 'flex-end' },
  cost: { color: feltAccents.red },
  jokers: { flexDirection: 'row', alignItems: 'center', gap: 8 },
})
