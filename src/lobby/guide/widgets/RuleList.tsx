/*
 * Draws a list of sentences, each beside a small gold dot. The sentence itself is the React key,
 * so a list can't repeat one.
 */
import { StyleSheet, View } from 'react-native'
import { Text } from '@/ui/controls/Text'
import { useTheme } from '@/ui/theme/theme'

export function RuleList({ items }: { items: string[] }) {
  const { colors } = useTheme()
  return (
    <View style={styles.list}>
      {items.map(item => (
        <View key={item} style={styles.item}>
          <View style={[styles.bullet, { backgroundColor: colors.gold }]} />
          <Text variant="small" tone="subtle" style={styles.text}>
            {item}
          </Text>
        </View>
      ))}
    </View>
  )
}

/**
 * The text takes the remaining width, so long sentences wrap beside the dot and not under it.
 */
const styles = StyleSheet.create({
  list: { gap: 8 },
  item: { flexDirection: 'row', gap: 10 },
  bullet: { width: 6, height: 6, marginTop: 6, borderRadius: 3 },
  text: { flex: 1 },
})
