import { t } from '@/messages'
import type { RoomEndReason, RoomSummary } from '../roomSummary'

type Status = RoomSummary['status']

export const liveRoomStatuses = ['waiting', 'matchmaking', 'playing'] as const satisfies Status[]

export const isRoomOver = (status: Status): boolean => status === 'finished' || status === 'cancelled'

/** A quick match. The queue may not have set the time yet at which it fills the table. */
export const isMatchmade = ({ status, fillAt }: Pick<RoomSummary, 'status' | 'fillAt'>): boolean =>
  Boolean(fillAt) || status === 'matchmaking'

/** Matchmade tables fill by themselves and take no invitations. */
export const canInviteToRoom = (room: Pick<RoomSummary, 'status' | 'fillAt'>): boolean =>
  room.status === 'waiting' && !room.fillAt

/** Why the room closed under the player. */
export function closedRoomMessage(reason?: RoomEndReason | null): string {
  switch (reason) {
    case 'host_closed':
      return t('table.hostClosedTitle')
    case 'player_left':
      return t('table.playerLeftTitle')
    case 'abandoned':
      return t('table.abandonedTitle')
    case 'completed':
      return 'This table is over.'
    default:
      return 'This table has closed.'
  }
}

const statusLabels: Record<Status, string> = {
  waiting: 'Waiting',
  matchmaking: 'Matchmaking',
  playing: t('table.liveRoom'),
  finished: 'Finished',
  cancelled: 'Closed',
}

export const roomStatusLabel = (status: Status): string => statusLabels[status]
