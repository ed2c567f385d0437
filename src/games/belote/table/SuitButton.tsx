/*
 * A pressable tile with a suit icon in the theme's colour for that suit. Being chosen changes only
 * its look; the press handler and the label for screen readers come from the caller through the
 * remaining props.
 */
import { type PressableProps, StyleSheet } from 'react-native'
import { SuitIcon } from '@/table/cards/SuitIcon'
import { feltAccents } from '@/table/scene/feltAccents'
import { TimelyPressable } from '@/ui/controls/TimelyPressable'
import { cardStock } from '@/ui/theme/palettes'
import { useTheme } from '@/ui/theme/theme'
import type { BeloteSuit } from '../cards'

/**
 * `children` and `style` are left out because the button sets both itself.
 */
type Props = Omit<PressableProps, 'children' | 'style'> & { suit: BeloteSuit; chosen?: boolean }

/** A suit on a piece of card paper, to be chosen. */
export function SuitButton({ suit, chosen = false, disabled, ...rest }: Props) {
  const { suits } = useTheme()
  return (
    <TimelyPressable
      disabled={disabled}
      aria-disabled={disabled ?? false}
      {...rest}
      style={({ pressed }) => [
        styles.button,
        chosen && styles.chosen,
        pressed && styles.pressed,
        disabled && styles.disabled,
      ]}
    >
      <SuitIcon suit={suit} size={20} color={suits[suit]} />
    </TimelyPressable>
  )
}

/**
 * Later entries win: a disabled button is at 0.5 even while pressed. The chosen border grows from
 * 1 to 3 inside the fixed 44, so the row of buttons doesn't shift.
 */
const styles = StyleSheet.create({
  button: {
    width: 44,
    height: 44,
    flexShrink: 1,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 12,
    borderColor: 'rgba(216, 183, 107, 0.65)',
    backgroundColor: cardStock.face,
  },
  chosen: {
    borderWidth: 3,
    borderColor: feltAccents.gold,
    boxShadow: '0px 0px 12px rgba(228, 180, 94, 0.75)',
  },
  pressed: { opacity: 0.85 },
  disabled: { opacity: 0.5 },
})
