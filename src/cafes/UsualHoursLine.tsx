/*
 * Shows a café's usual hours beside a clock, or nothing when they aren't known.
 */
import { StyleSheet, View } from 'react-native'
import { Icon } from '@/ui/controls/Icon'
import { Text } from '@/ui/controls/Text'
import { useTheme } from '@/ui/theme/theme'
import { usualHoursLabel } from './cafeTexts'
import type { PartnerCafe } from './partnerCafe'

/**
 * The compact form is the smaller, fainter one that CafeCard uses; CafeFacts leaves it out.
 */
type Props = { cafe: Pick<PartnerCafe, 'opensAt' | 'closesAt'>; compact?: boolean }

export function UsualHoursLine({ cafe, compact = false }: Props) {
  const { colors } = useTheme()
  // Null unless both times can be read and differ: 08:00 to 08:00 draws nothing.
  const label = usualHoursLabel(cafe)
  if (!label) return null
  return (
    <View style={styles.row}>
      <Icon name="clock" size={compact ? 13 : 16} color={colors.subtle} />
      <Text
        variant={compact ? 'caption' : 'bodyStrong'}
        tone={compact ? 'subtle' : 'default'}
        style={styles.label}
      >
        {label}
      </Text>
    </View>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 6, flexShrink: 1 },
  label: { flexShrink: 1 },
})
