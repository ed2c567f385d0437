/*
 * Draws a player's plate: portrait, name, card count, whatever the game adds, and the turn clock.
 * `SeatStation` wraps it all in `SeatClock`, which runs the timer and hands the clock down by
 * context. The ring around the portrait and the spoken label read it there, so both must stay
 * inside `SeatClock`. `SeatIdentity` is a single element for screen readers.
 */
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { SeatReaction } from '@/reactions/SeatReaction'
import { useSeatReactionLabel } from '@/reactions/useTableReactions'
import { Icon } from '@/ui/controls/Icon'
import { Text } from '@/ui/controls/Text'
import { withAlpha } from '@/ui/theme/colors'
import { useTheme } from '@/ui/theme/theme'
import type { TurnTimerSpec } from '../clock/useTurnClock'
import { feltAccents } from '../scene/feltAccents'
import { SeatAvatar } from './SeatAvatar'
import { SeatClock, SeatClockLabel, SeatClockRing } from './seatClock'
import { seatDescription, type SeatView } from './seatView'

type Props = {
  seat: SeatView
  /**
   * Null and absent mean the same here, since `SeatStation` defaults it to null before it reaches
   * `SeatClock`.
   */
  timer?: TurnTimerSpec | null
  layout?: 'row' | 'column'
  avatarSize?: number
  showName?: boolean
  showCount?: boolean
  /** What a game adds to the plate. */
  children?: ReactNode
}

/** A player's plate. It lights up while it is their turn. */
export function SeatStation({ seat, timer = null, children, ...identity }: Props) {
  const { table } = useTheme()
  // An absent layout counts as a row here, which has to agree with the default in `SeatIdentity`,
  // or the plate and its contents would run in different directions.
  const column = identity.layout === 'column'
  return (
    <SeatClock timer={timer}>
      <View
        style={[
          styles.plate,
          column ? styles.column : styles.row,
          {
            backgroundColor: seat.isActive ? table.stationActive : table.station,
            borderColor: seat.isActive ? withAlpha(feltAccents.gold, 0.65) : table.line,
            boxShadow: `0px 6px 16px ${table.shadow}`,
          },
        ]}
      >
        <SeatIdentity seat={seat} {...identity} />
        {children}
        <SeatClockLabel />
      </View>
    </SeatClock>
  )
}

type IdentityProps = Omit<Props, 'timer' | 'children'>

function SeatIdentity({
  seat,
  layout = 'row',
  avatarSize = 36,
  showName = true,
  showCount = true,
}: IdentityProps) {
  const { table } = useTheme()
  // Joined to the seat's description below, so a reaction is read as part of the seat. That is why
  // `SeatReaction` gets `announced={false}`: otherwise it could be heard twice.
  const reaction = useSeatReactionLabel(seat.seatIndex)
  const column = layout === 'column'
  // Built from the whole seat, so the name and the card count are spoken even where `showName` or
  // `showCount` hides them from the eye.
  const spoken = seatDescription(seat)

  return (
    <View
      accessible
      accessibilityRole="image"
      accessibilityLabel={reaction ? `${spoken}, ${reaction}` : spoken}
      style={column ? styles.identityColumn : styles.identityRow}
    >
      <View style={[styles.portrait, { width: avatarSize, height: avatarSize }]}>
        <SeatAvatar seat={seat} size={avatarSize} active={seat.isActive} />
        <SeatClockRing size={avatarSize} />
        <SeatReaction seatIndex={seat.seatIndex} size={avatarSize} announced={false} />
      </View>
      <View style={column ? styles.textColumn : styles.textRow}>
        {showName && (
          <Text variant="caption" tone="table" numberOfLines={1} style={column && styles.nameColumn}>
            {seat.name}
          </Text>
        )}
        {showCount && seat.cardCount !== null && (
          <View style={styles.count}>
            <Icon name="cards" size={11} color={table.muted} strokeWidth={2.2} />
            <Text variant="caption" tone="tableMuted">
              {seat.cardCount}
            </Text>
          </View>
        )}
      </View>
    </View>
  )
}

/**
 * `portrait` is raised because the seconds badge of the ring sticks out over its top right corner.
 * In a column the name is held to 60, so that a long one is cut short instead of widening the
 * plate.
 */
const styles = StyleSheet.create({
  plate: { padding: 6, gap: 6, borderWidth: 1, borderRadius: 16, alignItems: 'center' },
  row: { flexDirection: 'row' },
  column: { flexDirection: 'column' },
  identityRow: { flexDirection: 'row', alignItems: 'center', gap: 6, flexShrink: 1 },
  identityColumn: { alignItems: 'center', gap: 3 },
  portrait: { zIndex: 2 },
  textRow: { flexShrink: 1, minWidth: 0 },
  textColumn: { alignItems: 'center' },
  nameColumn: { maxWidth: 60, textAlign: 'center' },
  count: { flexDirection: 'row', alignItems: 'center', gap: 3 },
})
