import { Component, useEffect } from 'react'
import { StyleSheet, View } from 'react-native'
import { useStore } from 'zustand'
import { useTheme } from '@/ui/theme/theme'
import { planChkobbaMoveFlights, type TableBoxes } from './flightPlan'
import { FlyingCards } from './FlyingCards'
import type { ChkobbaFlightMove } from './moveView'
import type { TablePieces } from './tablePieces'

type Props = { move: ChkobbaFlightMove | null; pieces: TablePieces }

/** Lets the cards of each new move fly over the table. It has to be drawn after the table's pieces. */
export function MoveFlights({ move, pieces }: Props) {
  const { reduceMotion } = useTheme()
  const { inAir, screenRef } = pieces
  const { plan } = useStore(inAir)

  const fly = (before: TableBoxes, after: TableBoxes) => {
    const next = move && planChkobbaMoveFlights(move, before, after)
    if (next) inAir.setState({ plan: next })
  }

  useEffect(() => {
    if (!plan) return
    const timer = setTimeout(() => inAir.setState({ plan: null }), plan.totalDuration)
    return () => clearTimeout(timer)
  }, [plan, inAir])

  return (
    <View ref={screenRef} collapsable={false} style={styles.screen}>
      {!reduceMotion && <MoveWatch moveId={move?.id} pieces={pieces} onMove={fly} />}
      {plan && <FlyingCards key={plan.id} plan={plan} />}
    </View>
  )
}

type WatchProps = {
  moveId: string | undefined
  pieces: TablePieces
  onMove: (before: TableBoxes, after: TableBoxes) => void
}

/** Measures the table right before a move changes it, and right after. Only a class hears of the former. */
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
