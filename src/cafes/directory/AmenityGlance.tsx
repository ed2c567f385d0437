/*
 * Sums up a café's amenities as a few icon tiles and a count of those left out. The component
 * draws what amenityGlance splits, and adds the count only when something remains.
 */
import { StyleSheet, Text, View } from 'react-native'
import { Icon } from '@/ui/controls/Icon'
import { fonts } from '@/ui/theme/fonts'
import { useTheme } from '@/ui/theme/theme'
import { amenityIcons } from '../amenityIcons'
import type { CafeAmenity } from '../cafeVocabulary'

export const AMENITY_GLANCE = 4

/**
 * Takes the first four as they come, so the order of the list decides which are seen. Six
 * amenities leave a rest of 2; three would leave -1, which Math.max turns into 0.
 */
export const amenityGlance = (amenities: readonly CafeAmenity[]) => ({
  shown: amenities.slice(0, AMENITY_GLANCE),
  rest: Math.max(0, amenities.length - AMENITY_GLANCE),
})

/** The first few amenities as icons. Hidden from screen readers: the card's label names them all. */
export function AmenityGlance({ amenities }: { amenities: readonly CafeAmenity[] }) {
  const { colors } = useTheme()
  // An empty row would still take up a gap in the body of the card.
  if (amenities.length === 0) return null
  const { shown, rest } = amenityGlance(amenities)
  return (
    <View aria-hidden style={styles.row}>
      {shown.map(amenity => (
        <View key={amenity} style={[styles.tile, { backgroundColor: colors.background2 }]}>
          <Icon name={amenityIcons[amenity]} size={16} color={colors.subtle} />
        </View>
      ))}
      {rest > 0 && (
        <Text maxFontSizeMultiplier={1.2} style={[styles.rest, { color: colors.subtle }]}>
          {`+${rest}`}
        </Text>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 6 },
  tile: { width: 28, height: 28, borderRadius: 8, alignItems: 'center', justifyContent: 'center' },
  rest: { fontFamily: fonts.bodyHeavy, fontSize: 12 },
})
