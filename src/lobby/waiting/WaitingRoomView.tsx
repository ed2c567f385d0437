/*
 * Puts a private table on screen from top to bottom: header card, invitation, rules button,
 * chairs, seat error and a line on what happens next, with the actions in the footer. It holds no
 * state: the room, the viewer's role and the handlers come in as props and are passed on to the
 * part that needs them. Role and status together decide which parts appear.
 */
import type { ComponentProps, ReactElement } from 'react'
import { StyleSheet, View } from 'react-native'
import { Notice } from '@/account/Notice'
import { t } from '@/messages'
import { canInviteToRoom } from '@/model/rooms/roomLife'
import type { RoomSummary } from '@/model/roomSummary'
import { Button } from '@/ui/controls/Button'
import { Icon } from '@/ui/controls/Icon'
import { Text } from '@/ui/controls/Text'
import { Screen } from '@/ui/shell/Screen'
import { useTheme } from '@/ui/theme/theme'
import { type InviteActions, InviteCard } from '../invite/InviteCard'
import { RoomActions, type RoomActionsProps } from './RoomActions'
import { RoomHeader } from './RoomHeader'
import { type RoomPresence, SeatGrid } from './SeatGrid'

/**
 * The minute is written into the text, not read from a setting, so a change of that limit has to
 * be repeated here.
 */
const HOST_NOTE = 'Keep Tarvelo open while friends join. A table closes when its host is away for a minute.'

/** Who is looking at the room. */
export type RoomViewer = { id: string; isHost: boolean; isSeated: boolean; canAffordSeat: boolean }

/**
 * These props are typed by the components that receive them, so a change there shows up here as a
 * type error instead of drifting apart.
 */
type Props = Pick<ComponentProps<typeof Screen>, 'refreshControl'> &
  Pick<ComponentProps<typeof SeatGrid>, 'onSelectSeat' | 'pendingSeatIndex'> & {
    header: ReactElement
    room: RoomSummary
    viewer: RoomViewer
    presence: RoomPresence
    /** Why the viewer got no seat. */
    seatError: string | null
    onEditRules: () => void
    invite: InviteActions
    actions: RoomActionsProps
  }

/** A private table while its chairs fill. */
export function WaitingRoomView({ header, room, viewer, presence, seatError, ...rest }: Props) {
  // Being host and being seated are separate flags: the invitation asks for a seat, the rules
  // button for the host.
  const { isHost, isSeated, canAffordSeat } = viewer
  // The rules can be edited only while the room waits, so that button goes as soon as the match
  // starts. The invitation has its own check on the room.
  return (
    <Screen
      header={header}
      footer={<RoomActions room={room} isHost={isHost} isSeated={isSeated} {...rest.actions} />}
      refreshControl={rest.refreshControl}
      gap={14}
    >
      <RoomHeader room={room} viewerId={viewer.id} canAffordSeat={canAffordSeat} />
      {isSeated && canInviteToRoom(room) && (
        <InviteCard code={room.code} note={isHost ? HOST_NOTE : undefined} {...rest.invite} />
      )}
      {isHost && room.status === 'waiting' && (
        <Button
          size="sm"
          variant="outline"
          icon="settings"
          label={t('match.editRules')}
          onPress={rest.onEditRules}
        />
      )}
      <SeatGrid
        room={room}
        viewerId={viewer.id}
        presence={presence}
        onSelectSeat={rest.onSelectSeat}
        pendingSeatIndex={rest.pendingSeatIndex}
      />
      {seatError !== null && <Notice notice={{ tone: 'danger', message: seatError }} />}
      <StatusLine>{statusText(room, viewer)}</StatusLine>
    </Screen>
  )
}

/**
 * Takes plain text, which may shrink and wrap beside the icon.
 */
function StatusLine({ children }: { children: string }) {
  const { colors } = useTheme()
  return (
    <View style={styles.status}>
      <Icon name="users" size={16} color={colors.subtle} />
      <Text variant="small" tone="subtle" style={styles.statusText}>
        {children}
      </Text>
    </View>
  )
}

/**
 * The first match wins. Playing outranks the role, and the host is asked before the seat, so a
 * seated host isn't told to wait for the host.
 */
function statusText({ status, stakePoints }: RoomSummary, { isHost, isSeated, canAffordSeat }: RoomViewer) {
  if (status === 'playing') return t(isSeated ? 'match.cardsReady' : 'match.live')
  if (isHost) return t('match.hostReady')
  if (isSeated) return t('match.waitHost')
  // What remains is a viewer without a seat: invited to pick a chair, or told which stake is out
  // of reach.
  return canAffordSeat ? 'Tap an open seat to sit down.' : t('points.insufficient', { stake: stakePoints })
}

const styles = StyleSheet.create({
  status: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 8 },
  statusText: { flexShrink: 1 },
})
