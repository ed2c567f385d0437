/*
 * Lays out the location panel of a café page from the card that streetMapCard computes. The card
 * decides which parts appear: a null frameSrc drops the map, a null link drops its button, and a
 * null card drops the whole panel. Heading and hint arrive as message keys and are translated
 * here, while both buttons hand their address to openOutside.
 */
import { StyleSheet, View } from 'react-native'
import { placeLine } from '@/cafes/cafeTexts'
import { openOutside } from '@/cafes/openOutside'
import type { PartnerCafe } from '@/cafes/partnerCafe'
import { t } from '@/messages'
import { Button } from '@/ui/controls/Button'
import { Surface } from '@/ui/controls/Surface'
import { Text } from '@/ui/controls/Text'
import { AddressLine } from './AddressLine'
import { type MappedCafe, streetMapCard } from './streetMapCard'
import { StreetMapFrame } from './StreetMapFrame'

type Props = { cafe: MappedCafe & Pick<PartnerCafe, 'governorate' | 'address'> }

/** The streets around a café, and the way there. */
export function CafeStreetMap({ cafe }: Props) {
  const card = streetMapCard(cafe)
  // Past this line googleHref is set, because a card exists only for a café with a valid place id
  // or valid coordinates.
  if (!card) return null
  const { frameSrc, heading, hint, directionsHref, googleHref } = card
  // An empty line would leave a pin icon with no text, so the address row is then left out.
  const place = placeLine(cafe)
  return (
    <Surface padding={0} style={styles.panel}>
      {frameSrc && <StreetMapFrame src={frameSrc} title={t('cafes.streetMapTitle', { name: cafe.name })} />}
      <View style={styles.body}>
        <Text variant="heading" accessibilityRole="header">
          {t(heading)}
        </Text>
        {place ? <AddressLine place={place} /> : null}
        <Text variant="small" tone="subtle">
          {t(hint)}
        </Text>
        <View style={styles.links}>
          {directionsHref && (
            <Button
              accessibilityRole="link"
              icon="navigation"
              label={t('cafes.directions')}
              style={styles.link}
              onPress={() => openOutside(directionsHref)}
            />
          )}
          {googleHref && (
            <Button
              accessibilityRole="link"
              variant="outline"
              icon="mapPin"
              label={t('cafes.openInGoogleMaps')}
              style={styles.link}
              onPress={() => openOutside(googleHref)}
            />
          )}
        </View>
      </View>
    </Surface>
  )
}

/**
 * The surface has no padding, so the map reaches its edges and the body brings its own. Two links
 * share a row from 450 wide (220 + 10 + 220); below that they wrap and each grows to the full
 * width.
 */
const styles = StyleSheet.create({
  panel: { overflow: 'hidden' },
  body: { gap: 8, padding: 16 },
  links: { flexDirection: 'row', flexWrap: 'wrap', gap: 10, marginTop: 6 },
  link: { flexBasis: 220, flexGrow: 1 },
})
