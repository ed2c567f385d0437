/*
 * Shows which way play goes round the table, as an icon with a short label beside it. The same
 * icon serves both ways: it is mirrored when the value is -1.
 */
import { StyleSheet, View } from 'react-native'
import { Icon } from '@/ui/controls/Icon'
import { Text } from '@/ui/controls/Text'
import { radii } from '@/ui/theme/palettes'
import { useTheme } from '@/ui/theme/theme'
import type { W7aydaTableView } from './tableView'

/**
 * The chip is one accessible element, so a screen reader speaks the view's accessibility label
 * instead of stopping at the icon and the text.
 */
export function DirectionChip({ direction }: { direction: W7aydaTableView['direction'] }) {
  const { table } = useTheme()
  return (
    <View
      accessible
      accessibilityRole="text"
      accessibilityLabel={direction.accessibilityLabel}
      style={[styles.chip, { backgroundColor: table.panel, borderColor: table.line }]}
    >
      <View style={direction.value === -1 && styles.mirrored}>
        <Icon name="rotate" size={16} color="#f0c468" strokeWidth={2.4} />
      </View>
      <Text variant="caption" tone="tableMuted">
        {direction.label}
      </Text>
    </View>
  )
}

const styles = StyleSheet.create({
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 5,
    paddingHorizontal: 9,
    paddingVertical: 2,
    borderWidth: 1,
    borderRadius: radii.pill,
  },
  mirrored: { transform: [{ scaleX: -1 }] },
})
