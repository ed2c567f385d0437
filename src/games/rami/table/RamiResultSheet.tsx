/*
 * Presents the outcome in an overlay panel: a heading, one RamiResultRow per player and the result
 * actions in the footer, where they stay reachable while long results scroll. A wide window swaps
 * the centred heading for a flat one and sets the rows side by side to save height. Both headings
 * show the same fields of the result, so a new field has to be added to each.
 */
import { StyleSheet, View } from 'react-native'
import { ResultActions } from '@/table/results/ResultActions'
import type { ResultActionsView } from '@/table/results/tableActions'
import { Badge } from '@/ui/controls/Badge'
import { Text } from '@/ui/controls/Text'
import { RamiOverlayPanel } from './RamiOverlayPanel'
import { RamiResultRow } from './RamiResultRow'
import type { RamiResultView } from './resultView'
import { useWindowShape } from './windowShape'

type Props = { result: RamiResultView; actions: ResultActionsView }

/** Closes a round or the match. Only the game leads on from here. */
export function RamiResultSheet({ result, actions }: Props) {
  const { wide } = useWindowShape()
  // No onDismiss is passed, so neither the backdrop nor the back button takes the sheet away.
  return (
    <RamiOverlayPanel label={result.title} footer={<ResultActions {...actions} />}>
      {wide ? <WideHead result={result} /> : <Head result={result} />}
      <View style={wide ? styles.wideRows : styles.rows}>
        {result.rows.map(row => (
          <RamiResultRow key={row.seat.seatIndex} row={row} style={wide && styles.wideRow} />
        ))}
      </View>
    </RamiOverlayPanel>
  )
}

/**
 * The box for the badges is made just when it has a badge to hold. An empty one would still count
 * as a child and add another gap of 6 to the column.
 */
function Head({ result }: { result: RamiResultView }) {
  const { description, eyebrow, subtitle, tafdhil, title, zal3a } = result
  return (
    <View style={styles.head}>
      <Badge tone="gold" label={eyebrow} style={styles.centred} />
      <Text variant="title" tone="table" align="center" accessibilityRole="header">
        {title}
      </Text>
      {subtitle && (
        <Text variant="bodyStrong" tone="table" align="center">
          {subtitle}
        </Text>
      )}
      {(zal3a || tafdhil) && (
        <View style={styles.badges}>
          {zal3a && <Badge tone="red" label={zal3a} />}
          {tafdhil && <Badge tone="gold" icon="gift" label={tafdhil} />}
        </View>
      )}
      <Text variant="small" tone="tableMuted" align="center">
        {description}
      </Text>
    </View>
  )
}

/**
 * What Head spreads over several lines and badges is joined here into one caption of at most two
 * lines. Absent parts are dropped before joining, so a result with just a subtitle and a
 * description gets a single dot between them.
 */
function WideHead({ result }: { result: RamiResultView }) {
  const { description, eyebrow, subtitle, tafdhil, title, zal3a } = result
  return (
    <View style={styles.wideHead}>
      <Badge tone="gold" label={eyebrow} style={styles.centred} />
      <View style={styles.titles}>
        <Text variant="heading" tone="table" numberOfLines={1} accessibilityRole="header">
          {title}
        </Text>
        <Text variant="caption" tone="tableMuted" numberOfLines={2}>
          {[subtitle, zal3a, tafdhil, description].filter(Boolean).join(' · ')}
        </Text>
      </View>
    </View>
  )
}

/**
 * Two rows of at least 46% and the gap of 8 fit on one line, a third wraps to the next. Since rows
 * grow, the last of an odd number takes the full width.
 */
const styles = StyleSheet.create({
  head: { alignItems: 'center', gap: 6 },
  centred: { alignSelf: 'center' },
  badges: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: 6 },
  wideHead: { flexDirection: 'row', gap: 12 },
  titles: { flex: 1, minWidth: 0 },
  rows: { gap: 8 },
  wideRows: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  wideRow: { flexGrow: 1, minWidth: '46%' },
})
