/*
 * Draws a round icon button in the felt's glass colours.
 */
import { Pressable, StyleSheet } from 'react-native'
import { Icon, type IconName } from '@/ui/controls/Icon'
import { haptic } from '@/ui/feedback/haptic'
import { useTheme } from '@/ui/theme/theme'
import { FELT_GLASS, FELT_GLASS_LINE } from './feltColors'

/**
 * The button shows no text, so `label` is what a screen reader has to say.
 */
type Props = { icon: IconName; label: string; onPress: () => void }

export function FeltGlassButton({ icon, label, onPress }: Props) {
  const { colors } = useTheme()
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={label}
      hitSlop={2}
      onPress={() => {
        // The vibration is not awaited and its rejection is caught inside haptic, so the action
        // follows at once, even on a device without haptics.
        haptic('selection')
        onPress()
      }}
      style={({ pressed }) => [styles.button, pressed && styles.pressed]}
    >
      <Icon name={icon} size={20} color={colors.cream} />
    </Pressable>
  )
}

const styles = StyleSheet.create({
  button: {
    width: 42,
    height: 42,
    borderRadius: 21,
    borderWidth: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: FELT_GLASS,
    borderColor: FELT_GLASS_LINE,
  },
  pressed: { opacity: 0.7 },
})
