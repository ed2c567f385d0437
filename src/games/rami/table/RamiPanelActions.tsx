/*
 * Renders a list of actions as buttons, stacked at full width or in equal shares of one row when
 * the window is wide. Buttons are medium in a wide or short window and large otherwise.
 */
import { StyleSheet, View } from 'react-native'
import { Button, type ButtonVariant } from '@/ui/controls/Button'
import type { IconName } from '@/ui/controls/Icon'
import type { HapticKind } from '@/ui/feedback/haptic'
import { useWindowShape } from './windowShape'

/**
 * Apart from being shown, the label is the React key of the button, so two actions of one panel
 * must not have the same label. The fields are spread onto Button, and the layout props set after
 * them win.
 */
export type RamiPanelAction = {
  label: string
  onPress: () => void
  icon?: IconName
  variant?: ButtonVariant
  haptics?: HapticKind
  loading?: boolean
  disabled?: boolean
}

type Props = { actions: readonly RamiPanelAction[] }

/** The buttons of an overlay panel: under each other, or side by side in a wide window. */
export function RamiPanelActions({ actions }: Props) {
  const { short, wide } = useWindowShape()
  return (
    <View style={wide ? styles.row : styles.column}>
      {actions.map(action => (
        <Button
          key={action.label}
          {...action}
          block={!wide}
          size={wide || short ? 'md' : 'lg'}
          style={wide && styles.share}
        />
      ))}
    </View>
  )
}

const styles = StyleSheet.create({
  column: { gap: 10 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  share: { flex: 1 },
})
