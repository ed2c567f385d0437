/*
 * Gathers the practical facts of a café in one panel: usual hours and a call button in a wrapping
 * row, then the amenities. The hours line and the button each hide themselves when their data is
 * of no use, and the panel makes the same tests beforehand so that it never draws an empty box.
 */
import { StyleSheet, View } from 'react-native'
import { t } from '@/messages'
import { Button } from '@/ui/controls/Button'
import { Surface } from '@/ui/controls/Surface'
import { Text } from '@/ui/controls/Text'
import { AmenityList } from './AmenityList'
import { formatPhone, telHref, usualHoursLabel } from './cafeTexts'
import { openOutside } from './openOutside'
import type { PartnerCafe } from './partnerCafe'
import { UsualHoursLine } from './UsualHoursLine'

type Props = { cafe: Pick<PartnerCafe, 'name' | 'phone' | 'amenities' | 'opensAt' | 'closesAt'> }

/** When the café is open, how to call it, and what it has: as much of it as is known. */
export function CafeFacts({ cafe }: Props) {
  const { name, phone, amenities } = cafe
  // Keep these tests in step with UsualHoursLine and CallButton, or the contact row could stand
  // empty and still take up a gap.
  const hasContact = usualHoursLabel(cafe) !== null || telHref(phone) !== null
  if (!hasContact && amenities.length === 0) return null
  return (
    <Surface style={styles.panel}>
      {hasContact && (
        <View style={styles.contact}>
          <UsualHoursLine cafe={cafe} />
          <CallButton phone={phone} name={name} />
        </View>
      )}
      {amenities.length > 0 && (
        <View style={styles.amenities}>
          <Text variant="eyebrow" tone="subtle" accessibilityRole="header">
            {t('cafes.amenities')}
          </Text>
          <AmenityList amenities={amenities} />
        </View>
      )}
    </Surface>
  )
}

export function CallButton({ phone, name }: { phone: string | null; name: string }) {
  // A number that telHref refuses gives no button: "+216 71 234 567" has spaces, so its link is
  // null.
  const link = telHref(phone)
  // A link already implies a phone; testing both lets the compiler treat phone as a string below.
  if (!phone || !link) return null
  const label = formatPhone(phone)
  return (
    <Button
      size="sm"
      icon="call"
      label={label}
      accessibilityLabel={t('cafes.callCafe', { name, phone: label })}
      onPress={() => openOutside(link)}
    />
  )
}

const styles = StyleSheet.create({
  panel: { gap: 14 },
  contact: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
  },
  amenities: { gap: 8 },
})
