/*
 * Draws the loyalty points of a menu item as small tinted chips, and the legend that explains
 * them. Points earned take the loyalty icon in olive, points to pay take the gift icon in red.
 * Chips and legend each name these pairs themselves, so an icon or tint changed in one has to be
 * changed in the other too.
 */
import { StyleSheet, Text as PlainText, View } from 'react-native'
import { t } from '@/messages'
import { Icon, type IconName } from '@/ui/controls/Icon'
import { Text } from '@/ui/controls/Text'
import { withAlpha } from '@/ui/theme/colors'
import { fonts } from '@/ui/theme/fonts'
import { radii } from '@/ui/theme/palettes'
import { useTheme } from '@/ui/theme/theme'
import { MENU_METRICS } from './menuLayout'

/** Hidden from screen readers: the row's label says the same in words. */
export function MenuPointsChips({ earn, cost }: { earn: number; cost: number }) {
  const { colors } = useTheme()
  // Without this, an item without points would leave an empty box in its parent row. With earn 1
  // and cost 20 two chips are drawn, "+1" and "20"; with earn 0 just the second.
  if (earn <= 0 && cost <= 0) return null
  return (
    <View aria-hidden style={styles.chips}>
      {earn > 0 && <PointsChip icon="loyalty" label={`+${earn}`} tint={colors.olive} />}
      {cost > 0 && <PointsChip icon="gift" label={`${cost}`} tint={colors.red} />}
    </View>
  )
}

/**
 * The tint serves twice, thinned to 0.14 for the fill and in full for icon and number. The text
 * may grow by no more than 1.2 times because the chip's height is fixed.
 */
function PointsChip({ icon, label, tint }: { icon: IconName; label: string; tint: string }) {
  return (
    <View style={[styles.chip, { backgroundColor: withAlpha(tint, 0.14) }]}>
      <Icon name={icon} size={12} strokeWidth={2.2} color={tint} />
      <PlainText maxFontSizeMultiplier={1.2} style={[styles.chipLabel, { color: tint }]}>
        {label}
      </PlainText>
    </View>
  )
}

/** Says what the chips on the rows below mean. */
export function MenuPointsLegend() {
  const { colors } = useTheme()
  return (
    <View style={styles.legend}>
      <LegendEntry icon="loyalty" tint={colors.olive} text={t('cafe.legendEarn')} />
      <LegendEntry icon="gift" tint={colors.red} text={t('cafe.legendFree')} />
    </View>
  )
}

function LegendEntry({ icon, tint, text }: { icon: IconName; tint: string; text: string }) {
  return (
    <View style={styles.legendEntry}>
      <Icon name={icon} size={14} color={tint} />
      <Text variant="caption" tone="subtle">
        {text}
      </Text>
    </View>
  )
}

const styles = StyleSheet.create({
  chips: { flexDirection: 'row', gap: 4, flexShrink: 0 },
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 3,
    height: MENU_METRICS.chip,
    paddingHorizontal: 6,
    borderRadius: radii.pill,
  },
  chipLabel: { fontFamily: fonts.bodyBold, fontSize: 11, lineHeight: 14 },
  legend: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 16, rowGap: 4 },
  legendEntry: { flexDirection: 'row', alignItems: 'center', gap: 4 },
})
