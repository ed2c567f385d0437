import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { TurnTimer } from '@/table/clock/TurnTimer'
import { W7AYDA_CARD_RATIO } from '../art/palette'
import type { W7aydaTableView } from '../view/tableView'
import { ClothPrint } from './ClothPrint'
import { type FeltSize, settledFeltSize } from './feltSize'
import { HeldCards } from './HeldCards'
import { bearingOf } from './rail'
import { layoutSeatRing, railHeading, type SeatRing } from './seatRing'
import { W7aydaChevrons } from './W7aydaChevrons'
import { W7aydaCue } from './W7aydaCue'
import { W7aydaOpponentSeat } from './W7aydaOpponentSeat'
import { W7aydaPiles } from './W7aydaPiles'
import { W7aydaRim } from './W7aydaRim'

/** The piles at their smallest, and their cards at the smallest and largest. */
const middle = { width: 216, height: 158 }
const PILE_CARD = { least: 60, most: 80 }
/** A table this long has cloth to spare between the plates and the piles. */
const LONG_TABLE = 170
const roomyStation = { width: 78, height: 74 }
const compactStation = { width: 42, height: 48 }
const MOST_NAMED = 5
/** At a short table the cue covers the direction chip instead, and leaves the player above it in sight. */
const CUE_RISE = 36
const VIEWER_BEARING = 180
/** The table's shadow falls on below the felt's own box. */
const SHADOW_ROOM = 40

type Props = { view: W7aydaTableView; onDraw: () => void }

/** The oval table with the piles in its middle and the others around it. */
export function W7aydaFelt({ view, onDraw }: Props) {
  const [measured, measure] = useState<FeltSize | null>(null)
  const [settled, settle] = useState<FeltSize | null>(null)
  const size = measured && settledFeltSize(measured, settled, view.prompt !== null)
  if (size !== settled) settle(size)

  return (
    <View
      style={StyleSheet.absoluteFill}
      onLayout={({ nativeEvent: { layout } }) => {
        const { width, height } = layout
        if (width !== measured?.width || height !== measured.height) measure({ width, height })
      }}
    >
      {measured && size && <LaidFelt view={view} onDraw={onDraw} canvas={measured} size={size} />}
    </View>
  )
}

type LaidProps = Props & {
  canvas: FeltSize
  /** What the seats are laid out for. */
  size: FeltSize
}

function LaidFelt({ view, onDraw, canvas, size }: LaidProps) {
  const { activeColor, cue, direction, discard, opponents, stock, timer } = view
  const compact = opponents.length > MOST_NAMED
  const station = compact ? compactStation : roomyStation
  const ring = layoutSeatRing({
    count: opponents.length,
    direction: direction.value,
    width: size.width,
    height: size.height,
    middle,
    station,
  })
  const { center } = ring
  const long = ring.radiusY >= LONG_TABLE
  const cardWidth = pileCardWidth(ring)
  const piles = { ...middle, height: middle.height + (cardWidth - PILE_CARD.least) * W7AYDA_CARD_RATIO }
  const player = ring.seats[opponents.findIndex(seat => seat.seatIndex === discard.playedBy)]

  return (
    <>
      <W7aydaRim
        width={canvas.width}
        height={Math.max(canvas.height, size.height) + SHADOW_ROOM}
        ring={ring}
      />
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
            compact={compact}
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

/** The piles grow with the table. */
function pileCardWidth({ radiusX, radiusY }: SeatRing) {
  const fitting = Math.round(Math.min(radiusX / 2, radiusY / 2.8))
  return Math.min(PILE_CARD.most, Math.max(PILE_CARD.least, fitting))
}

const centredAt = ({ x, y }: { x: number; y: number }, { width, height }: FeltSize) => ({
  left: x - width / 2,
  top: y - height / 2,
})

const styles = StyleSheet.create({
  box: { position: 'absolute', alignItems: 'center', justifyContent: 'center' },
})
