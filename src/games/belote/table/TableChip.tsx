/*
 * Draws the rounded chips that hold figures, and the text inside them. TableChip supplies the
 * frame and its fill, ChipFigure the digits, and a caller nests one in the other. Both take their
 * default colours from the theme.
 */
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { feltAccents } from '@/table/scene/feltAccents'
import { BareText } from '@/ui/controls/BareText'
import { withAlpha } from '@/ui/theme/colors'
import { fonts } from '@/ui/theme/fonts'
import { radii } from '@/ui/theme/palettes'
import { useTheme } from '@/ui/theme/theme'

type Props = { label: string; gold?: boolean; children: ReactNode }

/** A pill of figures in the top bar. Screen readers get the label in their place. */
export function TableChip({ label, gold = false, children }: Props) {
  const { table } = useTheme()
  // The gold variant mixes its fill and border from one accent, at 18% and 60% opacity, so it
  // looks the same under any theme; the plain one follows the theme's table colours.
  const fill = gold
    ? { backgroundColor: withAlpha(feltAccents.gold, 0.18), borderColor: withAlpha(feltAccents.gold, 0.6) }
    : { backgroundColor: table.chip, borderColor: table.line }
  return (
    <View accessible accessibilityRole="image" accessibilityLabel={label} style={[styles.chip, fill]}>
      {children}
    </View>
  )
}

/**
 * Without a colour of its own the figure takes the table's text colour. Font scaling is off, so
 * the 13-point digits keep to their 17-point line inside the chip.
 */
export function ChipFigure({ color, children }: { color?: string; children: ReactNode }) {
  const { table } = useTheme()
  return (
    <BareText allowFontScaling={false} style={[styles.figure, { color: color ?? table.text }]}>
      {children}
    </BareText>
  )
}

/**
 * Tabular digits are all equally wide, so a chip keeps its width when a figure changes but not its
 * number of digits.
 */
const styles = StyleSheet.create({
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: 4,
    minHeight: 24,
    paddingHorizontal: 7,
    borderWidth: 1,
    borderRadius: radii.pill,
  },
  figure: {
    fontFamily: fonts.heading,
    fontSize: 13,
    lineHeight: 17,
    fontVariant: ['tabular-nums'],
    includeFontPadding: false,
  },
})
