/*
 * Draws a small heading followed by a thin line that fills the rest of the row.
 */
import { StyleSheet, View } from 'react-native'
import { useTheme } from '@/ui/theme/theme'
import { Text } from './Text'

export function SectionHeading({ label }: { label: string }) {
  const { colors } = useTheme()
  return (
    <View accessibilityRole="header" style={styles.row}>
      <Text variant="eyebrow" tone="subtle">
        {label}
      </Text>
      <View style={[styles.rule, { backgroundColor: colors.line }]} />
    </View>
  )
}

/**
 * With flex 1 the line takes whatever width the label leaves.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  rule: { flex: 1, height: 1 },
})
