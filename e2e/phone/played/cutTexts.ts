import type { Device } from './device'
import { boxOf, frameOf, holds } from './views/geometry'
import { shownIn } from './views/hitTest'
import { measureText, type TextSize } from './views/measureText'
import { isScroller, isText, lineage, textOf, type View } from './views/view'

/**
 * The texts of the window in front that nobody can read: a box hides a part of them, or they have so little room that
 * words fall apart. A sentence or a name may end in an ellipsis, but no price or other figure.
 */
export const cutTexts = ({ tree, windows }: Device): string[] =>
  shownIn(windows.front)
    .filter(view => isText(view) && (isHidden(view) || isTooNarrow(view, tree.textSize)))
    .map(({ node }) => textOf(node))

/** What a scroller hides can be brought into sight. */
function isHidden(text: View) {
  for (const view of lineage(text.parent)) {
    if (isScroller(view)) return false
    if (view.props.overflow === 'hidden' && !holds(boxOf(view), boxOf(text))) return true
  }
  return false
}

function isTooNarrow(text: View, textSize: TextSize) {
  if (text.props.adjustsFontSizeToFit) return false
  const { width, height } = frameOf(text)
  const whole = { ...text.node, props: { ...text.node.props, numberOfLines: 0 } }
  const needed = measureText(whole, width, textSize)
  return needed.breaksWord || (/^\+?\d/.test(textOf(whole)) && needed.height > height + 1)
}
