/*
 * Shows one sentence on a soft gold box that is only as wide as its text needs, because it aligns
 * itself to the start instead of stretching.
 */
import { StyleSheet, View } from 'react-native'
import { Text } from '@/ui/controls/Text'
import { useTheme } from '@/ui/theme/theme'

/** A highlighted sentence of the rules. */
export function Callout({ text }: { text: string }) {
  const { colors } = useTheme()
  return (
    <View style={[styles.box, { backgroundColor: colors.goldSoft }]}>
      <Text variant="smallStrong" tone="goldForeground">
        {text}
      </Text>
    </View>
  )
}

const styles = StyleSheet.create({
  box: { alignSelf: 'flex-start', paddingHorizontal: 12, paddingVertical: 8, borderRadius: 12 },
})
