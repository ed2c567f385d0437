/*
 * Draws the chairs of a table on the game's cloth, either as a grid or as one column per team. The
 * layout comes from the room; one helper then looks up who sits at an index and draws a taken or
 * an empty seat. Picking a chair is passed up to the caller, which hands the wait back as the
 * pending index.
 */
import { StyleSheet, View } from 'react-native'
import { getGame } from '@/model/games'
import { seatPresence } from '@/model/rooms/roomPresence'
import { seatLayout, showsTeams } from '@/model/rooms/roomSeats'
import type { RoomSummary } from '@/model/roomSummary'
import { teamForSeat, teamLabel } from '@/model/teams'
import { Text } from '@/ui/controls/Text'
import { Felt } from '@/ui/felt/Felt'
import { FELT_GLASS_LINE } from '@/ui/felt/feltColors'
import { EmptySeat } from './EmptySeat'
import { TakenSeat } from './TakenSeat'

/**
 * An empty set alone can't tell that everybody is away from that nothing has been heard yet, hence
 * the flag beside it.
 */
export type RoomPresence = { onlineUserIds: ReadonlySet<string>; presenceKnown: boolean }

type Props = {
  room: Pick<RoomSummary, 'game' | 'targetPlayers' | 'hostId' | 'seats'>
  viewerId: string
  presence: RoomPresence
  /** Absent when the viewer may not sit down. */
  onSelectSeat?: (seatIndex: number) => void
  /** The seat that the viewer has asked for. */
  pendingSeatIndex: number | null
}

/** The places at a table, on the game's own cloth. */
export const SeatGrid = (props: Props) => (
  <Felt feltKey={getGame(props.room.game)?.felt} radius={24} style={styles.cloth}>
    <Seats {...props} />
  </Felt>
)

/** Partners in one column, or all alike. */
function Seats({ room, viewerId, presence, onSelectSeat, pendingSeatIndex }: Props) {
  const layout = seatLayout(room)
  // Undefined for a viewer without a seat, in which case the team labels have no own side to refer
  // to.
  const viewerTeam = room.seats.find(seat => seat.userId === viewerId)?.team

  // Looks the seat up by its index, not by its place in the list, so gaps and the order of the
  // seats don't matter. The team is left out where a column heading already names it.
  const showSeat = (seatIndex: number, withTeam: boolean) => {
    const seat = room.seats.find(taken => taken.seatIndex === seatIndex)
    // A team stored on the seat wins over the one derived from the index; an empty chair has just
    // the index to go by.
    const team = withTeam ? teamLabel(seat?.team ?? teamForSeat(seatIndex), viewerTeam) : undefined
    // A taken chair is keyed by its seat's id, so another id at the same index mounts a new
    // TakenSeat. Without a select handler the empty chair gets none either, instead of a wrapper
    // that would call undefined.
    return seat ? (
      <TakenSeat
        key={seat.id}
        seat={seat}
        own={seat.userId === viewerId}
        host={seat.userId === room.hostId}
        online={seatPresence(seat, presence.presenceKnown, presence.onlineUserIds)}
        team={team}
      />
    ) : (
      <EmptySeat
        key={seatIndex}
        seatIndex={seatIndex}
        team={team}
        pending={pendingSeatIndex === seatIndex}
        onSelect={onSelectSeat && (() => onSelectSeat(seatIndex))}
      />
    )
  }

  if (layout.kind === 'grid') {
    return (
      <View style={styles.grid}>
        {layout.seats.map(seatIndex => (
          <View key={seatIndex} style={styles.half}>
            {showSeat(seatIndex, showsTeams(room))}
          </View>
        ))}
      </View>
    )
  }
  // The heading names the team once for its column, so the seats below are drawn without a label.
  return (
    <View style={styles.teams}>
      {layout.teams.map(({ team, seats }, column) => {
        const label = teamLabel(team, viewerTeam)
        return (
          <View key={team} accessibilityLabel={label} style={[styles.team, column > 0 && styles.second]}>
            <Text variant="subheading" tone="cream" align="center" accessibilityRole="header">
              {label}
            </Text>
            {seats.map(seatIndex => showSeat(seatIndex, false))}
          </View>
        )
      })}
    </View>
  )
}

/**
 * In the grid each half pads 5 on every side, which puts 10 between neighbours. The margin of -5
 * takes back the outer 5, so the rim of the cloth stays at its own 10.
 */
const GAP = 10

const styles = StyleSheet.create({
  cloth: { padding: GAP },
  grid: { flexDirection: 'row', flexWrap: 'wrap', margin: -GAP / 2 },
  half: { width: '50%', padding: GAP / 2 },
  teams: { flexDirection: 'row' },
  team: { flex: 1, minWidth: 0, gap: GAP, paddingRight: GAP },
  second: { paddingRight: 0, paddingLeft: GAP, borderLeftWidth: 1, borderLeftColor: FELT_GLASS_LINE },
})
