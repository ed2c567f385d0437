/*
 * Watches three values of a running match and turns their changes into vibration and spoken text.
 * The viewer's own turn, capture and final result are felt, while captures and opening decisions
 * by any seat are worded by `describeMove` and announced.
 */
import { useChange } from '@/core/hooks/useChange'
import { t } from '@/messages'
import type { RoomSummary } from '@/model/roomSummary'
import { announce } from '@/ui/feedback/announce'
import { haptic } from '@/ui/feedback/haptic'
import type { ChkobbaMatch } from '../match'
import type { ChkobbaMove } from '../matchSchema'

type Options = {
  isMyTurn: boolean
  localSeatIndex: number | null
  match: ChkobbaMatch | null
  room: RoomSummary
}

/** Haptics and screen reader announcements for each move. */
export function useChkobbaFeedback({ isMyTurn, localSeatIndex, match, room }: Options) {
  const move = match?.lastMove ?? null

  useChange(isMyTurn, () => {
    if (isMyTurn) haptic('light')
  })
  // A string compares by value, so a refreshed match object that carries the same move does not
  // count as a new move.
  useChange(move && `${match?.id}:${move.timestamp}:${move.kind}`, () => {
    if (!move) return
    if (move.events.includes('capture') && move.seatIndex === localSeatIndex) haptic('medium')
    const mover = room.seats.find(seat => seat.seatIndex === move.seatIndex)
    announce(describeMove(move, mover?.displayName ?? ''))
  })
  useChange(match && match.status, (status, before) => {
    // Only the step from playing to finished counts; opening a match that is already over stays
    // quiet.
    if (before !== 'playing' || status !== 'finished') return
    const localSeat = room.seats.find(seat => seat.seatIndex === localSeatIndex)
    // Without a local seat the result is also 'warning'.
    haptic(localSeat && localSeat.team === match?.winnerTeam ? 'success' : 'warning')
  })
}

function describeMove({ captureIds, events, kind }: ChkobbaMove, player: string): string | null {
  if (events.includes('capture')) {
    // The played card counts too: a 7 that takes a 3 and a 4 gives 3.
    const count = captureIds.length + 1
    return events.includes('chkobba')
      ? t('chkobba.chkobbaCaptureAnnouncement', { player, count })
      : t('chkobba.captureAnnouncement', { player, count })
  }
  if (kind === 'opening_keep') return t('chkobba.openingKeptAnnouncement', { player })
  if (kind === 'opening_throw') return t('chkobba.openingThrownAnnouncement', { player })
  return null
}
