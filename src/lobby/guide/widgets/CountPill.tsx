import { StyleSheet, View } from 'react-native'
import { Text } from '@/ui/controls/Text'
import { radii } from '@/ui/theme/palettes'
import { useTheme } from '@/ui/theme/theme'

/** The figure under a card: what it is worth, or how often the pack holds it. */
export function CountPill({ children }: { children: string | number }) {
  const { colors } = useTheme()
  return (
    <View style={[styles.pill, { backgroundColor: colors.card, borderColor: colors.line }]}>
      <Text variant="caption" align="center">
        {children}
      </Text>
    </View>
  )
}

const styles = StyleSheet.create({
  pill: { minWidth: 28, paddingHorizontal: 4, borderWidth: 1, borderRadius: radii.pill },
})
