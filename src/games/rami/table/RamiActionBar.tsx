/*
 * Draws one button for each control it is given, in the given order, and reports a press by its
 * key. What is enabled and how it is labelled is decided by the caller; only the look is fixed
 * here.
 */
import { StyleSheet, View } from 'react-native'
import { Button, type ButtonVariant } from '@/ui/controls/Button'
import type { IconName } from '@/ui/controls/Icon'
import type { HapticKind } from '@/ui/feedback/haptic'
import type { RamiControlKey, RamiControlView } from './controls'

type Look = { icon: IconName; variant: ButtonVariant; haptics: HapticKind }

/**
 * Typed as a full record, so a new control key doesn't compile until it has a look.
 */
const looks: Record<RamiControlKey, Look> = {
  layDown: { icon: 'cards', variant: 'gold', haptics: 'light' },
  discard: { icon: 'arrowDown', variant: 'primary', haptics: 'medium' },
  finish: { icon: 'checkCircle', variant: 'gold', haptics: 'medium' },
  undo: { icon: 'arrowLeft', variant: 'felt', haptics: 'light' },
  clear: { icon: 'close', variant: 'felt', haptics: 'light' },
}

type Props = {
  controls: readonly RamiControlView[]
  /** Undo and clear are icons alone. */
  compact?: boolean
  /**
   * Disables every button, whatever its own `enabled` says, so no second move starts while one is
   * under way.
   */
  pending: boolean
  onControl: (key: RamiControlKey) => void
}

/**
 * Compact mode drops only the visible text: the accessibility label stays, so screen readers still
 * name the icon buttons.
 */
export function RamiActionBar({ controls, compact = false, pending, onControl }: Props) {
  return (
    <View style={styles.bar}>
      {controls.map(({ enabled, key, label }) => (
        <Button
          key={key}
          size="sm"
          {...looks[key]}
          label={compact && (key === 'undo' || key === 'clear') ? undefined : label}
          accessibilityLabel={label}
          disabled={!enabled || pending}
          onPress={() => onControl(key)}
        />
      ))}
    </View>
  )
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'center', gap: 6 },
})
