/*
 * Draws a narrow plate for one player: portrait with clock ring and reaction, name, card count and
 * points. SeatClock receives the timer and wraps the whole plate. The ring and the clock label
 * inside are given no timer of their own, so they belong within that wrapper. In one-line mode the
 * name and the counts stand beside each other instead of stacked, and the plate gets thinner.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native'
import { SeatReaction } from '@/reactions/SeatReaction'
import { useSeatReactionLabel } from '@/reactions/useTableReactions'
import type { TurnTimerSpec } from '@/table/clock/useTurnClock'
import { feltAccents } from '@/table/scene/feltAccents'
import { SeatAvatar } from '@/table/seats/SeatAvatar'
import { SeatClock, SeatClockLabel, SeatClockRing } from '@/table/seats/seatClock'
import { seatDescription } from '@/table/seats/seatView'
import { Icon } from '@/ui/controls/Icon'
import { Text } from '@/ui/controls/Text'
import { withAlpha } from '@/ui/theme/colors'
import { useTheme } from '@/ui/theme/theme'
import { pointsText } from './RamiScoreTag'
import type { RamiSeatView } from './seatView'

/**
 * The avatar, the ring, the reaction and the box around them share this size, so that they lie
 * exactly over each other.
 */
const PORTRAIT = 26

/** In a narrower window the points themselves need the place. */
const ROOM_FOR_ICON = 410

type Props = { seat: RamiSeatView; oneLine: boolean; timer: TurnTimerSpec | null }

/** A player's plate where three must fit beside each other. */
export function RamiSeatChip({ seat, oneLine, timer }: Props) {
  const { table } = useTheme()
  // The window width decides on the card icon: at 410 it is shown, at 409 it is not. One-line
  // plates go without it at any width.
  const { width } = useWindowDimensions()
  const reaction = useSeatReactionLabel(seat.seatIndex)
  // The reaction is part of this label when there is one, and filter drops it otherwise.
  // SeatReaction is therefore told not to announce itself, or the same reaction could be heard
  // twice.
  const spoken = [seatDescription(seat), `${seat.score} penalty points`, reaction].filter(Boolean)
  // Portrait, name and counts form one accessible element with the joined label. The clock label
  // stays outside it, so the running time is not swallowed by that element.
  return (
    <SeatClock timer={timer}>
      <View
        style={[
          styles.chip,
          oneLine && styles.slim,
          seat.isActive
            ? { backgroundColor: table.stationActive, borderColor: withAlpha(feltAccents.gold, 0.65) }
            : { backgroundColor: table.station, borderColor: table.line },
        ]}
      >
        <View
          accessible
          accessibilityRole="image"
          accessibilityLabel={spoken.join(', ')}
          style={styles.identity}
        >
          <View style={styles.portrait}>
            <SeatAvatar seat={seat} size={PORTRAIT} active={seat.isActive} />
            <SeatClockRing size={PORTRAIT} />
            <SeatReaction seatIndex={seat.seatIndex} size={PORTRAIT} announced={false} />
          </View>
          <View style={[styles.text, oneLine && styles.line]}>
            <Text variant="caption" tone="table" numberOfLines={1} style={styles.shrinks}>
              {seat.name}
            </Text>
            <View style={styles.counts}>
              {width >= ROOM_FOR_ICON && !oneLine && (
                <Icon name="cards" size={11} color={table.muted} strokeWidth={2.2} />
              )}
              <Text variant="caption" tone="tableMuted" numberOfLines={1} style={styles.shrinks}>
                {`${seat.cardCount} · ${pointsText(seat.score)}`}
              </Text>
            </View>
          </View>
        </View>
        <SeatClockLabel />
      </View>
    </SeatClock>
  )
}

/**
 * The portrait's zIndex keeps a reaction above the texts, which are drawn after it. A slim chip
 * reduces just the vertical padding, from 5 to 2, and the sides stay at 5.
 */
const styles = StyleSheet.create({
  chip: { minWidth: 0, padding: 5, borderWidth: 1, borderRadius: 14 },
  slim: { paddingVertical: 2 },
  line: { flexGrow: 1, flexDirection: 'row', justifyContent: 'space-between', gap: 6 },
  identity: { flexDirection: 'row', alignItems: 'center', gap: 5 },
  portrait: { width: PORTRAIT, height: PORTRAIT, zIndex: 2 },
  text: { flexShrink: 1, minWidth: 0 },
  counts: { flexDirection: 'row', alignItems: 'center', gap: 3 },
  shrinks: { flexShrink: 1 },
})
