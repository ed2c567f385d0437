import type { Ref } from 'react'
import type { HostInstance } from 'react-native'

/** Tells only the screen reader that a pressable is disabled: presses still reach it. */
export const useSaidDisabled = (disabled: boolean, ref?: Ref<HostInstance>) => ({
  'aria-disabled': disabled,
  android_disableSound: disabled,
  ref,
})
