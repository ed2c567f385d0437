/*
 * Draws a round button with nothing but an icon in it, so label is its only name for a screen
 * reader.
 */
import { Pressable, StyleSheet } from 'react-native'
import { Icon, type IconName } from '@/ui/controls/Icon'

const SIZE = 44

type Props = { icon: IconName; label: string; onPress: () => void }

export const RoundButton = ({ icon, label, onPress }: Props) => (
  <Pressable
    accessibilityRole="button"
    accessibilityLabel={label}
    onPress={onPress}
    style={({ pressed }) => [styles.button, pressed && styles.pressed]}
  >
    <Icon name={icon} />
  </Pressable>
)

/**
 * Half of SIZE as radius makes the circle, and flexShrink 0 keeps it round in a crowded row.
 */
const styles = StyleSheet.create({
  button: {
    width: SIZE,
    height: SIZE,
    borderRadius: SIZE / 2,
    alignItems: 'center',
    justifyContent: 'center',
    flexShrink: 0,
  },
  pressed: { opacity: 0.6 },
})
