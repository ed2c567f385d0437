import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import type { IconName } from '@/ui/controls/Icon'
import { IconTile } from '@/ui/controls/IconTile'
import { Text } from '@/ui/controls/Text'

type Props = { icon: IconName; title: string; description?: string; children: ReactNode }

export function StepSection({ icon, title, description, children }: Props) {
  return (
    <View style={styles.section}>
      <View style={styles.head}>
        <IconTile icon={icon} />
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
  texts: { flex: 1, minWidth: 0, gap: 2 },
})
