/*
 * Joins three sides: worklets in the UI engine, the view tree, and the module proxy that the
 * script engine calls. Style updates go from a worklet through `_updateProps` to `tree.animate`.
 * Layout animations are first registered in batches, then looked up when the tree reports a view
 * as mounted, moved or removed. Events of a view come in through `send`, which runs the registered
 * worklets on the UI engine.
 */
import { played, silent } from '../modules/registry'
import type { ScriptThread } from '../scriptThread'
import { nodeBehind } from '../views/renderer'
import type { Props, View } from '../views/view'
import type { ViewTree } from '../views/viewTree'
import { unpack } from './crossing'
import type { UiThread } from './uiThread'

export type Animations = ReturnType<typeof installAnimations>

const [ENTERING, EXITING, MOVING] = [1, 2, 3]

/**
 * The native half of Reanimated. Animated styles reach their views. The worklets of layout animations run, but
 * move nothing; CSS animations are taken and not played.
 */
export function installAnimations(thread: ScriptThread, ui: UiThread, tree: ViewTree) {
  const listeners = new Map<number, { worklet: object; event: string; tag: number }>()
  const layoutAnimations = new Map<string, object | undefined>()
  let lastListenerId = 0

  Object.assign(ui.realm, {
    ...silent('_maybeFlushUIUpdatesQueue _notifyAboutProgress _notifyAboutEnd _dispatchCommand'),
    _getAnimationTimestamp: () => performance.now(),
    _updateProps(changes: { shadowNodeWrapper: object; updates: Props }[]) {
      for (const { shadowNodeWrapper, updates } of changes) {
        // The wrapper is a copy made in the UI engine; `record` in the crossing hands `nodeBehind`
        // on to such copies, and without that link this lookup would throw.
        tree.animate(nodeBehind.get(shadowNodeWrapper)!.tag, updates)
      }
    },
  })

  function startLayoutAnimation(view: View, kind: number) {
    // A view has no tag yet when it asks for its entrance.
    const animation = layoutAnimations.get(`${kind === ENTERING ? view.props.nativeID : view.tag} ${kind}`)
    // A batch entry without a config is stored as undefined, so it switches an earlier animation
    // off and ends here.
    if (!animation || !view.frame) return
    const { x, y, width, height } = view.frame
    const measures = {
      OriginX: x,
      OriginY: y,
      GlobalOriginX: x,
      GlobalOriginY: y,
      Width: width,
      Height: height,
    }
    const values: Props = { windowWidth: tree.screen.width, windowHeight: tree.screen.height }
    // Start and goal are equal because nothing is to move: a view at x 10 gets both
    // `currentOriginX` and `targetOriginX` as 10.
    for (const [name, value] of Object.entries(measures))
      values[`current${name}`] = values[`target${name}`] = value
    // The measures are taken at the event, but the worklet is unpacked and started in a later
    // turn, outside the tree's own change.
    ui.soon(() => ui.realm.LayoutAnimationsManager.start(view.tag, kind, values, unpack(animation, ui.realm)))
  }
  tree.on('mounted', view => startLayoutAnimation(view, ENTERING))
  tree.on('moved', view => startLayoutAnimation(view, MOVING))
  tree.on('removed', view => startLayoutAnimation(view, EXITING))

  const bridge = played(thread, 'Reanimated', {
    ...silent('registerCSSKeyframes unregisterCSSKeyframes applyCSSAnimations unregisterCSSAnimations'),
    ...silent('runCSSTransition unregisterCSSTransition setViewStyle setShouldAnimateExitingForTag'),
    ...silent('markNodeAsRemovable unmarkNodeAsRemovable setDynamicFeatureFlag setCSSEventHandler'),
    getStaticFeatureFlag: (name: string) => name === 'EXPERIMENTAL_CSS_ANIMATIONS_FOR_SVG_COMPONENTS',
    registerEventHandler(worklet: object, event: string, tag: number) {
      listeners.set(++lastListenerId, { worklet, event, tag })
      return lastListenerId
    },
    unregisterEventHandler: (id: number) => listeners.delete(id),
    configureLayoutAnimationBatch(batch: { viewTag: number; type: number; config?: object }[]) {
      for (const { viewTag, type, config } of batch) layoutAnimations.set(`${viewTag} ${type}`, config)
    },
  })

  return {
    module: {
      installTurboModule() {
        Object.assign(thread.realm, { __reanimatedModuleProxy: bridge, _REANIMATED_IS_REDUCED_MOTION: false })
        return true
      },
    },
    /** Gives an event of a view to the worklets that listen for it. */
    send({ tag }: View, event: string, fields: object) {
      // The name joins tag and event, so `onScroll` of view 12 becomes `12onScroll`.
      const payload = JSON.stringify({ ...fields, eventName: `${tag}${event}` })
      for (const listener of listeners.values()) {
        if (listener.tag !== tag || listener.event !== event) continue
        // Parsing anew for each listener gives every worklet its own object, built from the UI
        // engine's prototypes.
        ui.run(() => unpack(listener.worklet, ui.realm)(performance.now(), ui.realm.JSON.parse(payload)))
      }
    },
  }
}
