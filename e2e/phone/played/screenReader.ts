import type { Device } from './device'
import { touch } from './finger'
import { boxOf, centreOf } from './views/geometry'
import { shownChildren, viewAt } from './views/hitTest'
import { isControl, lineage, type View } from './views/view'

/** Where VoiceOver or TalkBack stops, but for texts that stand alone: nobody presses these. */
export function stopsIn(device: Device, view = device.windows.front): View[] {
  const { props } = view
  if (props.opacity === 0) return []
  const children = shownChildren(view)
  if (device.system === 'android') {
    if (props.importantForAccessibility === 'no-hide-descendants') return []
    // A stop inside a stop is one of its own.
    return [...(props.accessible ? [view] : []), ...children.flatMap(child => stopsIn(device, child))]
  }
  if (props.accessibilityElementsHidden) return []
  if (props.accessible) return [view]
  const modal = children.findLast(child => child.props.accessibilityViewIsModal)
  return (modal ? [modal] : children).flatMap(child => stopsIn(device, child))
}

/** Whether the system tells the view of a double tap. Any other view it touches in the middle. */
const answers = ({ props }: View, { system }: Device): boolean =>
  system === 'ios' ? props.onAccessibilityTap : props.focusable && !props.accessibilityState?.disabled

/** The control that a double tap presses at this stop. */
export const pressedAt = (device: Device, stop: View): View | undefined =>
  answers(stop, device) ? stop : lineage(viewAt(device.windows.front, centreOf(boxOf(stop)))).find(isControl)

export async function doubleTap(device: Device, stop: View) {
  if (!answers(stop, device)) return touch(device, centreOf(boxOf(stop)))
  device.tree.send(stop, device.system === 'ios' ? 'topAccessibilityTap' : 'topClick', {}, { urgent: true })
}
