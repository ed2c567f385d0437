/*
 * Picks the footer buttons from the room's status and the viewer's part in it. The status is
 * checked first: a room that is over shows nothing, and one that is playing offers the way in to
 * seated viewers. After that the host's pair comes before the guest's leave button. Presses and
 * pending flags come from the caller; no state is kept here.
 */
import { StyleSheet, View } from 'react-native'
import { t } from '@/messages'
import { isRoomOver } from '@/model/rooms/roomLife'
import type { RoomSummary } from '@/model/roomSummary'
import { Button } from '@/ui/controls/Button'
import { FooterBar } from '@/ui/shell/FooterBar'

export type RoomActionsProps = {
  startPending: boolean
  /** The viewer is leaving or closing the table. */
  exitPending: boolean
  onStart: () => void
  onClose: () => void
  onLeave: () => void
  onEnterTable: () => void
}

type Props = RoomActionsProps & {
  room: Pick<RoomSummary, 'status' | 'seats' | 'targetPlayers'>
  isHost: boolean
  isSeated: boolean
}

/** The buttons that start, leave or close the table; none for a viewer without a seat. */
export function RoomActions({ room, isHost, isSeated, ...actions }: Props) {
  if (isRoomOver(room.status)) return null
  if (room.status === 'playing') {
    return isSeated ? (
      <FooterBar>
        <Button block size="lg" icon="play" label={t('match.enter')} onPress={actions.onEnterTable} />
      </FooterBar>
    ) : null
  }
  // Comes before the seat check, because a host who is also seated must get close and start
  // instead of leave.
  if (isHost) {
    // Start needs a waiting room with a player in every chair: 3 seats of 4 keep it disabled, 4 of
    // 4 enable it.
    const full = room.status === 'waiting' && room.seats.length === room.targetPlayers
    return <HostActions ready={full} {...actions} />
  }
  return isSeated ? (
    <FooterBar>
      <Button
        block
        size="lg"
        variant="outline"
        icon="logout"
        label={t('table.leave')}
        loading={actions.exitPending}
        onPress={actions.onLeave}
      />
    </FooterBar>
  ) : null
}

/**
 * Being ready holds back start alone, so a host can close a table that is still half empty.
 */
const HostActions = ({
  ready,
  startPending,
  exitPending,
  onStart,
  onClose,
}: RoomActionsProps & { ready: boolean }) => (
  <FooterBar>
    <View style={styles.row}>
      <Button
        size="lg"
        variant="outline"
        icon="door"
        label={t('table.close')}
        loading={exitPending}
        onPress={onClose}
        style={styles.button}
      />
      <Button
        size="lg"
        icon="play"
        haptics="medium"
        label={t(startPending ? 'match.starting' : 'match.start')}
        loading={startPending}
        disabled={!ready}
        onPress={onStart}
        style={[styles.button, styles.start]}
      />
    </View>
  </FooterBar>
)

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 10 },
  button: { paddingHorizontal: 14 },
  start: { flex: 1 },
})
