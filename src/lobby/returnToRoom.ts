import { router } from 'expo-router'
import type { ActiveRoom } from '@/model/rooms/activeRoom'

/** Back to the player's seat: at the table, in the waiting room or in the search. */
export function returnToRoom({ status, game, code, matchmade }: ActiveRoom) {
  // The second touch of a double tap would "push" another table of the same match.
  if (status === 'playing') router.navigate({ pathname: '/table/[game]/[code]', params: { game, code } })
  else router.navigate({ pathname: '/match/[code]', params: { code, ...(matchmade && { queue: '1' }) } })
}
