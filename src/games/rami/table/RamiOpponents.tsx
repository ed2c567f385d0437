/*
 * Places the plates of the given seats in a row or a column, in the order they arrive. Compact
 * plates are RamiSeatChips, the others are SeatStations with a score tag inside. The turn timer
 * belongs to one seat, so it is handed to the plate with the matching seat index and the rest get
 * null.
 */
import { StyleSheet, View } from 'react-native'
import { SeatStation } from '@/table/seats/SeatStation'
import { RamiScoreTag } from './RamiScoreTag'
import { RamiSeatChip } from './RamiSeatChip'
import type { RamiSeatView } from './seatView'
import type { RamiTableView } from './tableView'
import { useWindowShape } from './windowShape'

type Props = {
  /** Clockwise from the viewer. */
  seats: readonly RamiSeatView[]
  layout: 'row' | 'column'
  /** Small enough for three beside each other. */
  compact?: boolean
  timer: RamiTableView['timer']
}

export function RamiOpponents({ seats, layout, compact = false, timer }: Props) {
  const { flat } = useWindowShape()
  // Three plates of two lines are higher than a flat table.
  const oneLine = flat && seats.length > 2
  // Without a timer the left side is undefined, which equals no seat index, so the result is null
  // for each seat.
  const timerFor = ({ seatIndex }: RamiSeatView) => (timer?.seatIndex === seatIndex ? timer : null)
  return (
    <View style={[styles[layout], layout === 'row' && !compact && styles.wrapping, oneLine && styles.close]}>
      {seats.map(seat =>
        compact ? (
          <View key={seat.seatIndex} style={layout === 'row' && styles.share}>
            <RamiSeatChip seat={seat} oneLine={oneLine} timer={timerFor(seat)} />
          </View>
        ) : (
          <SeatStation key={seat.seatIndex} seat={seat} avatarSize={30} timer={timerFor(seat)}>
            <RamiScoreTag score={seat.score} />
          </SeatStation>
        ),
      )}
    </View>
  )
}

/**
 * In a compact row the plates share the width equally, but none grows beyond 160.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center', gap: 6 },
  wrapping: { flexWrap: 'wrap' },
  share: { flex: 1, minWidth: 0, maxWidth: 160 },
  close: { gap: 2 },
  column: { gap: 6 },
})
