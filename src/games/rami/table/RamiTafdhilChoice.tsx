/*
 * Shows a panel in which the closer divides their Jokers among the opponents and then confirms.
 * The parent component owns the tally, a record from seat index to count; the rows hold no counts
 * and ask for a change through `onStep`. What is still to give is worked out from the tally on
 * each render, and it steers the plus buttons, the confirm button and the line at the bottom. The
 * tally leaves the component only when confirm hands it to `onConfirm`.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { TurnTimer } from '@/table/clock/TurnTimer'
import type { TurnTimerSpec } from '@/table/clock/useTurnClock'
import { feltAccents } from '@/table/scene/feltAccents'
import { SeatAvatar } from '@/table/seats/SeatAvatar'
import { Button } from '@/ui/controls/Button'
import { Text } from '@/ui/controls/Text'
import { withAlpha } from '@/ui/theme/colors'
import { useTheme } from '@/ui/theme/theme'
import { CardRow } from './CardRow'
import { RamiOverlayPanel } from './RamiOverlayPanel'
import { RamiPanelActions } from './RamiPanelActions'
import type { RamiSeatView } from './seatView'
import type { RamiTafdhilChoiceView } from './tafdhilView'
import { ramiTafdhilCopy } from './texts'
import { useWindowShape } from './windowShape'

type Props = {
  choice: RamiTafdhilChoiceView
  /** With the number of Jokers for each seat. */
  onConfirm: (counts: Record<string, number>) => void
  /**
   * Serves both the back button and dismissal of the panel. The tally isn't passed along, so the
   * choices made so far stay behind in this component.
   */
  onCancel: () => void
  /**
   * While true, confirm and the buttons of the rows are disabled, but going back stays possible.
   */
  pending: boolean
  /**
   * With null there is no clock. The clock is keyed by `expiresAt`, so a new deadline mounts a
   * fresh one instead of carrying on with the old.
   */
  timer: TurnTimerSpec | null
}

/** The closer hands out the Jokers that stay. Give each question its own `key`: it begins with its proposal. */
export function RamiTafdhilChoice({ choice, onConfirm, onCancel, pending, timer }: Props) {
  const { description, each, jokers, opponents } = choice
  const { short } = useWindowShape()
  // React reads this argument on the first render only. Without a new `key`, a later question
  // would keep the tally of the one before.
  const [counts, setCounts] = useState(choice.counts)
  // A seat without an entry counts as 0, so the proposal needn't list every opponent.
  const countOf = ({ seatIndex }: RamiSeatView) => counts[seatIndex] ?? 0
  // Three Jokers with counts of 1 and 1 leave 1: the plus buttons work and confirm is disabled.
  // One more step brings it to 0 and turns both round. Only the seats in `opponents` are summed,
  // so an entry for another seat wouldn't lower it.
  const left = jokers.length - opponents.reduce((given, seat) => given + countOf(seat), 0)

  return (
    <RamiOverlayPanel
      label={ramiTafdhilCopy.title}
      onDismiss={onCancel}
      footer={
        <RamiPanelActions
          actions={[
            {
              label: ramiTafdhilCopy.confirm,
              icon: 'checkCircle',
              variant: 'gold',
              haptics: 'medium',
              disabled: left > 0 || pending,
              // Sends the whole tally, including entries of 0 for seats from which a Joker was
              // taken back.
              onPress: () => onConfirm(counts),
            },
            { label: ramiTafdhilCopy.back, variant: 'felt', onPress: onCancel },
          ]}
        />
      }
    >
      <View style={styles.head}>
        <View style={styles.titles}>
          <Text variant="heading" tone="table" accessibilityRole="header">
            {ramiTafdhilCopy.title}
          </Text>
          <Text variant="small" tone="tableMuted">
            {description}
          </Text>
        </View>
        {timer && <TurnTimer key={timer.expiresAt} {...timer} size={36} />}
      </View>
      {!short && <CardRow cards={jokers} width={36} />}
      <View style={styles.opponents}>
        {opponents.map(seat => (
          <OpponentRow
            key={seat.seatIndex}
            seat={seat}
            count={countOf(seat)}
            each={each}
            canGive={left > 0 && !pending}
            canTake={countOf(seat) > 0 && !pending}
            onStep={step => setCounts({ ...counts, [seat.seatIndex]: Math.max(0, countOf(seat) + step) })}
          />
        ))}
      </View>
      <Text
        variant="smallStrong"
        tone={left > 0 ? 'tableMuted' : 'table'}
        align="center"
        accessibilityLiveRegion="polite"
      >
        {left > 0 ? ramiTafdhilCopy.jokersLeft(left) : ramiTafdhilCopy.allGiven}
      </Text>
    </RamiOverlayPanel>
  )
}

type RowProps = {
  seat: RamiSeatView
  count: number
  /**
   * The cost of one Joker. The row shows `count * each`, so 2 Jokers at 50 read +100.
   */
  each: number
  /**
   * Comes from the shared remainder, so the plus buttons of all rows go dead at the same moment.
   */
  canGive: boolean
  /**
   * Comes from this row's own count, so a seat at 0 can't go lower. `Math.max` in the parent holds
   * the same floor.
   */
  canTake: boolean
  /**
   * Takes a change of 1 or -1, not the new count; the parent adds it to the count it holds.
   */
  onStep: (step: number) => void
}

/**
 * The cost line holds a space rather than nothing at 0, so the row keeps its height when the first
 * Joker arrives. It is `aria-hidden`, and the label on the count speaks for the stepper instead.
 */
function OpponentRow({ seat, count, each, canGive, canTake, onStep }: RowProps) {
  const { table } = useTheme()
  const { short } = useWindowShape()
  const frame =
    count > 0
      ? {
          backgroundColor: withAlpha(feltAccents.gold, 0.12),
          borderColor: withAlpha(feltAccents.gold, 0.5),
        }
      : { backgroundColor: table.chip, borderColor: table.line }
  return (
    <View style={[styles.row, short && styles.lowRow, frame]}>
      <View style={styles.identity}>
        <SeatAvatar seat={seat} size={34} />
        <View style={styles.titles}>
          <Text variant="label" tone="table" numberOfLines={1}>
            {seat.name}
          </Text>
          <Text variant="caption" tone="tableMuted" numberOfLines={1}>
            {`Total ${seat.score}`}
          </Text>
        </View>
      </View>
      <View style={styles.stepper}>
        <Button
          icon="minus"
          variant="felt"
          haptics="selection"
          accessibilityLabel={ramiTafdhilCopy.takeBack(seat.name)}
          disabled={!canTake}
          onPress={() => onStep(-1)}
        />
        <View style={styles.count}>
          <Text
            variant="heading"
            tone="table"
            accessibilityLabel={ramiTafdhilCopy.count(seat.name, count)}
            accessibilityLiveRegion="polite"
          >
            {count}
          </Text>
          <Text variant="caption" aria-hidden style={{ color: feltAccents.red }}>
            {count > 0 ? `+${count * each}` : ' '}
          </Text>
        </View>
        <Button
          icon="plus"
          variant="felt"
          haptics="selection"
          accessibilityLabel={ramiTafdhilCopy.give(seat.name)}
          disabled={!canGive}
          onPress={() => onStep(1)}
        />
      </View>
    </View>
  )
}

/**
 * `flex: 1` with `minWidth: 0` lets the name column shrink below the width of its text, so a long
 * name is cut off instead of pushing the stepper out. The fixed width of the count keeps the
 * buttons still while its figures change.
 */
const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'flex-start', gap: 12 },
  titles: { flex: 1, minWidth: 0 },
  opponents: { gap: 8 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    padding: 10,
    borderWidth: 1,
    borderRadius: 16,
  },
  lowRow: { gap: 4, paddingHorizontal: 6, paddingVertical: 3 },
  identity: { flex: 1, minWidth: 0, flexDirection: 'row', alignItems: 'center', gap: 10 },
  stepper: { flexDirection: 'row', alignItems: 'center', gap: 2 },
  count: { width: 40, alignItems: 'center' },
})
