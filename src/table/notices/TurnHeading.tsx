/*
 * Draws a one-line pill in the colours of the table theme around a text from the caller.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { Text } from '@/ui/controls/Text'
import { radii } from '@/ui/theme/palettes'
import { useTheme } from '@/ui/theme/theme'

/** Says whose turn it is. */
export function TurnHeading({ text, style }: { text: string; style?: StyleProp<ViewStyle> }) {
  const { table } = useTheme()
  // The caller's `style` comes last in the list, so it can override the theme colours as well as
  // the position.
  return (
    <View
      style={[
        styles.heading,
        {
          backgroundColor: table.panelStrong,
          borderColor: table.line,
          boxShadow: `0px 6px 16px ${table.shadow}`,
        },
        style,
      ]}
    >
      <Text variant="label" tone="table" align="center" numberOfLines={1}>
        {text}
      </Text>
    </View>
  )
}

/**
 * At most 80% of the parent's width; a longer text is cut to its single line.
 */
const styles = StyleSheet.create({
  heading: {
    alignSelf: 'center',
    maxWidth: '80%',
    paddingHorizontal: 14,
    paddingVertical: 4,
    borderWidth: 1,
    borderRadius: radii.pill,
  },
})
