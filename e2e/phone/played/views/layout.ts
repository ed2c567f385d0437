import Yoga, { Errata, MeasureMode } from 'yoga-layout'
import { layoutStyles } from './layoutStyles'
import { measureText, scalesOf, type TextSize } from './measureText'
import { isWindow, isText, isTextInput, type Props, type Size, type View } from './view'

export const PIXELS_PER_POINT = 3

const config = Yoga.Config.create()
// React Native keeps the layout's old faults, which applications rely on.
config.setErrata(Errata.All)
config.setPointScaleFactor(PIXELS_PER_POINT)

/** How big a view is that has a content of its own instead of children. */
function contentSizeOf(view: View): ((room: number, textSize: TextSize) => Size) | undefined {
  if (isText(view)) return (room, textSize) => measureText(view.node, room, textSize)
  if (isTextInput(view)) {
    return (_room, textSize) => ({
      width: 40,
      height: 1.3 * scalesOf(view.props, textSize).letters * (view.props.fontSize ?? 14),
    })
  }
  if (/Switch/.test(view.name)) return () => ({ width: 48, height: 28 })
  if (/ProgressBar/.test(view.name)) return () => ({ width: 20, height: 20 })
}

export const laysOutChildren = (view: View) =>
  view.yoga !== null && !contentSizeOf(view) && !/SvgView/.test(view.name)

export function createLayoutNode(view: View, textSize: TextSize) {
  const node = Yoga.Node.create(config)
  const measure = contentSizeOf(view)
  if (measure) {
    node.setMeasureFunc((room, mode) => measure(mode === MeasureMode.Undefined ? Infinity : room, textSize))
  }
  return node
}

/** What the native component sets by itself. */
function ownStyleOf(view: View, screen: Size): Props {
  if (isWindow(view)) return { position: 'absolute', ...screen }
  return view.name === 'RNGestureHandlerDetector' ? { display: 'contents' } : {}
}

/** Hands the view's styles to the layout, and gives the names of those that it can't read. */
export function restyle(view: View, screen: Size): string[] {
  // A style that is gone must fall back to its default, so all are set on a blank node.
  const blank = Yoga.Node.create(config)
  const unread: string[] = []
  for (const [name, value] of Object.entries({ ...view.props, ...ownStyleOf(view, screen) })) {
    if (value !== null && value !== undefined && layoutStyles[name]?.(blank, value) === false)
      unread.push(name)
  }
  view.yoga!.copyStyle(blank)
  blank.free()
  if (contentSizeOf(view)) view.yoga!.markDirty()
  return unread
}
