/*
 * Shows a spinner until the joined room is known, then the search panel for it. `SheetSearch`
 * reads the room by its code and mounts `SearchBody` only when there is one, so the hook that runs
 * the search can count on a room. The callbacks of the sheet pass through both components
 * unchanged, except `onSeated`, which is given the room on the way.
 */
import { ActivityIndicator, StyleSheet, View } from 'react-native'
import { t } from '@/messages'
import type { RoomSummary } from '@/model/roomSummary'
import { Text } from '@/ui/controls/Text'
import { useTheme } from '@/ui/theme/theme'
import { SearchPanel } from '../search/SearchPanel'
import { useJoinedRoom } from '../search/useJoinedRoom'
import { useSearchTable } from '../search/useSearchTable'

type Search = {
  userId: string
  onLeft: () => void
  onSearchAgain: () => void
  onSeated: (room: RoomSummary) => void
}

/** The search inside the sheet in which it was begun. */
export function SheetSearch({ code, ...search }: Search & { code: string }) {
  const { colors } = useTheme()
  const { room, refresh } = useJoinedRoom(code, search.userId)
  // The key ties the state of the search to one room: a fresh reading of the same room keeps it,
  // another id starts over.
  if (room) return <SearchBody key={room.id} {...search} room={room} onRefresh={refresh} />
  return (
    <View collapsable={false} accessibilityLiveRegion="polite" style={styles.finding}>
      <ActivityIndicator color={colors.gold} />
      <Text variant="bodyStrong" tone="subtle">
        {t('matchmaking.finding')}
      </Text>
    </View>
  )
}

type BodyProps = Search & { room: RoomSummary; onRefresh: () => void }

function SearchBody({ room, userId, onLeft, onRefresh, onSearchAgain, onSeated }: BodyProps) {
  // The hook reports without an argument, so the room of this render is added here; the sheet
  // needs its game and code to open the table.
  const search = useSearchTable({ room, userId, onLeft, onRefresh, onSeated: () => onSeated(room) })
  return (
    <SearchPanel
      compact
      room={room}
      currentUserId={userId}
      phase={search.phase}
      visibleSeats={search.visibleSeats}
      stake={search.stake}
      onLeave={search.leave}
      leaving={search.leaving}
      leaveError={search.leaveError}
      onSearchAgain={onSearchAgain}
    />
  )
}

const styles = StyleSheet.create({
  finding: { minHeight: 240, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 10 },
})
