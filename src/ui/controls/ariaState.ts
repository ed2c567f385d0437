import type { AccessibilityState } from 'react-native'

/** A control's state for the screen reader, in the one form that phones and browsers both read. */
export const ariaState = ({ disabled, busy, selected, checked, expanded }: AccessibilityState) => ({
  'aria-disabled': disabled,
  'aria-busy': busy,
  'aria-selected': selected,
  'aria-checked': checked,
  'aria-expanded': expanded,
})
