/*
 * Builds a playable-looking table from sample data, with the address deciding game, players, turn
 * and clock. The module reads those options once and writes the card settings before the first
 * render. `Tables` then provides the clock and the reactions, and `Table` inside them keeps the
 * little that changes: the deal, the chosen card, the expired timers and the open result. No game
 * rules run here, so a press changes only what is shown.
 */
import { type ReactNode, useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { useSettings } from '@/core/settings'
import { isGameKey } from '@/model/games'
import { ExpressAvoid } from '@/reactions/ExpressAvoid'
import { disabledTableReactions } from '@/reactions/tableReactions'
import { TableReactionsProvider } from '@/reactions/useTableReactions'
import { ActionDock } from '@/table/ActionDock'
import { HandFan } from '@/table/cards/HandFan'
import { TableClockProvider } from '@/table/clock/tableClock'
import { TurnTimer } from '@/table/clock/TurnTimer'
import { TableNotice } from '@/table/notices/TableNotice'
import { TableNoticeRegion } from '@/table/notices/TableNoticeRegion'
import { TurnHeading } from '@/table/notices/TurnHeading'
import { ScoreChip } from '@/table/results/ScoreChip'
import { TableResultSheet } from '@/table/results/TableResultSheet'
import { TableLayout } from '@/table/TableLayout'
import { TableTopBar } from '@/table/TableTopBar'
import { useTableShape } from '@/table/useTableShape'
import { Badge } from '@/ui/controls/Badge'
import { Button } from '@/ui/controls/Button'
import { Text } from '@/ui/controls/Text'
import { SampleExpress } from '../tables/SampleExpress'
import { fanCards, hands, type Place, sampleSeats } from '../tables/sampleGame'
import { SampleMiddle } from '../tables/SampleMiddle'
import { sampleReactions } from '../tables/sampleReactions'
import { LocalSeat, SampleSeat } from '../tables/SampleSeat'

const asked = new URLSearchParams(window.location.search)
const askedGame = asked.get('game') ?? ''
/**
 * An unknown or missing game falls back to chkobba, so `game` is a valid key from here on.
 */
const game = isGameKey(askedGame) ? askedGame : 'chkobba'
const players = Number(asked.get('players') ?? 4)
/**
 * An index into the sample seats, where 0 is the local player. It has to name an existing seat,
 * because the heading reads that seat's name.
 */
const turn = Number(asked.get('turn') ?? 0)
/**
 * Milliseconds on the clock at opening. The default of 18,000 is 18 s of a 30 s turn, so the timer
 * starts partly spent.
 */
const left = Number(asked.get('left') ?? 18_000)
/**
 * Null means a game without a fan of cards. The dock then shows the colour buttons instead, and
 * the check also narrows the type to the three games that have a spread angle.
 */
const deck = game === 'w7ayda' ? null : game

// Writes to the app's shared settings store, not to a copy. Both values are set on each load, so a
// missing option means false.
useSettings.setState({ largeCards: asked.has('large'), highContrastSuits: asked.has('contrast') })

const opened = Date.now()
/**
 * Fixed when the module loads, so a render or a new deal does not extend the turn.
 */
const expiresAt = new Date(opened + left).toISOString()
/**
 * Returns the opening moment at each call. With `left=5001` the deadline is `opened` + 5001, so
 * 5001 ms remain however long the page stays open. Defined outside the component, it is also the
 * same function at each render.
 */
const stillClock = () => opened

/**
 * A full table: `?page=tables&game=belote&players=3`. Add `turn=1` for another player's turn, `left=5001` for
 * the milliseconds of a clock that stands still, `deal=3000` to deal anew every 3 s, `react`, `long`,
 * `large` or `contrast`.
 */
export default function Tables() {
  // The clock stands still only when `left` is in the address; the default 18 s run on real time
  // and do expire.
  return (
    <TableClockProvider value={asked.has('left') ? stillClock : Date.now}>
      <TableReactionsProvider value={asked.has('react') ? sampleReactions : disabledTableReactions}>
        <Table />
      </TableReactionsProvider>
    </TableClockProvider>
  )
}

function Table() {
  const { dockWidth } = useTableShape()
  // Used as the key of `HandFan`. A new number mounts a new fan, which plays the deal again; the
  // chosen card is kept outside it and survives.
  const [deal, setDeal] = useState(0)
  const [chosen, setChosen] = useState<string | null>(null)
  // Counts calls of `onExpire`, not turns, so the notice reveals when several timers report the
  // same deadline.
  const [expired, setExpired] = useState(0)
  const [over, setOver] = useState(false)

  const longNames = asked.has('long')
  useEffect(() => {
    const again = asked.get('deal')
    // Without a `deal` value there is no interval, and so nothing to clean up.
    if (!again) return
    // The updater form is needed because the effect runs once and would see `deal` as 0 for good,
    // stopping at 1.
    const dealing = setInterval(() => setDeal(before => before + 1), Number(again))
    // Stops the dealing when the table unmounts.
    return () => clearInterval(dealing)
  }, [])

  const seats = sampleSeats({ game, players, turn, longNames })
  const local = seats[0]
  // One timer object is shared by the seats and the dock. The updater form counts each call, even
  // when two arrive before the next render.
  const timer = { durationSeconds: 30, expiresAt, onExpire: () => setExpired(times => times + 1) }
  // Returns an array, empty when nobody sits at that place, and `Side` relies on this. Rami and
  // w7ayda seats get a null deck; chkobba and belote seats get their own.
  const seatsAt = (place: Place) =>
    seats
      .filter(seat => seat.place === place)
      .map(seat => (
        <View key={seat.seatIndex} style={styles.seat}>
          <SampleSeat seat={seat} timer={timer} deck={game === 'rami' ? null : deck} showName={longNames} />
        </View>
      ))
  const heading = local.isActive ? 'Your turn' : `${seats[turn].name} is playing`

  // In the dock, the fan is as wide as the dock less 40, up to 620: a dock of 390 gives 350, one
  // of 800 gives 620. Pressing the chosen card again clears the choice. The result sheet splits
  // the seats by even and odd index, so four players give 0 and 2 against 1 and 3, and three
  // players give 0 and 2 against 1.
  return (
    <TableLayout
      game={game}
      players={players}
      express={<SampleExpress />}
      topBar={
        <TableTopBar
          title="Café El Medina"
          subtitle="Room K7DQ · 500 points"
          onExit={() => window.location.assign('/gallery')}
          exitConfirm={{
            title: 'Leave this live game?',
            description: 'A bot will hold your seat until you return and take control.',
            confirmLabel: 'Leave table',
            cancelLabel: 'Keep playing',
          }}
          onRules={() => {}}
          onRestart={() => setDeal(deal + 1)}
          actions={
            <Button
              icon="trophy"
              variant="felt"
              accessibilityLabel="Show result"
              onPress={() => setOver(true)}
            />
          }
          info={
            <>
              <Badge tone="table" label="Round 3" />
              <Badge tone="gold" icon="cards" label="24 cards left" />
              <ScoreChip own={{ label: 'Nous', score: 7 }} other={{ label: 'Houma', score: 3 }} />
            </>
          }
        />
      }
      dock={
        <>
          <LocalSeat seat={local} timer={timer} />
          <ExpressAvoid>
            <Text variant="smallStrong" tone="tableMuted" align="center">
              {local.isActive ? 'Choose a card to play.' : ' '}
            </Text>
          </ExpressAvoid>
          {deck ? (
            <ExpressAvoid>
              <HandFan
                key={deal}
                deck={deck}
                cards={fanCards(hands[game], local.isActive, chosen)}
                maxWidth={Math.min(dockWidth - 40, 620)}
                spreadDegrees={{ chkobba: 4, belote: 3, rami: 1 }[deck]}
                deal={deck === 'chkobba' ? 'drop' : 'rise'}
                locked={!local.isActive}
                onPressCard={id => setChosen(id === chosen ? null : id)}
              />
            </ExpressAvoid>
          ) : (
            <ExpressAvoid>
              <ActionDock title="Complete your move" description="The next card must have this colour.">
                {['Red', 'Blue', 'Green', 'Yellow'].map(color => (
                  <Button key={color} size="sm" variant="felt" label={color} />
                ))}
                <TurnTimer {...timer} size={36} />
              </ActionDock>
            </ExpressAvoid>
          )}
        </>
      }
      overlay={
        over && (
          <TableResultSheet
            eyebrow="Round 3"
            title="Your side takes the round"
            panels={[
              {
                key: 'nous',
                title: 'Nous',
                seats: seats.filter(({ seatIndex }) => seatIndex % 2 === 0),
                points: '+3',
                pointsLabel: 'points',
                details: 'Cards · Diamonds · 7 of diamonds',
                total: '10 of 21',
                highlight: true,
              },
              {
                key: 'houma',
                title: 'Houma',
                seats: seats.filter(({ seatIndex }) => seatIndex % 2 === 1),
                points: '+1',
                pointsLabel: 'point',
                details: 'Chkobba',
                total: '4 of 21',
                highlight: false,
              },
            ]}
            onDismiss={() => setOver(false)}
            actions={{ primary: { icon: 'refresh', label: 'Next round', onPress: () => setOver(false) } }}
          />
        )
      }
    >
      <View style={styles.top}>{seatsAt('top')}</View>
      <TurnHeading text={heading} />
      <View style={styles.middle}>
        <Side>{seatsAt('left')}</Side>
        <SampleMiddle game={game} players={players} />
        <Side>{seatsAt('right')}</Side>
      </View>
      <TableNoticeRegion placement="bottom">
        {expired > 0 && <TableNotice tone="error" message={`Time ran out, reported ${expired}×.`} />}
      </TableNoticeRegion>
    </TableLayout>
  )
}

/**
 * Expects the array from `seatsAt` as its only child. With a second child, `length` would count
 * the children and not the seats.
 */
function Side({ children }: { children: ReactNode[] }) {
  // An empty side renders nothing, so its minimum width of 56 is not reserved and the middle gets
  // the space.
  return children.length > 0 && <View style={styles.side}>{children}</View>
}

/**
 * `flexShrink` lets the seats in the top row narrow when they do not fit. The `zIndex` keeps the
 * side seats above the middle where they overlap.
 */
const styles = StyleSheet.create({
  top: {
    flexDirection: 'row',
    justifyContent: 'center',
    gap: 6,
    paddingVertical: 8,
    paddingHorizontal: 10,
  },
  middle: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 14, padding: 8, paddingTop: 20 },
  seat: { flexShrink: 1 },
  side: { gap: 6, minWidth: 56, alignItems: 'center', zIndex: 1 },
})
