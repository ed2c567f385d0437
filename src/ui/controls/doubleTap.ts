import { useId } from 'react'
import type { GestureResponderEvent } from 'react-native'

const WITHIN_MS = 350
const WITHIN_PX = 12

/** The last touch that counted. A keyboard or a screen reader presses at no place. */
let last = { control: '', at: 0, x: NaN, y: NaN }

/**
 * Tells whether a press was meant for this control. The second touch of a double tap was not, if the first one has put
 * another control under the finger. Controls of one `group` stay where they are: there each touch is meant.
 */
export function useMeantPress(group?: string) {
  const own = useId()
  const control = group ?? own
  return ({ nativeEvent, timeStamp }: GestureResponderEvent): boolean => {
    // A browser presses a tab or radio button with the key's own event, which has no `nativeEvent`. Of a key's click it
    // says that it was none of a mouse or finger, and gives it a place all the same.
    if (!nativeEvent || ('detail' in nativeEvent && nativeEvent.detail === 0)) return true
    const { pageX: x, pageY: y } = nativeEvent
    // A phone tells here when the finger came, however busy it was; a browser does so in `timeStamp`.
    const at = nativeEvent.timestamp ?? timeStamp
    const isSecond = Math.abs(at - last.at) < WITHIN_MS && Math.hypot(x - last.x, y - last.y) < WITHIN_PX
    if (isSecond && control !== last.control) return false
    last = { control, at, x, y }
    return true
  }
}
