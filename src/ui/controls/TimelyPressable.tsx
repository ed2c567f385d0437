import { type ComponentProps, createContext, use, useLayoutEffect, useRef } from 'react'
import { type GestureResponderEvent, Platform, Pressable } from 'react-native'
import { useLatest } from '@/core/hooks/useLatest'
import { useSaidDisabled } from '@/platform/saidDisabled'
import { useMeantPress } from './doubleTap'

type Props = ComponentProps<typeof Pressable>

/** Narrow controls side by side, which a press neither moves nor replaces, share a `touchGroup`. */
type TimelyProps = Props & { touchGroup?: string }

/** Draws everything that is due, and then acts. */
export type CatchUp = (act: () => void) => void

/** Given where the screen is drawn a moment behind what it shows. */
export const CatchUpContext = createContext<CatchUp | undefined>(undefined)

/** Acts if it is allowed by the time that everything is drawn, whatever the player saw when the finger came down. */
export function useTimelyAction(allowed: boolean) {
  const catchUp = use(CatchUpContext)
  const allowedNow = useRef(false)
  useLayoutEffect(() => {
    allowedNow.current = allowed
    return () => {
      allowedNow.current = false
    }
  }, [allowed])

  return (act: () => void) => {
    const judge = () => {
      if (allowedNow.current) act()
    }
    if (catchUp) catchUp(judge)
    else judge()
  }
}

/**
 * A pressable that loses no press where the screen is drawn late: `disabled` is judged when all is drawn. Two controls
 * that take each other's place need a `key` each, or a press on the one that is gone is judged by the other.
 */
export function TimelyPressable({ onPress, touchGroup, ...rest }: TimelyProps) {
  const isMeant = useMeantPress(touchGroup)
  const Control = use(CatchUpContext) ? JudgedPressable : Pressable
  return <Control {...rest} onPress={event => isMeant(event) && onPress?.(event)} />
}

function JudgedPressable({ disabled, onPress, ref, style, ...rest }: Props) {
  const off = disabled ?? false
  const whenEnabled = useTimelyAction(!off)
  // What the press does is judged then too.
  const act = useLatest((event: GestureResponderEvent) => onPress?.(event))
  const press = (event: GestureResponderEvent) => whenEnabled(() => act(event))
  return (
    <Pressable
      {...rest}
      {...useSaidDisabled(off, ref)}
      // A control may be called disabled and take presses. Android would not deliver them.
      {...(Platform.OS === 'ios' && rest['aria-disabled'] && { 'aria-disabled': true })}
      onPress={press}
      // VoiceOver would touch the control's middle, where the next card of a hand may lie. It does send an event.
      onAccessibilityTap={press as () => void}
      // A function, also while disabled: without one a phone never takes the pressed look back.
      style={off && typeof style === 'function' ? () => style({ pressed: false }) : style}
    />
  )
}
