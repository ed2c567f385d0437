import { frameOf, fromScreen } from './geometry'
import { isWindow, isScroller, type Point, type View } from './view'

const isRoute = (view: View) => /^RNS(Modal)?Screen$/.test(view.name)

/** Not so a tab that isn't chosen, or a route that another one covers. */
function isShown(view: View): boolean {
  if (view.props.display === 'none') return false
  if (!isRoute(view)) return true
  const { name, children } = view.parent!
  const above = name === 'RNSScreenStack' ? children.slice(children.indexOf(view) + 1) : []
  return view.props.activityState !== 0 && above.length === 0
}

export const shownChildren = (view: View) =>
  view.children.filter(child => child.yoga && !isWindow(child) && isShown(child))

/** The view and all that it shows, without the windows that open from it. */
export const shownIn = (view: View): View[] => [view, ...shownChildren(view).flatMap(shownIn)]

/** The view on which a finger lands at this point of the screen. */
export function viewAt(view: View, point: Point): View | undefined {
  const { pointerEvents = 'auto', overflow } = view.props
  if (pointerEvents === 'none' || !isShown(view)) return
  const isInside = isWithin(view, fromScreen(view, point))
  if (!isInside && (overflow === 'hidden' || isScroller(view))) return
  if (pointerEvents !== 'box-only' && isLayer(view)) {
    for (const child of backToFront(view).toReversed()) {
      const hit = viewAt(child, point)
      if (hit) return hit
    }
  }
  return isInside && pointerEvents !== 'box-none' && (isLayer(view) || isPainted(view)) ? view : undefined
}

function isWithin(view: View, { x, y }: Point) {
  const { hitSlop } = view.props
  const slop = (side: string): number => (typeof hitSlop === 'number' ? hitSlop : (hitSlop?.[side] ?? 0))
  const { width, height } = frameOf(view)
  return x >= -slop('left') && y >= -slop('top') && x < width + slop('right') && y < height + slop('bottom')
}

/** Unlike in a browser, a plain view does not keep its children's `zIndex` to itself: they join the layer around. */
function backToFront(layer: View): View[] {
  const members = (view: View): View[] =>
    shownChildren(view).flatMap(child => (isLayer(child) ? [child] : [child, ...members(child)]))
  return members(layer).toSorted((one, other) => (one.props.zIndex ?? 0) - (other.props.zIndex ?? 0))
}

const layerProps =
  /^(nativeID|accessible|accessibilityElementsHidden|elevation|on\w*(Touch|Pointer|Responder)\w*)$/

function isLayer({ name, props }: View): boolean {
  return (
    name !== 'RCTView' ||
    props.collapsable === false ||
    typeof props.zIndex === 'number' ||
    props.transform?.length > 0 ||
    props.isolation === 'isolate' ||
    (props.opacity ?? 1) !== 1 ||
    (props.overflow ?? 'visible') !== 'visible' ||
    ['none', 'box-only'].includes(props.pointerEvents) ||
    Object.keys(props).some(prop => props[prop] && layerProps.test(prop))
  )
}

/** A view that is neither a layer nor painted only serves the layout: the phone never makes it. */
const isPainted = ({ props }: View) =>
  props.backgroundColor >>> 24 > 0 || props.borderWidth > 0 || props.boxShadow?.length > 0
