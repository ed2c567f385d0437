/*
 * Gives the player a light tap when the turn comes round, and for each new move a haptic and a
 * spoken announcement. Both hang on a value handed to useChange, so a render that changes neither
 * stays silent.
 */
import { useChange } from '@/core/hooks/useChange'
import type { RoomSummary } from '@/model/roomSummary'
import { announce } from '@/ui/feedback/announce'
import { haptic } from '@/ui/feedback/haptic'
import { type BeloteMatch, isBeloteTurnPhase } from '../match'
import { beloteActionFeedback } from './feedback'

type Options = { localSeatIndex: number | null; match: BeloteMatch | null; room: RoomSummary }

/** Haptics and screen reader announcements for each move made since the table opened. */
export function useBeloteFeedback({ localSeatIndex, match, room }: Options) {
  const isMyTurn =
    match && localSeatIndex !== null && isBeloteTurnPhase(match.phase) && match.turnSeat === localSeatIndex
  const action = match?.lastAction

  useChange(isMyTurn, () => {
    // The value also changes when the turn ends, which must not be felt.
    if (isMyTurn) haptic('light')
  })
  useChange(
    action ? `${match.roundNumber}:${action.timestamp}:${action.kind}:${action.seatIndex}` : null,
    () => {
      if (!match) return
      const feedback = beloteActionFeedback({ localSeatIndex, match, room })
      if (feedback.haptic) haptic(feedback.haptic)
      announce(feedback.announcement)
    },
  )
}
