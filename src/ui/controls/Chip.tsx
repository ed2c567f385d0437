/*
 * Draws a pill that can be pressed, either as a plain action or as one option of a choice. It
 * holds no selection of its own: the caller passes selected and changes it in answer to onPress.
 * The colours follow from selected, and the role decides how that state is told to the screen
 * reader.
 */
import { Pressable, StyleSheet } from 'react-native'
import { haptic } from '@/ui/feedback/haptic'
import { withAlpha } from '@/ui/theme/colors'
import { fonts } from '@/ui/theme/fonts'
import { radii } from '@/ui/theme/palettes'
import { useTheme } from '@/ui/theme/theme'
import { ariaState } from './ariaState'
import { BareText } from './BareText'
import { Icon, type IconName } from './Icon'

type Props = {
  label: string
  /** Left out for a chip that only does something. */
  selected?: boolean
  icon?: IconName
  onPress?: () => void
  disabled?: boolean
  accessibilityLabel?: string
  /** "radio" for the options of a single choice. */
  role?: 'button' | 'radio'
}

export function Chip({
  label,
  selected,
  icon,
  onPress,
  disabled = false,
  accessibilityLabel = label,
  role = 'button',
}: Props) {
  const { colors } = useTheme()
  const content = selected ? colors.red : colors.foreground
  // An undefined selected takes the second branch, so a chip for an action looks like an
  // unselected option.
  const look = selected
    ? { backgroundColor: colors.goldSoft, borderColor: withAlpha(colors.gold, 0.7) }
    : { backgroundColor: colors.card, borderColor: colors.line }

  // A radio reports its state as checked, a button as selected. The hitSlop of 4 brings the
  // minimum touch height to 36 + 4 + 4 = 44.
  return (
    <Pressable
      accessibilityRole={role}
      accessibilityLabel={accessibilityLabel}
      {...ariaState(role === 'radio' ? { checked: selected, disabled } : { selected, disabled })}
      hitSlop={4}
      disabled={disabled}
      onPress={() => {
        // Plays on each press, even on a chip that is already selected. A caller that wants no
        // repeated change has to compare the values in its own onPress.
        haptic('selection')
        onPress?.()
      }}
      style={({ pressed }) => [styles.chip, look, pressed && styles.pressed, disabled && styles.disabled]}
    >
      {icon && <Icon name={icon} size={15} color={content} />}
      <BareText numberOfLines={1} maxFontSizeMultiplier={1.2} style={[styles.label, { color: content }]}>
        {label}
      </BareText>
    </Pressable>
  )
}

const styles = StyleSheet.create({
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    minHeight: 36,
    paddingHorizontal: 14,
    borderWidth: 1,
    borderRadius: radii.pill,
    maxWidth: '100%',
  },
  pressed: { opacity: 0.8 },
  disabled: { opacity: 0.45 },
  label: { flexShrink: 1, fontFamily: fonts.headingBold, fontSize: 13.5 },
})
