/*
 * Shows two scores with a dash between them in a small pill, the own score in gold. To a screen
 * reader the whole chip is one image with a label that names both sides, because the bare figures
 * don't say whose they are.
 */
import { StyleSheet, View } from 'react-native'
import { BareText } from '@/ui/controls/BareText'
import { Icon } from '@/ui/controls/Icon'
import { fonts } from '@/ui/theme/fonts'
import { radii } from '@/ui/theme/palettes'
import { useTheme } from '@/ui/theme/theme'
import { feltAccents } from '../scene/feltAccents'

type SideScore = { label: string; score: number }

/** The viewer's side against the other, for the top bar. */
export function ScoreChip({ own, other }: { own: SideScore; other: SideScore }) {
  const { table } = useTheme()
  // The keys are fixed names and not the scores, which may be equal. With 3 and 5 the chip reads 3
  // – 5.
  const figures = [
    { key: 'own', text: own.score, color: feltAccents.gold },
    { key: 'dash', text: '–', color: table.muted },
    { key: 'other', text: other.score, color: table.text },
  ]
  return (
    <View
      accessible
      accessibilityRole="image"
      accessibilityLabel={`${own.label} ${own.score}, ${other.label} ${other.score}`}
      style={[styles.chip, { backgroundColor: table.chip, borderColor: table.line }]}
    >
      <Icon name="trophy" size={13} color={feltAccents.gold} strokeWidth={2.2} />
      {figures.map(({ key, text, color }) => (
        <BareText key={key} allowFontScaling={false} style={[styles.figure, { color }]}>
          {text}
        </BareText>
      ))}
    </View>
  )
}

/**
 * Digits of equal width keep the chip from changing size when 11 becomes 18. `flex-start` keeps it
 * as narrow as its content.
 */
const styles = StyleSheet.create({
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: 5,
    minHeight: 24,
    paddingHorizontal: 9,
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
