/*
 * Draws the heading of a menu section, with title, item count and a short gold line, and has a
 * screen reader take it as one header with a single label.
 */
import { StyleSheet, View } from 'react-native'
import { formatNumber, itemCountLabel } from '@/cafes/cafeTexts'
import { Badge } from '@/ui/controls/Badge'
import { Text } from '@/ui/controls/Text'
import { withAlpha } from '@/ui/theme/colors'
import { useTheme } from '@/ui/theme/theme'
import { MENU_METRICS, SECTION_HEADER_BOTTOM, SECTION_HEADER_TOP } from './menuLayout'

/**
 * height is the full height of the header, paddings included; anything taller is clipped.
 */
type Props = { title: string; count: number; height: number }

export function MenuSectionHeader({ title, count, height }: Props) {
  const { colors } = useTheme()
  return (
    <View
      accessible
      accessibilityRole="header"
      accessibilityLabel={`${title}, ${itemCountLabel(count)}`}
      style={[styles.row, { height }]}
    >
      <Text variant="heading" numberOfLines={1} style={styles.title}>
        {title}
      </Text>
      <Badge label={formatNumber(count)} style={styles.count} />
      <View style={styles.end}>
        <View style={[styles.flourish, { backgroundColor: withAlpha(colors.gold, 0.5) }]} />
      </View>
    </View>
  )
}

/**
 * The title is the part that gives way: it shrinks and is cut to one line, while the badge keeps
 * its size. The end box takes up the width left over, which moves the gold line to the far edge.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingTop: SECTION_HEADER_TOP,
    paddingBottom: SECTION_HEADER_BOTTOM,
    paddingHorizontal: MENU_METRICS.inset,
    overflow: 'hidden',
  },
  title: { flexShrink: 1 },
  count: { alignSelf: 'center', flexShrink: 0 },
  end: { flexGrow: 1, alignItems: 'flex-end' },
  flourish: { width: 40, height: 2, borderRadius: 1 },
})
