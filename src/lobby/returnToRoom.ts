import { router } from 'expo-router'
import type { ActiveRoom } from '@/model/rooms/activeRoom'

/**
 * Back to the player's seat: at the table, in the waiting room or in the search. No `push`, or a double tap opens two
 * tables of one match. `router.dismissTo` is for screens that may lie over the table itself.
 */
export function returnToRoom({ status, game, code, matchmade }: ActiveRoom, go = router.navigate) {
  if (status === 'playing') go({ pathname: '/table/[game]/[code]', params: { game, code } })
  else go({ pathname: '/match/[code]', params: { code, ...(matchmade && { queue: '1' }) } })
}
