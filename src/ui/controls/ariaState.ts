import { type AccessibilityState, Platform } from 'react-native'

/** A browser knows no selected buttons, only pressed ones. A tab is no button: it sets `aria-selected` itself. */
const SELECTED_BUTTON = Platform.OS === 'web' ? 'aria-pressed' : 'aria-selected'

/** A control's state for the screen reader, in the form that phones and browsers read. */
export const ariaState = ({ disabled, busy, selected, checked, expanded }: AccessibilityState) => ({
  'aria-disabled': disabled,
  'aria-busy': busy,
  'aria-checked': checked,
  'aria-expanded': expanded,
  [SELECTED_BUTTON]: selected,
})
