/*
 * Shows a label and a set of chips from which one is chosen, on a card of its own. The chosen
 * value lives with the caller; a press on another chip sends that option's value to onChange.
 */
import { StyleSheet, View } from 'react-native'
import { useTheme } from '@/ui/theme/theme'
import { Chip } from './Chip'
import { Text } from './Text'

type Props<Value> = {
  label: string
  description?: string
  options: readonly { value: Value; label: string }[]
  value: Value
  onChange: (value: Value) => void
  disabled?: boolean
}

/**
 * Value is limited to strings and numbers because it serves as the React key and is compared with
 * ===. Option values must therefore be unique.
 */
export function OptionChips<Value extends string | number>({
  label,
  description,
  options,
  value,
  onChange,
  disabled,
}: Props<Value>) {
  const { colors } = useTheme()
  return (
    <View style={[styles.card, { backgroundColor: colors.background2 }]}>
      <View style={styles.texts}>
        <Text variant="label">{label}</Text>
        {description ? (
          <Text variant="small" tone="subtle">
            {description}
          </Text>
        ) : null}
      </View>
      <View accessibilityRole="radiogroup" accessibilityLabel={label} style={styles.chips}>
        {options.map(option => (
          <Chip
            key={option.value}
            role="radio"
            label={option.label}
            selected={option.value === value}
            disabled={disabled}
            accessibilityLabel={`${label}: ${option.label}`}
            onPress={() => {
              // Chip passes on presses on the selected option too, so they are stopped here. Its
              // haptic has already played by then.
              if (option.value !== value) onChange(option.value)
            }}
          />
        ))}
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  card: { gap: 10, padding: 14, borderRadius: 16 },
  texts: { gap: 2 },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
})
