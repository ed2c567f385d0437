import { StyleSheet } from 'react-native'
import Animated, { css, cubicBezier } from 'react-native-reanimated'
import { Button } from '@/ui/controls/Button'
import { useTheme } from '@/ui/theme/theme'
import type { W7aydaTableView } from './tableView'
import { W7AYDA_GLOW } from './W7aydaGlow'

type Props = { call: W7aydaTableView['call']; onPress: () => void }

/** Calls W7ayda with the next card. It pulses while there is a call to make. */
export function W7aydaCallButton({ call, onPress }: Props) {
  const { reduceMotion } = useTheme()
  const { armed, enabled, label } = call
  const ready = enabled && !armed
  return (
    <Animated.View style={[styles.place, ready && !reduceMotion && breathing]}>
      <Button
        size="lg"
        variant={armed ? 'gold' : ready ? 'primary' : 'felt'}
        haptics={armed ? 'light' : 'medium'}
        label={label}
        disabled={!enabled}
        accessibilityState={{ disabled: !enabled, selected: armed }}
        // Two controls in one place: the second touch of a double tap does not take the call back.
        touchGroup={armed ? 'w7ayda-called' : 'w7ayda-call'}
        onPress={onPress}
        style={[styles.button, ready && styles.ready]}
      />
    </Animated.View>
  )
}

const breathing = {
  animationName: css.keyframes({ to: { transform: [{ translateY: -2 }, { scale: 1.025 }] } }),
  animationDuration: 700,
  animationTimingFunction: cubicBezier(0.455, 0.03, 0.515, 0.955),
  animationIterationCount: 'infinite',
  animationDirection: 'alternate',
} as const

const styles = StyleSheet.create({
  place: { flexShrink: 1 },
  button: { paddingHorizontal: 18 },
  ready: {
    borderWidth: 2,
    borderColor: W7AYDA_GLOW,
    boxShadow: '0px 0px 0px 3px rgba(244, 199, 104, 0.22)',
  },
})
