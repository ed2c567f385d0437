/*
 * Renders a card for each review, in the order given: name, stars and, if there is one, the text.
 * The cards come back as a bare array, so the parent sets the space between them, and an empty
 * list renders nothing.
 */
import { StyleSheet, View } from 'react-native'
import { shownPlayerName } from '@/cafes/cafeTexts'
import type { PartnerCafeDetail } from '@/cafes/partnerCafe'
import { StarRow } from '@/cafes/StarRow'
import { t } from '@/messages'
import { Surface } from '@/ui/controls/Surface'
import { Text } from '@/ui/controls/Text'

/**
 * The user id as key relies on a user having at most one review in the list. The stars are grouped
 * into one image with a spoken label.
 */
export const CafeReviews = ({ reviews }: Pick<PartnerCafeDetail, 'reviews'>) =>
  reviews.map(({ userId, displayName, stars, body }) => (
    <Surface key={userId} elevated={false} padding={14} style={styles.review}>
      <View style={styles.head}>
        <Text variant="subheading" numberOfLines={1} style={styles.name}>
          {shownPlayerName(displayName)}
        </Text>
        <View accessible accessibilityRole="image" accessibilityLabel={t('cafes.starLabel', { star: stars })}>
          <StarRow value={stars} />
        </View>
      </View>
      {body ? (
        <Text prose variant="small" tone="subtle">
          {body}
        </Text>
      ) : null}
    </Surface>
  ))

const styles = StyleSheet.create({
  review: { gap: 4 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  name: { flex: 1 },
})
