/*
 * Finds the seat or the pile that belongs to a place and wraps it in a view whose ref is
 * registered in `pieces` under the seat's index. A place that nobody holds renders nothing, so the
 * table can ask for a place without checking first. The timer reaches a seat only when it runs for
 * that seat.
 */
import { StyleSheet, View } from 'react-native'
import { SeatStation } from '@/table/seats/SeatStation'
import { CardPile } from './CardPile'
import { ChkobbaOpponentSeat } from './ChkobbaOpponentSeat'
import type { TablePieces } from './tablePieces'
import type { ChkobbaSeatPosition, ChkobbaTableView } from './tableView'

// Seats and piles by their place at the table, each registered for the animation of the cards that fly to and from it.

type Table = { view: ChkobbaTableView; pieces: TablePieces }
type Place = Table & { position: ChkobbaSeatPosition }

export function OpponentAt({ view: { seats, timer }, pieces, position }: Place) {
  const seat = seats.find(one => one.position === position)
  if (!seat) return null
  // `collapsable={false}` keeps React Native from flattening the wrapper away, which would leave
  // the ref without a native view to measure.
  return (
    <View
      ref={pieces.seatRef(seat.seatIndex)}
      collapsable={false}
      style={position === 'top' && styles.yielding}
    >
      <ChkobbaOpponentSeat
        seat={seat}
        timer={timer?.seatIndex === seat.seatIndex ? timer : null}
        layout={position === 'top' ? 'row' : 'column'}
      />
    </View>
  )
}

export function LocalSeat({ view: { seats, timer }, pieces, onExpire }: Table & { onExpire?: () => void }) {
  const seat = seats.find(one => one.isLocal)
  if (!seat) return null
  // Null when another player's clock runs. Otherwise a copy is passed on with `onExpire` added, so
  // only the local seat reports that time is up.
  const ownTimer = timer?.seatIndex === seat.seatIndex ? timer : null
  return (
    <View ref={pieces.seatRef(seat.seatIndex)} collapsable={false}>
      <SeatStation
        seat={seat}
        avatarSize={32}
        showCount={false}
        timer={ownTimer && { ...ownTimer, onExpire }}
      />
    </View>
  )
}

export function PileAt({ view, pieces, position, room }: Place & { room?: number }) {
  const pile = view.piles.find(one => one.position === position)
  if (!pile) return null
  return (
    <View ref={pieces.pileRef(pile.seatIndex)} collapsable={false}>
      <CardPile pile={pile} room={room} />
    </View>
  )
}

const styles = StyleSheet.create({ yielding: { flexShrink: 1, minWidth: 0 } })
