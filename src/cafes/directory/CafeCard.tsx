/*
 * Draws one café of the directory as a single pressable card, from the cover down to the rating
 * and points. Parts with nothing to show leave themselves out, so a café with few known details
 * gets a shorter card. The whole card is one button: its spoken label is built from the same café,
 * distance and sort that decide what is drawn, and a press hands the café's id to onOpen.
 */
import { memo } from 'react'
import { Pressable, StyleSheet, View } from 'react-native'
import { t } from '@/messages'
import { Badge } from '@/ui/controls/Badge'
import { Icon } from '@/ui/controls/Icon'
import { cardShadow } from '@/ui/controls/Surface'
import { Text } from '@/ui/controls/Text'
import { haptic } from '@/ui/feedback/haptic'
import { useTheme } from '@/ui/theme/theme'
import { formatDistanceKm, placeLine, pointsHereLabel, reviewCountLabel } from '../cafeTexts'
import type { PartnerCafe } from '../partnerCafe'
import { StarRow } from '../StarRow'
import { UsualHoursLine } from '../UsualHoursLine'
import { AmenityGlance } from './AmenityGlance'
import { cafeCardLabel, lacksPin } from './cafeCardLabel'
import { CafeCover } from './CafeCover'
import type { CafeSort } from './cafeSorts'

type Props = {
  cafe: PartnerCafe
  /**
   * In kilometres, or null when there is none to show; the card may then say that the pin is
   * missing, if lacksPin holds for this sort. Zero is a real distance and reads as nearby, so test
   * for null and not for truth.
   */
  distance: number | null
  sort: CafeSort
  /**
   * Takes the id so that one function can serve all the cards. The memo compares props by
   * identity, and a new function for each card on each render would defeat it.
   */
  onOpen: (cafeId: string) => void
}

/** Kept as it is while the list grows. */
export const CafeCard = memo(function CafeCard({ cafe, distance, sort, onOpen }: Props) {
  const { name: theme, colors } = useTheme()
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={cafeCardLabel(cafe, distance, sort)}
      onPress={() => {
        haptic('selection')
        onOpen(cafe.id)
      }}
      style={({ pressed }) => [
        styles.card,
        { backgroundColor: colors.card, borderColor: colors.line, boxShadow: cardShadow(theme) },
        pressed && styles.pressed,
      ]}
    >
      <View style={styles.cover}>
        <CafeCover cafe={cafe} />
      </View>
      <View style={styles.body}>
        <View style={styles.head}>
          <View style={styles.titles}>
            <Text variant="heading" numberOfLines={1}>
              {cafe.name}
            </Text>
            <PlaceLine place={placeLine(cafe)} />
          </View>
          {distance !== null ? (
            <Badge tone="olive" icon="navigation" label={formatDistanceKm(distance)} />
          ) : (
            lacksPin(cafe, sort) && <Badge tone="outline" label={t('cafes.noPin')} />
          )}
        </View>
        {cafe.tagline ? (
          <Text prose variant="small" tone="subtle" numberOfLines={2}>
            {cafe.tagline}
          </Text>
        ) : null}
        <UsualHoursLine cafe={cafe} compact />
        <AmenityGlance amenities={cafe.amenities} />
        <View style={styles.foot}>
          <Rating cafe={cafe} />
          <PointsBadge label={pointsHereLabel(cafe)} />
        </View>
      </View>
    </Pressable>
  )
})

function PlaceLine({ place }: { place: string }) {
  const { colors } = useTheme()
  // With neither governorate nor address known, placeLine gives an empty string, and the pin icon
  // would stand alone.
  if (!place) return null
  return (
    <View style={styles.place}>
      <Icon name="mapPin" size={13} color={colors.subtle} />
      <Text variant="caption" tone="subtle" numberOfLines={1} style={styles.shrink}>
        {place}
      </Text>
    </View>
  )
}

function Rating({ cafe: { averageStars, totalReviews } }: { cafe: PartnerCafe }) {
  // A café without an average gets words in place of stars, since 0.0 would read as a bad rating.
  if (averageStars === null) {
    return (
      <Text variant="caption" tone="subtle">
        {t('cafes.noReviews')}
      </Text>
    )
  }
  // The figure is rounded to one decimal, so 4 reads 4.0, while the stars are filled from the
  // unrounded average.
  return (
    <View style={styles.rating}>
      <Text variant="number">{averageStars.toFixed(1)}</Text>
      <StarRow value={averageStars} size={13} />
      <Text variant="caption" tone="subtle">
        {reviewCountLabel(totalReviews)}
      </Text>
    </View>
  )
}

/**
 * A null label draws nothing. The automatic left margin pushes the badge to the far end of the
 * row.
 */
const PointsBadge = ({ label }: { label: string | null }) =>
  label && <Badge tone="gold" icon="loyalty" label={label} style={styles.points} />

/**
 * The cover's corners are 17, one less than the card's 18, because the cover lies inside a border
 * 1 wide.
 */
const styles = StyleSheet.create({
  // Two stand side by side where there is room for them.
  card: { flexBasis: 320, flexGrow: 1, flexShrink: 1, minWidth: 0, borderWidth: 1, borderRadius: 18 },
  pressed: { opacity: 0.9 },
  cover: { overflow: 'hidden', borderTopLeftRadius: 17, borderTopRightRadius: 17 },
  body: { gap: 10, padding: 14 },
  head: { flexDirection: 'row', alignItems: 'flex-start', gap: 10 },
  titles: { flex: 1, gap: 2 },
  place: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  shrink: { flexShrink: 1 },
  foot: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 8 },
  rating: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  points: { marginLeft: 'auto' },
})
