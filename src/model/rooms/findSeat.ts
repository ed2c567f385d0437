import { TIMED_OUT, withDeadline } from '@/core/deadline'
import { queryClient } from '@/core/queryClient'
import { type ActiveRoom, activeRoomQuery, fetchActiveRoom } from './activeRoom'

/** For this long a join that seems to have failed looks for its seat. */
const SEAT_SEARCH_MS = 5_000

/** A join whose answer is lost may have taken the stake. The player's active room tells whether it did. */
export async function findSeat(
  userId: string | undefined,
  isSeat: (room: ActiveRoom) => boolean,
): Promise<ActiveRoom | null> {
  if (!userId) return null
  // Its retries outlast a short drop of the connection.
  const reading = queryClient.fetchQuery({ ...activeRoomQuery(userId), staleTime: 0 })
  const room = await withDeadline(reading, SEAT_SEARCH_MS).catch(() => null)
  return room && room !== TIMED_OUT && isSeat(room) ? room : null
}

/** The player's active room as the server has it now; undefined when it can't be read in time. */
export async function readSeat(userId: string, ms: number): Promise<ActiveRoom | null | undefined> {
  const reading = fetchActiveRoom(userId, new AbortController().signal)
  const room = await withDeadline(reading, ms).catch(() => undefined)
  return room === TIMED_OUT ? undefined : room
}
