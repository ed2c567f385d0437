import { playAgainInput } from '@/matchmaking/queue/queueRules'
import { useJoinQueue } from '@/matchmaking/queue/useJoinQueue'
import type { RoomSummary } from '@/model/roomSummary'
import type { PlayAgain } from '@/table/tableController'

/** Another table of the same kind after a quick match; null at a friends' table, which has no queue. */
export function usePlayAgain(room: RoomSummary, viewerId: string): PlayAgain | null {
  const { join, pending, error } = useJoinQueue()
  const input = playAgainInput(room, viewerId)
  return input && { start: () => join(input, { replace: true }), pending, error }
}
