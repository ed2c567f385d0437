import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { Icon, type IconName } from '@/ui/controls/Icon'
import { Text } from '@/ui/controls/Text'
import { useTheme } from '@/ui/theme/theme'

type Props = { icon: IconName; title: string; description?: string; children: ReactNode }

export function StepSection({ icon, title, description, children }: Props) {
  const { colors } = useTheme()
  return (
    <View style={styles.section}>
      <View style={styles.head}>
        <View style={[styles.tile, { backgroundColor: colors.goldSoft }]}>
          <Icon name={icon} size={20} color={colors.red} />
        </View>
        <View style={styles.texts}>
          <Text variant="heading" accessibilityRole="header">
            {title}
          </Text>
          {description !== undefined && (
            <Text variant="small" tone="subtle">
              {description}
            </Text>
          )}
        </View>
      </View>
      {children}
    </View>
  )
}

const styles = StyleSheet.create({
  section: { gap: 14 },
  head: { flexDirection: 'row', gap: 12 },
  tile: { width: 42, height: 42, borderRadius: 14, alignItems: 'center', justifyContent: 'center' },
  texts: { flex: 1, minWidth: 0, gap: 2 },
})
