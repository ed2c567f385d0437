/*
 * Sets the best players side by side, the winner in the middle, and draws the same row in grey
 * blocks while the board loads. Each place is filled with a player or with an open seat that can
 * name its prize. Seats align at the bottom, so a place's lift decides how high it stands.
 */
import { StyleSheet, View } from 'react-native'
import { SkeletonBlock, SkeletonGroup } from '@/ui/feedback/Skeleton'
import { FELT_PLACEHOLDER } from '@/ui/felt/feltColors'
import { type LeaderboardEntry, PODIUM_ORDER, podiumSeats } from './leaderboard'
import { PODIUM_PLACES, RING_ROOM } from './podiumPlaces'
import { OpenSeat, Seat } from './Seat'

/**
 * Prizes are listed from the first place on: place 2 reads index 1.
 */
type Props = { entries: LeaderboardEntry[]; viewerId: string | null; prizes?: readonly number[] }

export function Podium({ entries, viewerId, prizes }: Props) {
  // Two players give the places 2, 1 and 3, the last without an entry. An empty board gives no
  // seats, and then nothing is drawn.
  const seats = podiumSeats(entries)
  if (seats.length === 0) return null
  return (
    <View style={styles.row}>
      {seats.map(({ place, entry }) => (
        // The winner's rays fall behind the neighbours.
        <View key={place} style={[styles.place, place !== 1 && styles.inFront]}>
          {entry ? (
            <Seat entry={entry} place={place} mine={entry.userId === viewerId} />
          ) : (
            <OpenSeat place={place} prize={prizes?.[place - 1]} />
          )}
        </View>
      ))}
    </View>
  )
}

export function PodiumSkeleton() {
  return (
    <SkeletonGroup style={styles.row}>
      {PODIUM_ORDER.map(place => {
        // The lift becomes a margin here, where a real seat has it as padding inside its step. The
        // block is as wide as the portrait plus the room for its ring.
        const { portrait, lift } = PODIUM_PLACES[place]
        const size = portrait + RING_ROOM
        return (
          <View key={place} style={[styles.place, styles.placeholder, { marginBottom: lift }]}>
            <SkeletonBlock width={size} height={size} radius={size / 2} style={FELT_PLACEHOLDER} />
            <SkeletonBlock width="56%" height={18} style={FELT_PLACEHOLDER} />
            <SkeletonBlock width="72%" height={12} style={FELT_PLACEHOLDER} />
          </View>
        )
      })}
    </SkeletonGroup>
  )
}

const styles = StyleSheet.create({
  // As high for the placeholder as for the podium, so that nothing jumps when the board arrives.
  row: { flexDirection: 'row', alignItems: 'flex-end', justifyContent: 'center', gap: 8, minHeight: 236 },
  place: { flex: 1, minWidth: 0, maxWidth: 150 },
  inFront: { zIndex: 1 },
  placeholder: { alignItems: 'center', gap: 8, paddingBottom: 20 },
})
