import { StyleSheet, View } from 'react-native'
import { BareText } from '@/ui/controls/BareText'
import { fonts } from '@/ui/theme/fonts'
import { radii } from '@/ui/theme/palettes'
import { useTheme } from '@/ui/theme/theme'
import type { BeloteTableView } from './tableView'

/** The round, and the length of the match for as long as contract and score leave room for it. */
export function BeloteRoundChip({ round: { label, length } }: Pick<BeloteTableView, 'round'>) {
  const { table } = useTheme()
  return (
    <View style={[styles.chip, { backgroundColor: table.chip, borderColor: table.line }]}>
      {[label, `\u00a0${length}`].map(part => (
        <BareText
          key={part}
          numberOfLines={1}
          maxFontSizeMultiplier={1.2}
          style={[styles.part, { color: table.text }]}
        >
          {part}
        </BareText>
      ))}
    </View>
  )
}

const styles = StyleSheet.create({
  // A part that doesn't fit wraps into a second line, which is hidden.
  chip: {
    height: 24,
    flexShrink: 1,
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
    overflow: 'hidden',
    paddingHorizontal: 7,
    borderWidth: 1,
    borderRadius: radii.pill,
  },
  part: { fontFamily: fonts.bodyBold, fontSize: 11, lineHeight: 22 },
})
