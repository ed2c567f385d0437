import { type MessageKey, t } from '@/messages'
import { isSeatedAt } from '@/model/rooms/roomSeats'
import type { RoomSummary } from '@/model/roomSummary'
import type { ExitConfirm } from '@/table/LeaveQuestion'

/** How far a player is on the way from the queue to the table. */
export type SearchPhase = 'searching' | 'seating' | 'ready' | 'lost'

type Search = {
  evicted: boolean
  /** The time has come at which the server fills the table. */
  fillDue: boolean
  leaving: boolean
  /** The table has started, and everybody at it has been shown. */
  seated: boolean
  seatedHere: boolean
  status: RoomSummary['status']
}

export function searchPhase({ evicted, fillDue, leaving, seated, seatedHere, status }: Search): SearchPhase {
  const open = status === 'matchmaking' || status === 'playing'
  // A seat that is being given up is not lost.
  if (!leaving && (evicted || !seatedHere || !open)) return 'lost'
  if (seated) return 'ready'
  return status === 'playing' || (status === 'matchmaking' && fillDue) ? 'seating' : 'searching'
}

const headlines: Record<SearchPhase, MessageKey> = {
  searching: 'matchmaking.searching',
  seating: 'matchmaking.seating',
  ready: 'matchmaking.ready',
  lost: 'matchmaking.evictedTitle',
}

export const searchHeadline = (phase: SearchPhase): string => t(headlines[phase])

export const leaveQueueConfirm = (): ExitConfirm => ({
  title: 'Leave the queue?',
  description: 'You give up your seat, and your stake comes back to you.',
  confirmLabel: t('matchmaking.leave'),
  cancelLabel: t('common.cancel'),
})

/**
 * What closing the sheet means for the search in it: give up the seat, stay because the table is opening, or just
 * close.
 */
export function searchCloseAction(
  room: Pick<RoomSummary, 'seats' | 'status'> | null | undefined,
  userId: string,
): 'leave' | 'stay' | 'close' {
  // The player has a seat, although the room has not been read yet.
  if (!room) return 'leave'
  if (!isSeatedAt(room, userId)) return 'close'
  if (room.status === 'playing') return 'stay'
  return room.status === 'matchmaking' ? 'leave' : 'close'
}
