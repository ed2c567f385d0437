import type { Animations } from '../uiThread/animations'
import { fromScreen } from '../views/geometry'
import { lineage, type Point, type Props, type View } from '../views/view'
import type { ViewTree } from '../views/viewTree'
import { silent } from './registry'

export type Gestures = ReturnType<typeof createGestures>

const [UNDETERMINED, BEGAN, ACTIVE, ENDED] = [0, 2, 4, 5]

/** How far along its way the finger is at each report of a drag. */
const reports = [
  { way: 0, oldState: UNDETERMINED, state: BEGAN },
  { way: 0.1, oldState: BEGAN, state: ACTIVE },
  { way: 0.5, state: ACTIVE },
  { way: 1, state: ACTIVE },
  { way: 1, oldState: ACTIVE, state: ENDED },
]

/** The native half of the gesture library. The innermost pan gets a drag: none competes with another. */
export function createGestures(tree: ViewTree, animations: Animations) {
  const handlers = new Map<number, { kind: string; config: Props }>()

  const panOf = ({ props }: View): number | undefined =>
    props.handlerTags?.find((tag: number) => {
      const handler = handlers.get(tag)
      return handler?.kind === 'PanGestureHandler' && handler.config.enabled !== false
    })

  return {
    module: {
      ...silent('flushOperations configureRelations updateGestureHandlerConfig attachGestureHandler'),
      installUIRuntimeBindings: () => true,
      createGestureHandler: (kind: string, tag: number, config: Props) =>
        void handlers.set(tag, { kind, config }),
      setGestureHandlerConfig: (tag: number, config: Props) =>
        Object.assign(handlers.get(tag) ?? {}, { config }),
      dropGestureHandler: (tag: number) => handlers.delete(tag),
    },

    /** The view whose pan would get a drag that begins on the given one. */
    detectorOf: (view: View) => lineage(view).find(holder => panOf(holder) !== undefined),

    /** Reports a drag, and pauses after each report. */
    *drag(detector: View, from: Point, to: Point) {
      const handlerTag = panOf(detector)!
      for (const { way, ...states } of reports) {
        const [translationX, translationY] = [(to.x - from.x) * way, (to.y - from.y) * way]
        const finger = { x: from.x + translationX, y: from.y + translationY }
        const handlerData = {
          ...fromScreen(detector.children[0], finger),
          absoluteX: finger.x,
          absoluteY: finger.y,
          translationX,
          translationY,
          velocityX: 0,
          velocityY: 0,
        }
        const kind = states.oldState === undefined ? 'Event' : 'StateChange'
        const event = { handlerTag, handlerData, ...states }
        if (handlers.get(handlerTag)?.config.dispatchesReanimatedEvents) {
          animations.send(detector, `onGestureHandlerReanimated${kind}`, event)
        } else {
          tree.send(detector, `topGestureHandler${kind}`, event, { urgent: true })
        }
        yield
      }
    },
  }
}
