import { t } from '@/messages'
import { isPlayedSeat } from '@/model/playedSeats'
import type { RoomSummary } from '@/model/roomSummary'
import type { ExitConfirm } from './LeaveQuestion'

type LeftRoom = {
  hostId: RoomSummary['hostId']
  seats: readonly Pick<RoomSummary['seats'][number], 'userId' | 'controlMode' | 'botReason'>[]
}

/** Nobody is left to play on. A bot that holds the seat of a player who left doesn't count. */
export const leaveClosesTable = ({ seats }: LeftRoom, viewerId: string) =>
  !seats.some(seat => seat.userId !== viewerId && isPlayedSeat(seat))

export function leaveConfirm(room: LeftRoom, viewerId: string): ExitConfirm {
  const last = leaveClosesTable(room, viewerId)
  const closes = last && room.hostId === viewerId
  return {
    title: t(last ? 'table.lastHumanLeaveTitle' : 'table.leaveConfirmTitle'),
    description: t(last ? 'table.lastHumanLeaveDescription' : 'table.leaveConfirmDescription'),
    confirmLabel: t(closes ? 'table.close' : 'table.leave'),
    cancelLabel: t('common.cancel'),
  }
}
