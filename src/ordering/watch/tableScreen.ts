import type { RouteParam } from '@/core/routeParam'
import { readTableTokenParam } from '../tableToken'

type Navigator = { routes: readonly { name: string; params?: { token?: RouteParam }; state?: Navigator }[] }

export const isTablePath = (path: string, qrToken: string | null) =>
  qrToken !== null && path.toLowerCase().startsWith(`/order/${qrToken.toLowerCase()}`)

const isCardTable = ({ name }: { name: string }) => /^(match|table)\//.test(name)

/**
 * Whether the table's screen lies somewhere among the open ones, and no card table over it, which would be left on the
 * way there. The router wraps the root stack in one of its own.
 */
export function holdsTableScreen(navigator: Navigator | undefined, qrToken: string): boolean {
  const routes = navigator?.routes ?? []
  return routes
    .slice(routes.map(isCardTable).lastIndexOf(true) + 1)
    .some(
      ({ name, params = {}, state }) =>
        (name === 'order/[token]' && readTableTokenParam(params.token) === qrToken) ||
        holdsTableScreen(state, qrToken),
    )
}
