/*
 * Draws a small label between two hairlines, which share the width that the label leaves over
 * because both have a flex of 1.
 */
import { StyleSheet, View } from 'react-native'
import { t } from '@/messages'
import { Text } from '@/ui/controls/Text'
import { useTheme } from '@/ui/theme/theme'

/** Stands between the provider buttons and the form. Hidden from screen readers. */
export function OrDivider() {
  const { colors } = useTheme()
  const hairline = [styles.hairline, { backgroundColor: colors.line }]
  // `no-hide-descendants` makes Android skip the label inside as well as the row.
  return (
    <View aria-hidden importantForAccessibility="no-hide-descendants" style={styles.row}>
      <View style={hairline} />
      <Text variant="eyebrow" tone="subtle">
        {t('auth.orEmail')}
      </Text>
      <View style={hairline} />
    </View>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  hairline: { flex: 1, height: 1 },
})
