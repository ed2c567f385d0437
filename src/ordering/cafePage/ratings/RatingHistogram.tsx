/*
 * Draws a café's average rating next to five bars that show how its ratings are spread.
 * ratingSummary and ratingBars supply the texts and shares, so this component only turns them into
 * layout and colour.
 */
import { StyleSheet, View } from 'react-native'
import { StarRow } from '@/cafes/StarRow'
import { Text } from '@/ui/controls/Text'
import { useTheme } from '@/ui/theme/theme'
import { ratingBars, type Ratings, ratingSummary } from './ratingSummary'

export function RatingHistogram({ ratings }: { ratings: Ratings }) {
  const { colors } = useTheme()
  // With no ratings the average is "-", and the star row below gets 0 in place of null.
  const { average, caption, label } = ratingSummary(ratings)
  // The summary and each bar are single accessible elements with a spoken label. A share runs from
  // 0 to 1 and becomes a width: 1/3 fills about 33% of the track.
  return (
    <View style={styles.blocks}>
      <View accessible accessibilityLabel={label} style={styles.summary}>
        <Text variant="display">{average}</Text>
        <StarRow value={ratings.averageStars ?? 0} size={16} />
        <Text variant="caption" tone="subtle">
          {caption}
        </Text>
      </View>
      <View style={styles.bars}>
        {ratingBars(ratings).map(bar => (
          <View key={bar.star} accessible accessibilityLabel={bar.label} style={styles.bar}>
            <Text variant="caption" tone="subtle" align="right" style={styles.digit}>
              {bar.star}
            </Text>
            <View style={[styles.track, { backgroundColor: colors.line }]}>
              <View style={[styles.fill, { width: `${bar.share * 100}%`, backgroundColor: colors.olive }]} />
            </View>
          </View>
        ))}
      </View>
    </View>
  )
}

/**
 * The fixed digit width lines up the starts of all tracks. Bars move below the summary when the
 * two no longer fit, which takes at least 232 (96 + 16 + 120).
 */
const styles = StyleSheet.create({
  blocks: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 16 },
  summary: { alignItems: 'center', gap: 4, minWidth: 96 },
  bars: { flexGrow: 1, flexBasis: 120, gap: 4 },
  bar: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  digit: { width: 12 },
  track: { flex: 1, height: 10, borderRadius: 5, overflow: 'hidden' },
  fill: { height: '100%', borderRadius: 5 },
})
