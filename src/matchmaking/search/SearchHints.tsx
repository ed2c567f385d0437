/*
 * Shows one hint at a time and moves on to the next by a timer that runs for as long as the
 * component is mounted.
 */
import { useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import Animated from 'react-native-reanimated'
import { t } from '@/messages'
import { Text } from '@/ui/controls/Text'
import { useTheme } from '@/ui/theme/theme'
import { hinting } from './searchMotion'

const SEARCH_HINTS = [
  'matchmaking.searchingHint',
  'matchmaking.hintCafe',
  'matchmaking.hintShuffle',
  'matchmaking.hintChairs',
] as const

const HINT_MS = 3_200

/** Hints that rotate during the search. A screen reader gets only the first. */
export function SearchHints() {
  const { reduceMotion } = useTheme()
  const [shown, setShown] = useState(0)
  useEffect(() => {
    // The updater gets the current hint, so the effect can run once and its timer need not restart
    // with each change. After the last hint, (3 + 1) % 4 leads back to 0.
    const timer = setInterval(() => setShown(hint => (hint + 1) % SEARCH_HINTS.length), HINT_MS)
    return () => clearInterval(timer)
  }, [])

  // The key mounts a new view for each hint, which starts the `hinting` animation afresh.
  return (
    <View accessible accessibilityRole="text" accessibilityLabel={t(SEARCH_HINTS[0])} style={styles.hints}>
      <Animated.View key={shown} aria-hidden style={!reduceMotion && hinting}>
        <HintLine text={t(SEARCH_HINTS[shown])} />
      </Animated.View>
    </View>
  )
}

export const HintLine = ({ text }: { text: string }) => (
  <Text variant="small" align="center" style={styles.hint}>
    {text}
  </Text>
)

const styles = StyleSheet.create({
  hints: { minHeight: 18 },
  hint: { color: 'rgba(251, 243, 228, 0.65)' },
})
