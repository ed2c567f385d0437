/*
 * Draws a text that acts as a link, red and centred unless told otherwise, and gives a haptic tick
 * before it runs the caller's action; the minimum height and the hit slop keep the small text easy
 * to press.
 */
import { Pressable, StyleSheet, type ViewStyle } from 'react-native'
import { Text, type TextTone } from '@/ui/controls/Text'
import { haptic } from '@/ui/feedback/haptic'

type Props = { label: string; onPress: () => void; tone?: TextTone; align?: ViewStyle['alignSelf'] }

export function TextLink({ label, onPress, tone = 'red', align = 'center' }: Props) {
  return (
    <Pressable
      accessibilityRole="link"
      hitSlop={4}
      onPress={() => {
        haptic('selection')
        onPress()
      }}
      style={({ pressed }) => [styles.link, { alignSelf: align }, pressed && styles.pressed]}
    >
      <Text variant="smallStrong" tone={tone}>
        {label}
      </Text>
    </Pressable>
  )
}

const styles = StyleSheet.create({
  link: { minHeight: 44, justifyContent: 'center' },
  pressed: { opacity: 0.6 },
})
