import { StyleSheet, View } from 'react-native'
import type { TurnTimerSpec } from '@/table/clock/useTurnClock'
import { SeatStation } from '@/table/seats/SeatStation'
import { RamiScoreTag } from './RamiScoreTag'
import { RamiSeatChip } from './RamiSeatChip'
import type { RamiSeatView } from './seatView'

type Props = {
  /** Clockwise from the viewer. */
  seats: readonly RamiSeatView[]
  layout: 'row' | 'column'
  /** Small enough for three beside each other. */
  compact?: boolean
  timerFor: (seat: RamiSeatView) => TurnTimerSpec | null
}

export function RamiOpponents({ seats, layout, compact = false, timerFor }: Props) {
  return (
    <View style={[styles[layout], layout === 'row' && !compact && styles.wrapping]}>
      {seats.map(seat =>
        compact ? (
          <View key={seat.seatIndex} style={layout === 'row' && styles.share}>
            <RamiSeatChip seat={seat} timer={timerFor(seat)} />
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

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center', gap: 6 },
  wrapping: { flexWrap: 'wrap' },
  share: { flex: 1, minWidth: 0, maxWidth: 160 },
  column: { gap: 6 },
})
