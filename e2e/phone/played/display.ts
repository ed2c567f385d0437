import type { ScriptThread } from './scriptThread'
import { PIXELS_PER_POINT } from './views/layout'
import type { Size } from './views/view'
import type { ViewTree } from './views/viewTree'

/** The status bar above and the gesture bar below, in points. Both stay there when the phone is turned. */
export type Bars = { top: number; bottom: number }

export type Display = ReturnType<typeof createDisplay>

/** The screen's measures, in each of the forms in which the application asks for them. */
export function createDisplay(thread: ScriptThread, tree: ViewTree, bars: Bars) {
  const safeArea = () => ({ insets: { left: 0, right: 0, ...bars }, frame: { x: 0, y: 0, ...tree.screen } })

  function dimensions() {
    const screen = { ...tree.screen, scale: PIXELS_PER_POINT, fontScale: tree.textSize.scale }
    return { window: screen, screen }
  }

  function resize(size: Size) {
    tree.resize(size)
    thread.emit('didUpdateDimensions', dimensions())
  }

  // The application draws nothing until its safe area is known.
  for (const change of ['mounted', 'moved'] as const) {
    tree.on(change, view => {
      if (view.name === 'RNCSafeAreaProvider') tree.sendSoon(view, 'topInsetsChange', safeArea())
    })
  }

  return {
    bars,
    safeArea,
    dimensions,
    turn(sideways: boolean) {
      const { width, height } = tree.screen
      if (sideways !== width > height) resize({ width: height, height: width })
    },
  }
}
