import { router, useNavigation } from 'expo-router'
import { isScreenOfRoom } from '@/model/rooms/roomOnScreen'
import type { RoomSummary } from '@/model/roomSummary'
import { useWhenInFront } from './useWhenInFront'

const TABLE = '/table/[game]/[code]'

/**
 * Opens the player's table in place of the calling screen. The stake is on it, so it waits for no other screen: it lies
 * over whatever is in front, which may hold a half-written order. Only who is leaving is not called from there.
 */
export function useOpenOwnTable() {
  const navigation = useNavigation()
  const whenInFront = useWhenInFront()
  return ({ game, code }: Pick<RoomSummary, 'game' | 'code'>, isLeaving = false) => {
    const table = { pathname: TABLE, params: { game, code } } as const
    if (!navigation.isFocused() && !isLeaving) {
      const routes = navigation.getState()?.routes ?? []
      const tables = routes.filter(({ name }) => `/${name}` === TABLE)
      // A notification may have led there already.
      const isOpen = tables.some(route => isScreenOfRoom(route, code))
      // A friend's game that is being watched must not go on beneath.
      const isWatching = tables.length > 0 && tables.at(-1) === routes.at(-1)
      if (!isOpen) (isWatching ? router.replace : router.push)(table)
    }
    whenInFront(() => router.replace(table))
  }
}
