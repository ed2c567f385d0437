import { router } from 'expo-router'
import type { ActiveRoom } from '@/model/rooms/activeRoom'

/** Back to the player's seat: at the table, in the waiting room or in the search. */
export function returnToRoom({ status, game, code, matchmade }: ActiveRoom) {
  if (status === 'playing') router.push({ pathname: '/table/[game]/[code]', params: { game, code } })
  else router.push({ pathname: '/match/[code]', params: { code, ...(matchmade && { queue: '1' }) } })
}
