/*
 * Supplies the shared parts of the settings pickers: a titled column, and a pressable option that
 * behaves as a radio button. Neither keeps the selection; the option is told whether it is
 * selected and reports a tap through `onSelect`. The surrounding radio group is left to the
 * caller.
 */
import type { ReactNode } from 'react'
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { ariaState } from '@/ui/controls/ariaState'
import { Text } from '@/ui/controls/Text'
import { haptic } from '@/ui/feedback/haptic'
import { radii } from '@/ui/theme/palettes'
import { useTheme } from '@/ui/theme/theme'

export type PickerProps<Value> = { value: Value; onChange: (value: Value) => void }

export function Picker({ label, children }: { label: string; children: ReactNode }) {
  return (
    <View style={styles.picker}>
      <Text variant="subheading">{label}</Text>
      {children}
    </View>
  )
}

type OptionProps = {
  /**
   * Read out by screen readers in place of the children, so a visible name has to be among the
   * children as well.
   */
  label: string
  selected: boolean
  onSelect: () => void
  style: StyleProp<ViewStyle>
  children: ReactNode
}

export function PickerOption({ label, selected, onSelect, style, children }: OptionProps) {
  const { colors } = useTheme()
  const look = selected
    ? { backgroundColor: colors.goldSoft, borderColor: colors.gold }
    : { backgroundColor: colors.card, borderColor: colors.line }
  return (
    <Pressable
      accessibilityRole="radio"
      accessibilityLabel={label}
      {...ariaState({ checked: selected })}
      onPress={() => {
        // A tap on the current choice gives no haptic and no call, so callers need no check of
        // their own against repeats.
        if (selected) return
        haptic('selection')
        onSelect()
      }}
      style={({ pressed }) => [styles.option, look, style, pressed && styles.pressed]}
    >
      {children}
    </Pressable>
  )
}

const styles = StyleSheet.create({
  picker: { gap: 8 },
  option: { borderWidth: 1.5, borderRadius: radii.xl },
  pressed: { opacity: 0.85 },
})
