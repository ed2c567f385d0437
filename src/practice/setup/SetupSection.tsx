/*
 * Puts a numbered gold badge in the mark slot of a MarkedSection and passes the other props
 * through.
 */
import { StyleSheet, View } from 'react-native'
import { MarkedSection, type SectionProps } from '@/ui/controls/MarkedSection'
import { Text } from '@/ui/controls/Text'
import { FELT_INK } from '@/ui/felt/feltColors'
import { useTheme } from '@/ui/theme/theme'

export function SetupSection({ number, ...section }: SectionProps & { number: number }) {
  const { colors } = useTheme()
  // The badge has a fixed size, so text scaling is capped at 1.2 to keep the number inside. A
  // radius of 14, half of 28, makes it a circle.
  const badge = (
    <View style={[styles.badge, { backgroundColor: colors.gold }]}>
      <Text variant="label" maxFontSizeMultiplier={1.2} style={styles.number}>
        {number}
      </Text>
    </View>
  )
  return <MarkedSection {...section} mark={badge} />
}

const styles = StyleSheet.create({
  badge: { width: 28, height: 28, borderRadius: 14, alignItems: 'center', justifyContent: 'center' },
  number: { color: FELT_INK },
})
