import { router, useNavigation } from 'expo-router'
import type { RoomSummary } from '../roomSummary'

/**
 * Opens the player's table as soon as its match begins: the stake is on it. It takes the place of the calling screen,
 * or lies over whatever is in front of that, which may hold a half-written order.
 */
export function useOpenOwnTable() {
  const navigation = useNavigation()
  return ({ game, code }: Pick<RoomSummary, 'game' | 'code'>) => {
    const table = { pathname: '/table/[game]/[code]', params: { game, code } } as const
    if (navigation.isFocused()) return router.replace(table)
    // A notification may have led there already.
    const isOpen = navigation
      .getState()
      ?.routes.some(
        ({ name, params }) =>
          name === 'table/[game]/[code]' && params && 'code' in params && params.code === code,
      )
    if (!isOpen) router.push(table)
  }
}
