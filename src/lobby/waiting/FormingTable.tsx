/*
 * Connects a room that is still filling up to its view. From the room, the viewer's id and the
 * points balance it works out what the viewer may do, and gives the view its handlers accordingly.
 * Requests go through the actions from the parent, which also hold their pending flags and errors.
 * The only state here is which sheet is open.
 */
import { router } from 'expo-router'
import { useState } from 'react'
import { t } from '@/messages'
import { canAffordSeat } from '@/model/points/tableStake'
import { useGamePoints } from '@/model/points/useGamePoints'
import { isSeatedAt } from '@/model/rooms/roomSeats'
import type { RoomSummary } from '@/model/roomSummary'
import { usePullToRefresh } from '@/ui/feedback/usePullToRefresh'
import { AppHeader } from '@/ui/shell/AppHeader'
import { KeepScreenOn } from '@/ui/shell/KeepScreenOn'
import { InviteQrSheet } from '../invite/InviteQrSheet'
import { useRoomInvite } from '../invite/useRoomInvite'
import { CloseTableSheet } from './CloseTableSheet'
import { EditRulesSheet } from './EditRulesSheet'
import type { RoomPresence } from './SeatGrid'
import type { RoomActionsState } from './useRoomActions'
import { WaitingRoomView } from './WaitingRoomView'

type Props = {
  room: RoomSummary
  viewerId: string
  presence: RoomPresence
  actions: RoomActionsState
  onRefresh: () => Promise<unknown>
}

/** The room on screen, with the sheets that open over it. */
export function FormingTable({ room, viewerId, presence, actions, onRefresh }: Props) {
  // One value for all three sheets, so two can never be open at once.
  const [sheet, setSheet] = useState<'qr' | 'rules' | 'close' | null>(null)
  const points = useGamePoints()
  const invite = useRoomInvite(room)
  // The points are read again along with the room, because the balance helps to decide whether the
  // viewer may sit.
  const refreshControl = usePullToRefresh(() => Promise.all([onRefresh(), points.refetch()]))
  const hideSheet = () => setSheet(null)

  const { code, game, status } = room
  const isSeated = isSeatedAt(room, viewerId)
  // Derived on each render, so a new host or a changed seat takes effect with the next room data.
  // The balance is null until the points have loaded.
  const viewer = {
    id: viewerId,
    isHost: room.hostId === viewerId,
    isSeated,
    canAffordSeat: canAffordSeat(room, { seated: isSeated, gamePoints: points.data?.balance ?? null }),
  }
  // When this is false the view gets no seat handler at all, instead of one that does nothing.
  const maySit = status === 'waiting' && viewer.canAffordSeat
  // The rules sheet is mounted only while it is open, for the host of a waiting room. It
  // disappears, unsaved edits included, as soon as the room stops waiting. The other two sheets
  // stay mounted and are shown through visible.
  return (
    <>
      {isSeated && status === 'waiting' && <KeepScreenOn waiting />}
      <WaitingRoomView
        header={<RoomTitle room={room} />}
        room={room}
        viewer={viewer}
        presence={presence}
        onSelectSeat={maySit ? seatIndex => actions.takeSeat(seatIndex, room) : undefined}
        pendingSeatIndex={actions.pendingSeatIndex}
        seatError={actions.seatError}
        invite={{
          onShare: invite.share,
          onCopyCode: invite.copyCode,
          onShowQr: () => setSheet('qr'),
        }}
        onEditRules={() => setSheet('rules')}
        actions={{
          startPending: actions.startPending,
          exitPending: actions.exitPending,
          onStart: () => actions.start(room),
          onLeave: actions.leave,
          // The error of an earlier attempt is dropped first, or the sheet would open with it. On
          // confirming, hideSheet is handed to the close action, not called at once, so that the
          // sheet can stay and show a new error.
          onClose: () => {
            actions.forgetCloseError()
            setSheet('close')
          },
          // A replace, so that going back from the table does not lead to the waiting room.
          onEnterTable: () => router.replace({ pathname: '/table/[game]/[code]', params: { game, code } }),
        }}
        refreshControl={refreshControl}
      />
      <InviteQrSheet
        visible={sheet === 'qr'}
        code={code}
        url={invite.url}
        onClose={hideSheet}
        onCopyLink={invite.copyLink}
      />
      <CloseTableSheet
        visible={sheet === 'close'}
        pending={actions.exitPending}
        error={actions.closeError}
        onCancel={hideSheet}
        onConfirm={() => actions.close(hideSheet)}
      />
      {sheet === 'rules' && viewer.isHost && status === 'waiting' && (
        <EditRulesSheet room={room} onClose={hideSheet} />
      )}
    </>
  )
}

/** A quick match shows no room code, since nobody can be invited to it. */
function RoomTitle({ room: { code, game, fillAt } }: { room: RoomSummary }) {
  // The game's name is the title of a quick match, and otherwise the subtitle below the room code.
  const name = t(`game.${game}`)
  return fillAt ? <AppHeader title={name} /> : <AppHeader title={t('table.room', { code })} subtitle={name} />
}
