import { useDeferredValue } from 'react'
import type { TableController } from './tableController'
import { type TableActions, useSteadyActions } from './useSteadyActions'
import { useSteadyView } from './useSteadyView'

/**
 * The controller as a table draws it. A change renders only what it has changed, and at low priority: in slices between
 * frames. So the table is a moment behind its match, and an action may come from a button that is about to go.
 */
export function useDrawnController<View, Actions extends TableActions>(
  controller: TableController<View, Actions>,
): TableController<View, Actions> {
  const actions = useSteadyActions(controller.actions)
  const { error, pending, view } = useDeferredValue(controller)
  return { actions, error, pending, view: useSteadyView(view) }
}
