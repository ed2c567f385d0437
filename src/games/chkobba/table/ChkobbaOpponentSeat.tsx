/*
 * Draws an opponent's seat: the plate, with its timer, and the backs of the cards they hold. The
 * layout and the table's shape decide together how large the cards are and whether they are shown
 * at all. `HiddenHand` then lays them out along a row or a column, turned by the seat's position.
 */
import { StyleSheet, View } from 'react-native'
import { PlayingCard } from '@/table/cards/PlayingCard'
import type { TurnTimerSpec } from '@/table/clock/useTurnClock'
import { SeatStation } from '@/table/seats/SeatStation'
import { useTableShape } from '@/table/useTableShape'
import { CARD_ASPECT } from '@/ui/images/cardSizes'
import type { ChkobbaSeatPosition, ChkobbaSeatView } from './tableView'

type Props = { seat: ChkobbaSeatView; timer: TurnTimerSpec | null; layout?: 'row' | 'column' }

export function ChkobbaOpponentSeat({ seat, timer, layout = 'row' }: Props) {
  const { short } = useTableShape()
  const row = layout === 'row'
  // Beside a short mat the plate and the pile take all the height; the plate still counts the cards.
  const showsHand = row || !short
  return (
    <SeatStation seat={seat} timer={timer} layout={layout} avatarSize={row ? 38 : 34} showName={row}>
      {showsHand && (
        <HiddenHand
          count={Math.min(MOST_CARDS, seat.cardCount)}
          position={seat.position}
          row={row}
          width={row && !short ? 34 : 26}
        />
      )}
    </SeatStation>
  )
}

const MOST_CARDS = 3
const STEP = 0.45
/**
 * In degrees. `HiddenHand` adds a fan of 4 degrees a card around the middle one: three cards on
 * the left lie at 86, 90 and 94, and a single card at exactly 90.
 */
const facing = { left: 90, top: 180, right: -90, bottom: 180 }

type HiddenHandProps = { count: number; position: ChkobbaSeatPosition; row: boolean; width: number }

/** The backs of the opponent's cards, turned towards their player. Room is always kept for a whole hand. */
function HiddenHand({ count, position, row, width }: HiddenHandProps) {
  const height = width * CARD_ASPECT
  const step = width * STEP
  // Reckoned from `MOST_CARDS` and not from `count`, so the seat keeps its size while the hand
  // shrinks. At a width of 34 the step is 15.3 and the length 64.6.
  const length = width + (MOST_CARDS - 1) * step
  // In a column the cards lie on their side, so width and height change places for the box and for
  // each slot. The card itself is still drawn upright and turned around the middle of its slot.
  return (
    <View aria-hidden style={row ? { width: length, height } : { width: height, height: length }}>
      {Array.from({ length: count }, (_, index) => (
        <View
          key={index}
          style={[
            styles.slot,
            row ? { left: index * step, width, height } : { top: index * step, width: height, height: width },
          ]}
        >
          <PlayingCard
            back
            deck="chkobba"
            rank=""
            suit=""
            width={width}
            rotation={facing[position] + (index - (count - 1) / 2) * 4}
          />
        </View>
      ))}
    </View>
  )
}

const styles = StyleSheet.create({
  slot: { position: 'absolute', alignItems: 'center', justifyContent: 'center' },
})
