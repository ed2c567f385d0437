/*
 * Draws a small chip for the table's realtime connection: a coloured light, and beside it a label
 * when there is room. The status picks the light, the border and the texts, and the chip keeps no
 * state of its own.
 */
import { StyleSheet, View } from 'react-native'
import type { RealtimeStatus } from '@/core/topicRegistry'
import { feltAccents } from '@/table/scene/feltAccents'
import { Text } from '@/ui/controls/Text'
import { withAlpha } from '@/ui/theme/colors'
import { useTheme } from '@/ui/theme/theme'
import { connectionCopy } from '../tableTexts'

/**
 * The `Record` type makes a new status without a colour a type error.
 */
const lights: Record<RealtimeStatus, string> = {
  connecting: feltAccents.gold,
  live: feltAccents.olive,
  offline: feltAccents.red,
}

/** Shows whether the table's realtime connection is live. */
export function ConnectionChip({ status, compact }: { status: RealtimeStatus; compact: boolean }) {
  const { table } = useTheme()
  const { label, accessibilityLabel } = connectionCopy(status)
  // The compact chip drops the visible label but keeps the spoken one. Screen readers announce a
  // change to `connecting` or `offline` politely, while `live` is not announced.
  return (
    <View
      accessible
      accessibilityLabel={accessibilityLabel}
      accessibilityLiveRegion={status === 'live' ? 'none' : 'polite'}
      style={[
        styles.chip,
        compact && styles.compact,
        {
          backgroundColor: table.chip,
          borderColor: status === 'offline' ? withAlpha(feltAccents.red, 0.7) : table.line,
        },
      ]}
    >
      <View style={[styles.light, { backgroundColor: lights[status] }]} />
      {!compact && (
        <Text variant="caption" tone="table" numberOfLines={1} maxFontSizeMultiplier={1.2}>
          {label}
        </Text>
      )}
    </View>
  )
}

/**
 * `compact` comes after `chip` in the style list and overrides it: 24 wide and 24 high with a
 * radius of 12 gives a circle.
 */
const styles = StyleSheet.create({
  chip: {
    height: 24,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    paddingHorizontal: 9,
    borderWidth: 1,
    borderRadius: 12,
  },
  compact: { width: 24, paddingHorizontal: 0 },
  light: { width: 7, height: 7, borderRadius: 4 },
})
