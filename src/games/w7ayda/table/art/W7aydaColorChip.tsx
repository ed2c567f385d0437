/*
 * Shows a swatch and its label in a pill whose background, border and text colours come from the
 * current theme's table colours.
 */
import { StyleSheet, Text, View } from 'react-native'
import type { UnoColor } from '@/games/w7ayda/cards'
import { fonts } from '@/ui/theme/fonts'
import { radii } from '@/ui/theme/palettes'
import { useTheme } from '@/ui/theme/theme'
import { ColorSwatch } from './ColorSwatch'

type Props = { color: UnoColor; label: string; accessibilityLabel: string }

/** A colour with its name. */
export function W7aydaColorChip({ color, label, accessibilityLabel }: Props) {
  // The label grows with the system's font size by 1.2 times at most, from 11 to 13.2, so the pill
  // stays small.
  const { table } = useTheme()
  return (
    <View
      accessible
      accessibilityRole="text"
      accessibilityLabel={accessibilityLabel}
      style={[styles.chip, { backgroundColor: table.chip, borderColor: table.line }]}
    >
      <ColorSwatch color={color} size={13} />
      <Text maxFontSizeMultiplier={1.2} style={[styles.label, { color: table.text }]}>
        {label}
      </Text>
    </View>
  )
}

/**
 * Starting at the left edge of a column keeps the pill as wide as its content; otherwise it could
 * be stretched.
 */
const styles = StyleSheet.create({
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: 5,
    paddingHorizontal: 8,
    paddingVertical: 3,
    borderWidth: 1,
    borderRadius: radii.pill,
  },
  label: { fontFamily: fonts.bodyBold, fontSize: 11, lineHeight: 15 },
})
