/*
 * Draws the head of a café's page on a felt picked by the café's id. The line above the name falls
 * back to the general cafés title when the café gives none. The tagline is chosen with a ternary,
 * so an empty one yields null and not a bare string, which React Native does not allow outside a
 * Text.
 */
import { StyleSheet, View } from 'react-native'
import { CafeLogo } from '@/cafes/CafeLogo'
import { cafeEyebrow } from '@/cafes/cafeTexts'
import { coverFelt } from '@/cafes/coverFelt'
import type { PartnerCafeDetail } from '@/cafes/partnerCafe'
import { t } from '@/messages'
import { Text } from '@/ui/controls/Text'
import { Felt } from '@/ui/felt/Felt'
import { radii } from '@/ui/theme/palettes'

/** The café's logo and name on its felt colour. */
export const CafeHero = ({ cafe }: { cafe: PartnerCafeDetail }) => (
  <Felt feltKey={coverFelt(cafe.id)} radius={radii.xxxl} style={styles.cloth}>
    <View style={styles.sign}>
      <CafeLogo uri={cafe.logoUrl} size={64} />
      <View style={styles.names}>
        <Text variant="eyebrow" tone="tableMuted">
          {cafeEyebrow(cafe) ?? t('nav.cafes')}
        </Text>
        <Text variant="title" tone="table" accessibilityRole="header">
          {cafe.name}
        </Text>
      </View>
    </View>
    {cafe.tagline ? (
      <Text prose variant="bodyMedium" tone="tableMuted">
        {cafe.tagline}
      </Text>
    ) : null}
  </Felt>
)

/**
 * The names take the width that the logo leaves, so a long name wraps beside it.
 */
const styles = StyleSheet.create({
  cloth: { gap: 12, padding: 16 },
  sign: { flexDirection: 'row', alignItems: 'center', gap: 14 },
  names: { flex: 1, gap: 2 },
})
