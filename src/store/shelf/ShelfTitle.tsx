/*
 * Stacks the heading of a store page: an optional small line, the title, which screen readers
 * announce as a header, and a lead below. Only an undefined `eyebrow` is left out; an empty string
 * would still take up a gap.
 */
import { StyleSheet, View } from 'react-native'
import { Text } from '@/ui/controls/Text'

type Props = { eyebrow?: string; title: string; lead: string }

export function ShelfTitle({ eyebrow, title, lead }: Props) {
  return (
    <View style={styles.titles}>
      {eyebrow !== undefined && (
        <Text variant="eyebrow" tone="goldForeground">
          {eyebrow}
        </Text>
      )}
      <Text variant="display" accessibilityRole="header">
        {title}
      </Text>
      <Text variant="bodyStrong" tone="subtle">
        {lead}
      </Text>
    </View>
  )
}

const styles = StyleSheet.create({ titles: { flexShrink: 1, gap: 8, maxWidth: 576 } })
