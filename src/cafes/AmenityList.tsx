/*
 * Draws a café's amenities as a wrapping row of chips, each with an icon and a name.
 */
import { StyleSheet, Text, View } from 'react-native'
import { Icon } from '@/ui/controls/Icon'
import { fonts } from '@/ui/theme/fonts'
import { radii } from '@/ui/theme/palettes'
import { useTheme } from '@/ui/theme/theme'
import { amenityIcons } from './amenityIcons'
import { amenityName } from './cafeTexts'
import type { CafeAmenity } from './cafeVocabulary'

/**
 * The amenity itself is the React key, so the list must hold no duplicates. An empty list would
 * still draw an empty row, which is why CafeFacts checks the length first.
 */
export function AmenityList({ amenities }: { amenities: readonly CafeAmenity[] }) {
  const { colors } = useTheme()
  return (
    <View style={styles.row}>
      {amenities.map(amenity => (
        <View
          key={amenity}
          style={[styles.chip, { borderColor: colors.line, backgroundColor: colors.background }]}
        >
          <Icon name={amenityIcons[amenity]} size={16} color={colors.red} />
          <Text maxFontSizeMultiplier={1.35} style={[styles.name, { color: colors.foreground }]}>
            {amenityName(amenity)}
          </Text>
        </View>
      ))}
    </View>
  )
}

/**
 * A chip is at most as wide as the row and its name can shrink, so long or enlarged text wraps
 * inside the chip.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 7,
    minHeight: 36,
    maxWidth: '100%',
    paddingHorizontal: 12,
    paddingVertical: 6,
    borderWidth: 1,
    borderRadius: radii.pill,
  },
  name: { flexShrink: 1, fontFamily: fonts.bodyBold, fontSize: 13.5 },
})
