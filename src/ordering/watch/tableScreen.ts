import type { RouteParam } from '@/core/routeParam'
import { readTableTokenParam } from '../tableToken'

type Navigator = { routes: readonly { name: string; params?: { token?: RouteParam }; state?: Navigator }[] }

export const isTablePath = (path: string, qrToken: string | null) =>
  qrToken !== null && path.toLowerCase().startsWith(`/order/${qrToken.toLowerCase()}`)

/**
 * Whether the table's screen lies somewhere among the open ones, and no match over it that would end on the way there.
 * The router wraps the root stack in one of its own.
 */
export function holdsTableScreen(navigator: Navigator | undefined, qrToken: string): boolean {
  const routes = navigator?.routes ?? []
  const match = routes.map(({ name }) => name).lastIndexOf('table/[game]/[code]')
  return routes
    .slice(match + 1)
    .some(
      ({ name, params = {}, state }) =>
        (name === 'order/[token]' && readTableTokenParam(params.token) === qrToken) ||
        holdsTableScreen(state, qrToken),
    )
}
