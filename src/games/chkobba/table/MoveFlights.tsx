import { Component, useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { useStore } from 'zustand'
import { useTheme } from '@/ui/theme/theme'
import { planChkobbaMoveFlights, type TableBoxes } from './flightPlan'
import { FlyingCards } from './FlyingCards'
import type { ChkobbaFlightMove } from './moveView'
import type { TablePieces } from './tablePieces'

type Props = {
  move: ChkobbaFlightMove | null
  pieces: TablePieces
  /** Of a card, before it has been measured. */
  likelyWidth: number
}

/** Animates the cards of each new move. It must be rendered after the cards, seats and piles that it measures. */
export function MoveFlights({ move, pieces, likelyWidth }: Props) {
  const { reduceMotion } = useTheme()
  const { inAir, screenRef } = pieces
  const { plan } = useStore(inAir)
  const [measuredId, setMeasuredId] = useState(move?.id)
  // Mounted in the same render as their move, so that only positioning is left when the animation starts.
  const coming = !reduceMotion && move && move.id !== measuredId && (move.capture || move.drop) ? move : null

  const fly = (before: TableBoxes, after: TableBoxes) => {
    setMeasuredId(move?.id)
    if (coming) inAir.setState({ plan: planChkobbaMoveFlights(coming, before, after) })
  }

  useEffect(() => {
    if (!plan) return
    const timer = setTimeout(() => inAir.setState({ plan: null }), plan.totalDuration)
    return () => clearTimeout(timer)
  }, [plan, inAir])

  return (
    <View ref={screenRef} collapsable={false} style={styles.screen}>
      {!reduceMotion && <MoveWatch moveId={move?.id} pieces={pieces} onMove={fly} />}
      {coming ? (
        <FlyingCards key={coming.id} cards={coming.cards} likelyWidth={likelyWidth} plan={null} />
      ) : (
        plan && (
          <FlyingCards
            key={plan.id}
            cards={plan.flights.map(({ card }) => card)}
            likelyWidth={likelyWidth}
            plan={plan}
          />
        )
      )}
    </View>
  )
}

type WatchProps = {
  moveId: string | undefined
  pieces: TablePieces
  onMove: (before: TableBoxes, after: TableBoxes) => void
}

/** Measures the table right before a move changes it, and right after. Only a class has `getSnapshotBeforeUpdate`. */
class MoveWatch extends Component<WatchProps> {
  override getSnapshotBeforeUpdate(last: WatchProps): TableBoxes | null {
    return last.moveId === this.props.moveId ? null : this.props.pieces.measure()
  }

  override componentDidUpdate(_props: WatchProps, _state: unknown, before: TableBoxes | null) {
    const after = before && this.props.pieces.measure()
    if (after) this.props.onMove(before, after)
  }

  override render() {
    return null
  }
}

const styles = StyleSheet.create({
  screen: { ...StyleSheet.absoluteFill, zIndex: 50, pointerEvents: 'none' },
})
