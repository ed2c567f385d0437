import { type Ref, useImperativeHandle, useLayoutEffect, useRef } from 'react'
import type { HostInstance } from 'react-native'

/** A browser's pressable overwrites `aria-disabled`, and its buttons lose every press with it. So it is set here. */
export function useSaidDisabled(disabled: boolean, ref?: Ref<HostInstance>) {
  const button = useRef<HostInstance & HTMLElement>(null)
  useImperativeHandle(ref, () => button.current!, [])
  useLayoutEffect(() => {
    button.current!.ariaDisabled = String(disabled)
    button.current!.style.cursor = disabled ? 'default' : ''
  }, [disabled])
  return { tabIndex: disabled ? (-1 as const) : undefined, ref: button }
}
