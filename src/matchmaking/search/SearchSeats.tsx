/*
 * Places the taken seats first and fills up with open chairs to `target`, all in one wrapping row.
 * Taken seats are keyed by their id, so a newcomer mounts and plays its arrival while those
 * already seated stay as they are.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import Animated from 'react-native-reanimated'
import { t } from '@/messages'
import type { RoomSeat } from '@/model/roomSummary'
import { feltAccents } from '@/table/scene/feltAccents'
import { Avatar } from '@/ui/controls/Avatar'
import { Text } from '@/ui/controls/Text'
import { useTheme } from '@/ui/theme/theme'
import { CHAIR_SIZE, OpenChair } from './OpenChair'
import { arriving, bursting } from './searchMotion'

type Props = { seats: readonly RoomSeat[]; target: number; currentUserId: string }

/** Up to four sit in one row, more in rows of three. */
export const takesTwoRows = (seats: number) => seats > 4

/** Who sits at the table already, and the chairs that are still free. */
export function SearchSeats({ seats, target, currentUserId }: Props) {
  // One player at a table for four leaves the chairs 0, 1 and 2. When another sits down, chair 2
  // goes, and the others keep their keys and thus their running animations. More seats than
  // `target` leave no open chair.
  const openSeats = Array.from({ length: Math.max(0, target - seats.length) }, (_, index) => index)
  // The width follows `target`, not the number seated, so the seats keep their size while the
  // table fills.
  const place = [styles.seat, takesTwoRows(target) ? styles.third : styles.quarter]
  return (
    <View style={styles.seats}>
      {seats.map(seat => (
        <TakenSeat key={seat.id} seat={seat} own={seat.userId === currentUserId} style={place} />
      ))}
      {openSeats.map(index => (
        <View key={index} accessible accessibilityLabel={t('matchmaking.openSeat')} style={place}>
          <OpenChair index={index} />
          <Text variant="caption" align="center" numberOfLines={1} style={styles.open}>
            {t('matchmaking.openSeat')}
          </Text>
        </View>
      ))}
    </View>
  )
}

/**
 * An avatar of 52 inside a border of 2 comes to 56, the size of an open chair. The burst reaches
 * over that border by its inset of -2 and, drawn first, lies behind the avatar. With reduced
 * motion it is not mounted at all.
 */
function TakenSeat({ seat, own, style }: { seat: RoomSeat; own: boolean; style: StyleProp<ViewStyle> }) {
  const { reduceMotion } = useTheme()
  return (
    <Animated.View style={[style, !reduceMotion && arriving]}>
      <View style={[styles.ring, own && styles.ownRing]}>
        {!reduceMotion && <Animated.View style={[styles.burst, bursting]} />}
        <Avatar name={seat.displayName} color={seat.avatarColor} uri={seat.avatarUrl} size={52} online />
      </View>
      <Text variant="smallStrong" tone="cream" align="center" numberOfLines={1} style={styles.name}>
        {seat.displayName}
      </Text>
    </Animated.View>
  )
}

const styles = StyleSheet.create({
  seats: {
    width: '100%',
    maxWidth: 360,
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
    rowGap: 12,
  },
  seat: { alignItems: 'center', gap: 6 },
  quarter: { width: '25%' },
  third: { width: '33%' },
  ring: { borderWidth: 2, borderRadius: CHAIR_SIZE / 2, borderColor: 'rgba(251, 243, 228, 0.3)' },
  ownRing: { borderColor: feltAccents.gold },
  burst: {
    position: 'absolute',
    inset: -2,
    pointerEvents: 'none',
    borderWidth: 2,
    borderRadius: CHAIR_SIZE / 2,
    borderColor: feltAccents.gold,
  },
  name: { maxWidth: '94%' },
  open: { fontSize: 10.5, color: 'rgba(251, 243, 228, 0.6)' },
})
