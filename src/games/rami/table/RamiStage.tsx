import { StyleSheet, useWindowDimensions, View } from 'react-native'
import { TurnHeading } from '@/table/notices/TurnHeading'
import { ramiMatFrame } from '@/table/scene/matFrames'
import { TableMatAnchor } from '@/table/scene/TableMatAnchor'
import { tableProp } from '@/table/scene/tableProp'
import { Text } from '@/ui/controls/Text'
import { useDropZones } from './dropZones'
import { RamiMelds } from './RamiMelds'
import { RamiOpponents } from './RamiOpponents'
import { RamiPiles } from './RamiPiles'
import type { RamiSeatView } from './seatView'
import type { RamiTableActions } from './tableActions'
import type { RamiTableView } from './tableView'
import { useWideWindow } from './useWideWindow'

type Props = { actions: RamiTableActions; view: RamiTableView }

/** Below this height a tall window has no room for large piles and plates. */
const ROOMY_HEIGHT = 720

/** What lies between the players: their seats, the piles and the melds. A card let go anywhere here is thrown. */
export function RamiStage({ actions, view }: Props) {
  const { feltRef } = useDropZones()
  const { height, width } = useWindowDimensions()
  const wide = useWideWindow()
  const opponents = clockwise(view.seats.filter(seat => !seat.isLocal))
  const crowded = opponents.length > 2
  const compact = !wide && (crowded || height < ROOMY_HEIGHT)

  const seats = (
    <RamiOpponents
      seats={opponents}
      layout={wide ? 'column' : 'row'}
      compact={crowded || (compact && opponents.length > 1)}
      timerFor={({ seatIndex }) => (view.timer?.seatIndex === seatIndex ? view.timer : null)}
    />
  )
  const piles = (
    <TableMatAnchor frame={ramiMatFrame} style={wide ? styles.widePiles : styles.piles}>
      <RamiPiles
        stock={view.stock}
        discard={view.discard}
        cardWidth={wide ? 38 : compact ? 36 : 46}
        compact={compact}
        onDraw={actions.draw}
      />
    </TableMatAnchor>
  )
  const heading = (
    <View style={styles.heading}>
      <TurnHeading text={view.heading} style={styles.longPill} />
      <Text
        variant="caption"
        tone="tableMuted"
        align="center"
        numberOfLines={1}
        accessibilityLiveRegion="polite"
        style={styles.caption}
      >
        {(wide && view.instruction) || view.recentMove || '\u00a0'}
      </Text>
    </View>
  )
  const melds = (
    <RamiMelds
      groups={view.meldGroups}
      openAtLabel={view.openAtLabel}
      interactive={view.arranging}
      onTapMeld={actions.tapMeld}
      cardWidth={wide ? (crowded ? 26 : 30) : compact ? 30 : 34}
      layout={wide || compact ? 'flow' : 'stack'}
      style={!wide && styles.insideSeam}
    />
  )

  return wide ? (
    <View ref={feltRef} collapsable={false} style={styles.wide}>
      <View style={[styles.wideSeats, { width: crowded ? 164 : 196 }]}>{seats}</View>
      {piles}
      <View style={[styles.main, tableProp('rami', view.seats.length, width) && styles.besideProp]}>
        {heading}
        {melds}
      </View>
    </View>
  ) : (
    <View ref={feltRef} collapsable={false} style={compact ? styles.compact : styles.tall}>
      {seats}
      {heading}
      {piles}
      {melds}
    </View>
  )
}

const places: RamiSeatView['position'][] = ['bottom', 'left', 'top-left', 'top', 'top-right', 'right']

const clockwise = (seats: readonly RamiSeatView[]) =>
  seats.toSorted((a, b) => places.indexOf(a.position) - places.indexOf(b.position))

const styles = StyleSheet.create({
  tall: { flex: 1, gap: 8, paddingTop: 10, paddingHorizontal: 10 },
  compact: { flex: 1, gap: 6, paddingTop: 6, paddingHorizontal: 10 },
  heading: { gap: 2 },
  // Who must begin, and how, is a long sentence.
  longPill: { maxWidth: '100%' },
  caption: { minHeight: 18 },
  insideSeam: { marginHorizontal: 18, marginBottom: 12 },
  wide: { flex: 1, flexDirection: 'row', gap: 12, paddingTop: 6, paddingHorizontal: 22 },
  wideSeats: { justifyContent: 'center' },
  // The felt begins with the anchor, and has a seam along its edge.
  piles: { marginTop: 6, paddingTop: 8 },
  widePiles: { justifyContent: 'center' },
  main: { flex: 1, minWidth: 0, gap: 4, marginBottom: 10 },
  // In a wide window something lies in the corner of the felt.
  besideProp: { marginRight: 64 },
})
