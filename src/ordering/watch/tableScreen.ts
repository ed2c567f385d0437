type Navigator = { routes: readonly { name: string; params?: object; state?: Navigator }[] }

export const isTablePath = (path: string, qrToken: string | null) =>
  qrToken !== null && path.toLowerCase().startsWith(`/order/${qrToken.toLowerCase()}`)

/** Whether the table's screen lies somewhere among the open ones. The router wraps the root stack in one of its own. */
export const holdsTableScreen = (navigator: Navigator | undefined, qrToken: string): boolean =>
  navigator?.routes.some(
    ({ name, params = {}, state }) =>
      (name === 'order/[token]' && 'token' in params && params.token === qrToken) ||
      holdsTableScreen(state, qrToken),
  ) ?? false
