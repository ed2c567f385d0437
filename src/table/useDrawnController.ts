import { startTransition, useLayoutEffect, useRef, useState } from 'react'
import type { CatchUp } from '@/ui/controls/TimelyPressable'
import type { TableController } from './tableController'
import { type TableActions, useSteadyActions } from './useSteadyActions'
import { useSteadyView } from './useSteadyView'

/**
 * The controller as a table draws it. A change renders only what it has changed, and at low priority: in slices between
 * frames. So the table is a moment behind its match, until a press asks it to catch up. A busy phone hands over several
 * touches at once: each waits until what the one before it has set is drawn.
 */
export function useDrawnController<View, Actions extends TableActions>(
  controller: TableController<View, Actions>,
): TableController<View, Actions> & { catchUp: CatchUp } {
  const actions = useSteadyActions(controller.actions)
  const [drawn, draw] = useState({ controller })
  const waiting = useRef<(() => void)[]>([])
  const drawNow = useRef<(() => void) | null>(null)

  useLayoutEffect(() => {
    if (drawn.controller === controller) {
      drawNow.current = null
      waiting.current.shift()?.()
      return
    }
    drawNow.current = () => draw({ controller })
    if (waiting.current.length > 0) draw({ controller })
    else startTransition(() => draw({ controller }))
  }, [controller, drawn])

  const catchUp: CatchUp = press => {
    const act = () => {
      // Rendered together with all that the press sets.
      draw(held => ({ ...held }))
      drawNow.current = () => {}
      press()
    }
    if (!drawNow.current) return act()
    // React takes fifty drawings in a row for an endless loop.
    if (waiting.current.length < 10) waiting.current.push(act)
    drawNow.current()
  }

  const { error, pending, view } = drawn.controller
  return { actions, catchUp, error, pending, view: useSteadyView(view) }
}
