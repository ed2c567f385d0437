import { queryClient } from '@/core/queryClient'
import { pointsKeys } from '../points/gamePoints'
import { roomKeys } from './roomKeys'

/** For after a request that moves a seat and its stake, also a failed one: only its answer may have been lost. */
export function rereadRoomsAndPoints(userId: string | undefined) {
  void queryClient.invalidateQueries({ queryKey: roomKeys.all })
  if (userId) void queryClient.invalidateQueries({ queryKey: pointsKeys.summary(userId), exact: true })
}
