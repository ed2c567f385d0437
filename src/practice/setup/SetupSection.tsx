import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { Text } from '@/ui/controls/Text'
import { FELT_INK } from '@/ui/felt/feltColors'
import { useTheme } from '@/ui/theme/theme'

type Props = { number: number; title: string; description: string; children: ReactNode }

export function SetupSection({ number, title, description, children }: Props) {
  const { colors } = useTheme()
  return (
    <View style={styles.section}>
      <View style={styles.head}>
        <View style={[styles.badge, { backgroundColor: colors.gold }]}>
          <Text variant="label" maxFontSizeMultiplier={1.2} style={styles.number}>
            {number}
          </Text>
        </View>
        <View style={styles.texts}>
          <Text variant="heading" accessibilityRole="header">
            {title}
          </Text>
          <Text variant="small" tone="subtle">
            {description}
          </Text>
        </View>
      </View>
      {children}
    </View>
  )
}

const styles = StyleSheet.create({
  section: { gap: 14 },
  head: { flexDirection: 'row', gap: 12 },
  badge: { width: 28, height: 28, borderRadius: 14, alignItems: 'center', justifyContent: 'center' },
  number: { color: FELT_INK },
  texts: { flex: 1, gap: 2 },
})
