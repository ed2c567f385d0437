/*
 * Watches the turn, the last move and the round's status, and answers their changes with a
 * vibration or a spoken sentence.
 */
import { useChange } from '@/core/hooks/useChange'
import { announce } from '@/ui/feedback/announce'
import { haptic } from '@/ui/feedback/haptic'
import type { RamiMatch } from '../match'
import type { RamiTableView } from './tableView'

/** Haptics and screen reader announcements for each move made since the table opened. */
export function useRamiFeedback(match: RamiMatch | null, view: RamiTableView | null) {
  const move = match?.lastMove
  useChange(view && view.isMyTurn, isMyTurn => {
    if (isMyTurn) haptic('light')
  })
  useChange(
    move ? [match.id, match.roundNumber, move.timestamp, move.kind, move.seatIndex].join(':') : null,
    () => {
      if (view?.recentMove) announce(view.recentMove)
    },
  )
  // The result is felt only when this same round was seen in play before, so a table opened on a
  // finished round stays quiet.
  useChange(match && `${match.roundNumber}:${match.status}`, (_now, before) => {
    if (view?.result && before === `${match?.roundNumber}:playing`) {
      haptic(view.result.won ? 'success' : 'warning')
    }
  })
}
