/*
 * Three dots share one animation, started 150 ms apart.
 */
import { StyleSheet, View } from 'react-native'
import Animated from 'react-native-reanimated'
import { useTheme } from '@/ui/theme/theme'
import { thinking } from './searchMotion'

/** Three dots, animated one after another. */
export function SearchingDots() {
  const { colors, reduceMotion } = useTheme()
  // The dimmed `resting` style comes only together with the animation: with reduced motion the
  // dots stand still at full strength, not at an opacity of 0.3.
  return (
    <View aria-hidden style={styles.dots}>
      {[0, 150, 300].map(delay => (
        <Animated.View
          key={delay}
          style={[
            styles.dot,
            { backgroundColor: colors.cream },
            !reduceMotion && [styles.resting, thinking(delay)],
          ]}
        />
      ))}
    </View>
  )
}

const styles = StyleSheet.create({
  dots: { flexDirection: 'row', gap: 4, paddingVertical: 3 },
  dot: { width: 6, height: 6, borderRadius: 3 },
  resting: { opacity: 0.3 },
})
