import { useLayoutEffect, useState } from 'react'

export type TableActions = Partial<Record<string, (...args: never[]) => unknown>>

/**
 * A controller makes its actions anew with every move, which would render each button and card that holds one. These
 * are stable, and call the newest. An action that is missing at first stays missing.
 */
export function useSteadyActions<Actions extends TableActions>(actions: Actions): Actions {
  const [{ steady, follow }] = useState(() => relay(actions))
  useLayoutEffect(() => follow(actions))
  return steady
}

function relay<Actions extends TableActions>(first: Actions) {
  let newest = first
  const lasting = Object.entries(first).map(([name, action]) => [
    name,
    action && ((...args: never[]) => newest[name]?.(...args)),
  ])
  return {
    steady: Object.fromEntries(lasting) as Actions,
    follow(actions: Actions) {
      newest = actions
    },
  }
}
