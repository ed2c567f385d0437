import { StyleSheet, useWindowDimensions, View } from 'react-native'
import { TurnHeading } from '@/table/notices/TurnHeading'
import { feltAccents } from '@/table/scene/feltAccents'
import { ramiMatFrame } from '@/table/scene/matFrames'
import { TableMatAnchor } from '@/table/scene/TableMatAnchor'
import { tableProp } from '@/table/scene/tableProp'
import { Text } from '@/ui/controls/Text'
import { useRamiDropZones } from './dropZones'
import { RamiMelds } from './RamiMelds'
import { RamiOpponents } from './RamiOpponents'
import { RamiPiles } from './RamiPiles'
import type { RamiSeatView } from './seatView'
import type { RamiTableActions } from './tableActions'
import type { RamiTableView } from './tableView'
import { useWindowShape } from './windowShape'

type Props = { actions: RamiTableActions; view: RamiTableView }

/** What lies between the players: their seats, the piles and the melds. A card let go anywhere here is thrown. */
export function RamiStage({ actions, view }: Props) {
  const { feltRef } = useRamiDropZones()
  const { width } = useWindowDimensions()
  const { cramped, short, wide } = useWindowShape()
  const opponents = clockwise(view.seats.filter(seat => !seat.isLocal))
  const crowded = opponents.length > 2
  const compact = short || (crowded && !wide)

  const besideProp = tableProp('rami', view.seats.length, width) && styles.besideProp

  const seats = (
    <RamiOpponents
      seats={opponents}
      layout={wide ? 'column' : 'row'}
      compact={wide || opponents.length > 1}
      timerFor={({ seatIndex }) => (view.timer?.seatIndex === seatIndex ? view.timer : null)}
    />
  )
  const piles = (
    <RamiPiles
      stock={view.stock}
      discard={view.discard}
      cardWidth={wide ? 36 : compact ? 36 : 46}
      compact={compact}
      onDraw={actions.draw}
    />
  )
  const heading = (
    <TurnHeading text={view.heading} style={[styles.longPill, view.isMyTurn && styles.ownTurn]} />
  )
  const caption = (
    <Text
      variant="caption"
      tone={wide && view.instruction ? 'table' : 'tableMuted'}
      align={wide ? 'left' : 'center'}
      numberOfLines={wide ? 2 : 1}
      accessibilityLiveRegion="polite"
      style={wide ? styles.wideCaption : styles.caption}
    >
      {(wide && view.instruction) || view.recentMove || '\u00a0'}
    </Text>
  )
  const melds = (
    <RamiMelds
      groups={view.meldGroups}
      openAtLabel={view.openAtLabel}
      interactive={view.arranging}
      onTapMeld={actions.tapMeld}
      smallestCard={wide || short ? 26 : 30}
      layout={wide || short ? 'flow' : 'stack'}
      style={wide ? [styles.wideMelds, besideProp] : styles.insideSeam}
    />
  )

  return wide ? (
    <View ref={feltRef} collapsable={false} style={styles.wide}>
      <View style={[styles.wideSeats, { width: crowded ? 144 : 148 }]}>{seats}</View>
      <TableMatAnchor frame={ramiMatFrame} style={styles.main}>
        <View style={[styles.wideHeading, besideProp]}>
          {!(cramped && view.instruction) && heading}
          {caption}
        </View>
        <View style={styles.wideCards}>
          {piles}
          {melds}
        </View>
      </TableMatAnchor>
    </View>
  ) : (
    <View ref={feltRef} collapsable={false} style={compact ? styles.compact : styles.tall}>
      <View style={opponents.length > 1 && besideProp}>{seats}</View>
      {!short && (
        <View style={styles.heading}>
          {heading}
          {caption}
        </View>
      )}
      <TableMatAnchor frame={ramiMatFrame} style={styles.piles}>
        {piles}
      </TableMatAnchor>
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
  ownTurn: { borderColor: feltAccents.gold },
  caption: { minHeight: 18 },
  insideSeam: { marginHorizontal: 16, marginBottom: 18 },
  wide: { flex: 1, flexDirection: 'row', gap: 10, paddingTop: 4, paddingHorizontal: 26 },
  wideSeats: { justifyContent: 'center' },
  // The felt begins with the anchor, and has a seam along its edge.
  piles: { marginTop: 4, paddingTop: 14 },
  wideHeading: { minHeight: 34, flexDirection: 'row', alignItems: 'center', gap: 10 },
  wideCaption: { flex: 1 },
  wideCards: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 10 },
  wideMelds: { alignSelf: 'stretch' },
  main: { flex: 1, minWidth: 0, gap: 2, paddingTop: 12, paddingBottom: 16 },
  // The score pad lies in the corner of the table.
  besideProp: { marginRight: 56 },
})
