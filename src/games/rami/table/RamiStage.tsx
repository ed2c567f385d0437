/*
 * Arranges the middle of the table for the shape of the window. The seats, the piles and the melds
 * are built once as elements and then placed in one of three arrangements: a wide one with the
 * seats in a column at the side, a short one with piles and melds side by side, and a tall one
 * with everything stacked. Taps go straight to the table actions. In each arrangement the
 * outermost view carries feltRef, which makes it the area for dropped cards.
 */
import type { ReactNode } from 'react'
import { StyleSheet, useWindowDimensions, View } from 'react-native'
import { ramiMatFrame } from '@/table/scene/matFrames'
import { TableMatAnchor } from '@/table/scene/TableMatAnchor'
import { tableProp } from '@/table/scene/tableProp'
import { Text } from '@/ui/controls/Text'
import { useRamiDropZones } from './dropZones'
import { RamiTurnHeading, RamiWideGuidance } from './RamiGuidance'
import { RamiMelds } from './RamiMelds'
import { RamiOpponents } from './RamiOpponents'
import { RamiPiles } from './RamiPiles'
import type { RamiSeatView } from './seatView'
import type { RamiTableActions } from './tableActions'
import type { RamiTableView } from './tableView'
import { useWindowShape } from './windowShape'

/**
 * The notice is handed on to RamiWideGuidance, so it shows in a wide window that is not flat.
 */
type Props = { actions: RamiTableActions; notice: ReactNode; view: RamiTableView }

/** What lies between the players: their seats, the piles and the melds. A card let go anywhere here is thrown. */
export function RamiStage({ actions, notice, view }: Props) {
  const { feltRef } = useRamiDropZones()
  const { width } = useWindowDimensions()
  const { flat, short, spacious, wide } = useWindowShape()
  const opponents = clockwise(view.seats.filter(seat => !seat.isLocal))
  const crowded = opponents.length > 2
  // Compact concerns the stage as a whole: three opponents in a narrow window make it so, two do
  // not. The seats have their own rule below and use chips from two opponents on.
  const compact = short || (crowded && !wide)

  // Melds flow where height is scarce, and may then use cards down to 26 instead of 30.
  const meldsFlow = short || (wide && !spacious)
  // This is either a style or a falsy value that style lists ignore. It keeps contents clear of
  // the score pad where that prop is shown, and a flat table does without the margin.
  const besideProp = !flat && tableProp('rami', view.seats.length, width) && styles.besideProp

  const seats = (
    <RamiOpponents
      seats={opponents}
      layout={wide ? 'column' : 'row'}
      compact={wide || opponents.length > 1}
      timer={view.timer}
    />
  )
  // The first matching case sets the width: 64 when spacious, 30 when short or flat, 36 when wide
  // or compact, else 46. That last value is the smallest for which RamiPiles draws a full face.
  const piles = (
    <RamiPiles
      stock={view.stock}
      discard={view.discard}
      cardWidth={spacious ? 64 : short || flat ? 30 : wide || compact ? 36 : 46}
      layout={short ? 'column' : compact ? 'captionsBeside' : 'row'}
      onDraw={actions.draw}
    />
  )
  const melds = (
    <RamiMelds
      groups={view.meldGroups}
      openAtLabel={view.openAtLabel}
      interactive={view.arranging}
      onTapMeld={actions.tapMeld}
      smallestCard={meldsFlow ? 26 : 30}
      layout={meldsFlow ? 'flow' : 'stack'}
      style={wide ? [styles.besidePiles, besideProp] : short ? styles.besidePiles : styles.insideSeam}
    />
  )

  // Setting collapsable to false keeps Android from flattening the view away, so feltRef has a
  // real native view behind it. The narrow arrangement needs it for the same reason.
  if (wide) {
    return (
      <View ref={feltRef} collapsable={false} style={styles.wide}>
        <View style={[styles.wideSeats, { width: flat ? 176 : crowded ? 144 : 148 }]}>{seats}</View>
        <TableMatAnchor frame={ramiMatFrame} style={styles.main}>
          {!flat && (
            <View style={besideProp}>
              <RamiWideGuidance view={view} notice={notice} />
            </View>
          )}
          <View style={styles.wideCards}>
            {piles}
            {melds}
          </View>
        </TableMatAnchor>
      </View>
    )
  }
  // A single opponent gets no margin for the score pad, so the seat stays centred. The caption
  // falls back to a non-breaking space, which keeps the live region mounted and its line in place
  // until there is a move to announce.
  return (
    <View ref={feltRef} collapsable={false} style={compact ? styles.compact : styles.tall}>
      <View style={opponents.length > 1 && besideProp}>{seats}</View>
      {short ? (
        <TableMatAnchor frame={ramiMatFrame} style={styles.shortCards}>
          {piles}
          {melds}
        </TableMatAnchor>
      ) : (
        <>
          <View style={styles.heading}>
            <RamiTurnHeading view={view} />
            <Text
              variant="caption"
              tone="tableMuted"
              align="center"
              numberOfLines={1}
              accessibilityLiveRegion="polite"
              style={styles.caption}
            >
              {view.recentMove || '\u00a0'}
            </Text>
          </View>
          <TableMatAnchor frame={ramiMatFrame} style={styles.piles}>
            {piles}
          </TableMatAnchor>
          {melds}
        </>
      )}
    </View>
  )
}

/**
 * The order of this list is the seating order used for sorting. The type checks that each entry is
 * a valid position, not that none is left out.
 */
const places: RamiSeatView['position'][] = ['bottom', 'left', 'top-left', 'top', 'top-right', 'right']

/**
 * Seats at 'right', 'top' and 'left' have the indexes 5, 3 and 1 and come out as left, top, right.
 * A position absent from the list would get -1 and move to the front, so a new one has to be added
 * there. toSorted returns a new array and leaves the given one as it was.
 */
const clockwise = (seats: readonly RamiSeatView[]) =>
  seats.toSorted((a, b) => places.indexOf(a.position) - places.indexOf(b.position))

/**
 * besidePiles stretches the melds to the full height of their row, although the row centres its
 * other children. The margins of insideSeam hold them off the edge of the felt in the tall
 * arrangement.
 */
const styles = StyleSheet.create({
  tall: { flex: 1, gap: 8, paddingTop: 10, paddingHorizontal: 10 },
  compact: { flex: 1, gap: 6, paddingTop: 6, paddingHorizontal: 10 },
  heading: { gap: 2 },
  caption: { minHeight: 18 },
  insideSeam: { marginHorizontal: 16, marginBottom: 18 },
  wide: { flex: 1, flexDirection: 'row', gap: 10, paddingTop: 4, paddingHorizontal: 26 },
  wideSeats: { justifyContent: 'center' },
  // The felt begins with the anchor, and has a seam along its edge.
  piles: { marginTop: 4, paddingTop: 14 },
  shortCards: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    marginBottom: 10,
    paddingTop: 6,
    paddingBottom: 2,
    paddingHorizontal: 8,
  },
  wideCards: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 10 },
  besidePiles: { alignSelf: 'stretch' },
  main: { flex: 1, minWidth: 0, gap: 2, paddingTop: 12, paddingBottom: 16 },
  // The score pad lies in the corner of the table.
  besideProp: { marginRight: 56 },
})
