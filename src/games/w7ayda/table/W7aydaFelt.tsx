/*
 * Turns the space the felt is given into a laid table. The box is measured first, the measure is
 * settled into a size, and a plan made from that size, the number of opponents and the direction
 * tells where everything lies. Until the first measure nothing is drawn. The second component only
 * places things by the plan, and it relies on the ring's seats being in the same order as the
 * opponents.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { TurnTimer } from '@/table/clock/TurnTimer'
import { ClothPrint } from './ClothPrint'
import { type FeltPlan, planFelt } from './feltPlan'
import { type FeltSize, settledFeltSize } from './feltSize'
import { HeldCards } from './HeldCards'
import { bearingOf } from './rail'
import { railHeading } from './seatRing'
import type { W7aydaTableView } from './tableView'
import { W7aydaChevrons } from './W7aydaChevrons'
import { W7aydaCue } from './W7aydaCue'
import { W7aydaOpponentSeat } from './W7aydaOpponentSeat'
import { W7aydaPiles } from './W7aydaPiles'
import { W7aydaRim } from './W7aydaRim'

/** At a short table the cue covers the direction chip instead, and leaves the player above it in sight. */
const CUE_RISE = 36
/**
 * Where a card is thrown from when whoever played it is not among the opponents.
 */
const VIEWER_BEARING = 180
/** The table's shadow falls on below the felt's own box. */
const SHADOW_ROOM = 40

type Props = { view: W7aydaTableView; onDraw: () => void }

/** The oval table with the piles in its middle and the others around it. */
export function W7aydaFelt({ view, onDraw }: Props) {
  const [measured, measure] = useState<FeltSize | null>(null)
  // The size last planned with. It is kept beside the raw measure because settling needs the
  // earlier size as well as the new one, and whether a prompt is open.
  const [settled, settle] = useState<FeltSize | null>(null)
  const promptOpen = view.prompt !== null
  const size = measured && settledFeltSize(measured, settled, promptOpen)
  // Sizes are compared by identity here. An unchanged size therefore has to come back as the same
  // object, or each render would set state and ask for another.
  if (size !== settled) settle(size)
  const count = view.opponents.length
  const direction = view.direction.value
  // Planned apart from what lies on it, so that a move does not draw the table itself again.
  const plan = size && planFelt(size, count, direction)

  return (
    <View
      style={StyleSheet.absoluteFill}
      onLayout={({ nativeEvent: { layout } }) => {
        const { width, height } = layout
        // Compared by value, since each layout event brings a new object and storing an equal one
        // would render the table again for nothing.
        if (width !== measured?.width || height !== measured.height) measure({ width, height })
      }}
    >
      {measured && size && plan && (
        <LaidFelt
          view={view}
          onDraw={onDraw}
          width={measured.width}
          height={Math.max(measured.height, size.height)}
          plan={plan}
        />
      )}
    </View>
  )
}

type LaidProps = Props & FeltSize & { plan: FeltPlan }

/**
 * Later siblings lie over earlier ones, so the held cards come before the plates they reach out
 * from under, and the cue comes last. The height passed in is the larger of the measured and the
 * settled one, so the rim does not shrink when the box falls below the settled size.
 */
function LaidFelt({ view, onDraw, width, height, plan }: LaidProps) {
  const { activeColor, cue, direction, discard, opponents, stock, timer } = view
  const { ring, plate, station, piles, cardWidth, tight, long } = plan
  const { center } = ring
  const compact = plate === 'compact'
  // When no opponent played the card, the index is -1, the seat is undefined and the viewer's
  // bearing is used below.
  const player = ring.seats[opponents.findIndex(seat => seat.seatIndex === discard.playedBy)]

  return (
    <>
      <W7aydaRim width={width} height={height + SHADOW_ROOM} ring={ring} />
      <W7aydaChevrons arrows={ring.arrows} />
      {long && <ClothPrint top={center.y + (piles.height / 2 + ring.radiusY) / 2} />}
      {(long || compact) &&
        opponents.map(({ cardCount, seatIndex }, index) => (
          <HeldCards
            key={seatIndex}
            count={cardCount}
            seat={ring.seats[index]}
            heading={railHeading(ring, ring.seats[index])}
            small={compact}
          />
        ))}
      <View style={[styles.box, piles, centredAt(center, piles)]}>
        <W7aydaPiles
          cardWidth={cardWidth}
          tight={tight}
          activeColor={activeColor}
          direction={direction}
          discard={discard}
          stock={stock}
          thrownFrom={player ? bearingOf(player, center) : VIEWER_BEARING}
          onDraw={onDraw}
        />
      </View>
      {opponents.map((seat, index) => (
        <View key={seat.seatIndex} style={[styles.box, station, centredAt(ring.seats[index], station)]}>
          <W7aydaOpponentSeat
            seat={seat}
            plate={plate}
            timer={
              timer?.seatIndex === seat.seatIndex && <TurnTimer key={timer.expiresAt} size={26} {...timer} />
            }
          />
        </View>
      ))}
      <W7aydaCue cue={cue} top={Math.max(6, center.y - piles.height / 2 - (long ? CUE_RISE : 0))} />
    </>
  )
}

/**
 * Turns a middle point into the corner that absolute placing needs: a box of 80 by 40 about (200,
 * 150) gets left 160 and top 130.
 */
const centredAt = ({ x, y }: { x: number; y: number }, { width, height }: FeltSize) => ({
  left: x - width / 2,
  top: y - height / 2,
})

const styles = StyleSheet.create({
  box: { position: 'absolute', alignItems: 'center', justifyContent: 'center' },
})
