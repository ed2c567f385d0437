/*
 * Draws the seats around a sample table: opponents with an optional bundle of face-down cards, and
 * the local player in a smaller form. The seat's place decides the arrangement, upright at the
 * left and right and horizontal elsewhere. Both components pass the timer on only when their seat
 * is active, so a caller can give the same timer to all seats.
 */
import { StyleSheet, View } from 'react-native'
import { ExpressAvoid } from '@/reactions/ExpressAvoid'
import type { CardDeck } from '@/table/cards/cardDeck'
import { PlayingCard } from '@/table/cards/PlayingCard'
import type { TurnTimerSpec } from '@/table/clock/useTurnClock'
import { SeatStation } from '@/table/seats/SeatStation'
import type { SampleSeat as Seat } from './sampleGame'

type Props = {
  seat: Seat
  timer: TurnTimerSpec | null
  /** Shows the seat's cards from behind. */
  deck: CardDeck | null
  /**
   * Matters only at the left and right; seats in other places show their name regardless.
   */
  showName: boolean
}

export function SampleSeat({ seat, timer, deck, showName }: Props) {
  const side = seat.place === 'left' || seat.place === 'right'
  // The width also sets the overlap. A card of 32 in the fan is pulled back by 17.6, so each next
  // card starts 14.4 further on. The three rotations are 176, 180 and 184, or 86, 90 and 94 at the
  // sides.
  const width = side ? 24 : 32
  return (
    <SeatStation
      seat={seat}
      timer={seat.isActive ? timer : null}
      layout={side ? 'column' : 'row'}
      avatarSize={side ? 34 : 38}
      showName={showName || !side}
    >
      {deck && (
        <View aria-hidden style={side ? styles.pile : styles.fan}>
          {[0, 1, 2].map(index => (
            <PlayingCard
              key={index}
              back
              deck={deck}
              rank=""
              suit=""
              width={width}
              rotation={(side ? 90 : 180) + (index - 1) * 4}
              style={index > 0 && (side ? { marginTop: -width * 0.95 } : { marginLeft: -width * 0.55 })}
            />
          ))}
        </View>
      )}
    </SeatStation>
  )
}

export function LocalSeat({ seat, timer }: Pick<Props, 'seat' | 'timer'>) {
  return (
    <ExpressAvoid style={styles.local}>
      <SeatStation seat={seat} timer={seat.isActive ? timer : null} avatarSize={32} showCount={false} />
    </ExpressAvoid>
  )
}

const styles = StyleSheet.create({
  fan: { flexDirection: 'row' },
  pile: { alignItems: 'center', marginVertical: -4 },
  // A long name must not push the express button up over the cards.
  local: { alignSelf: 'flex-start', maxWidth: '36%' },
})
