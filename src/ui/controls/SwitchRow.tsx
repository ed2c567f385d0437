/*
 * Draws a settings row with a switch, in which the whole row is the control and the switch at its
 * end only shows the value.
 */
import { Pressable, StyleSheet, Switch, View } from 'react-native'
import { haptic } from '@/ui/feedback/haptic'
import { useTheme } from '@/ui/theme/theme'
import { ariaState } from './ariaState'
import type { IconName } from './Icon'
import { inertWhen } from './inert'
import { RowIcon, rowStyles } from './ListRow'
import { Text } from './Text'

type Props = {
  label: string
  description?: string
  /**
   * The row keeps no state of its own: the switch moves only when the caller passes the new value
   * back.
   */
  value: boolean
  onValueChange: (value: boolean) => void
  icon?: IconName
  disabled?: boolean
}

export function SwitchRow({ label, description, value, onValueChange, icon, disabled }: Props) {
  const { colors } = useTheme()
  // Reports the opposite of the value last drawn. A disabled row never gets here, as its
  // `Pressable` delivers no press.
  const flip = () => {
    haptic('selection')
    onValueChange(!value)
  }
  // The screen reader meets one switch: the row carries the role, the state and the label, with
  // the description as its hint. An empty description draws no second line.
  return (
    <Pressable
      accessibilityRole="switch"
      {...ariaState({ checked: value, disabled })}
      accessibilityLabel={label}
      accessibilityHint={description}
      disabled={disabled}
      onPress={flip}
      style={[rowStyles.row, disabled && styles.disabled]}
    >
      {icon && <RowIcon name={icon} color={colors.subtle} />}
      <View style={rowStyles.texts}>
        <Text variant="bodyStrong">{label}</Text>
        {description ? (
          <Text variant="small" tone="subtle">
            {description}
          </Text>
        ) : null}
      </View>
      {/* The row alone takes touches and focus, or one press would flip the switch twice. */}
      <View pointerEvents="none" {...inertWhen(true)}>
        <Switch
          value={value}
          disabled={disabled}
          trackColor={{ true: colors.gold, false: colors.line }}
          thumbColor={colors.cream}
          // react-native-web has a colour of its own for a thumb that is on.
          {...{ activeThumbColor: colors.cream }}
        />
      </View>
    </Pressable>
  )
}

/**
 * Fades the whole row, icon and texts included, not just the switch.
 */
const styles = StyleSheet.create({ disabled: { opacity: 0.5 } })
