/*
 * Shows the state of the realtime connection as a small pill with a coloured dot and a label. The
 * status picks an entry in looks, which holds a palette key and a message key instead of finished
 * values, so the colour follows the current theme. FriendsOffline wraps the pill for places that
 * need it only when the connection is down; otherwise it yields false, which React draws as
 * nothing.
 */
import { StyleSheet, View } from 'react-native'
import type { RealtimeStatus } from '@/core/topicRegistry'
import { type MessageKey, t } from '@/messages'
import { Text } from '@/ui/controls/Text'
import { type Palette, radii } from '@/ui/theme/palettes'
import { useTheme } from '@/ui/theme/theme'

export function RealtimeBadge({ status }: { status: RealtimeStatus }) {
  const { colors } = useTheme()
  // The table is declared further down the module, which works because this runs at render, after
  // the module has been evaluated.
  const { color, label } = looks[status]
  return (
    <View
      accessible
      accessibilityLabel={t(label)}
      accessibilityLiveRegion="polite"
      style={[styles.pill, { borderColor: colors.line, backgroundColor: colors.card }]}
    >
      <View style={[styles.dot, { backgroundColor: colors[color] }]} />
      <Text variant="caption" tone="subtle" numberOfLines={1} style={styles.label}>
        {t(label)}
      </Text>
    </View>
  )
}

/** Tells the player that realtime is offline, so that updates come later, by polling. */
export const FriendsOffline = ({ status }: { status: RealtimeStatus }) =>
  status === 'offline' && <RealtimeBadge status={status} />

/**
 * The satisfies check demands an entry for every status, while the const assertion keeps the exact
 * key names for the lookups in the palette and the messages.
 */
const looks = {
  live: { color: 'olive', label: 'friends.realtimeLive' },
  offline: { color: 'red', label: 'friends.realtimeOffline' },
  connecting: { color: 'gold', label: 'friends.realtimeConnecting' },
} as const satisfies Record<RealtimeStatus, { color: keyof Palette; label: MessageKey }>

const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: 6,
    paddingHorizontal: 10,
    paddingVertical: 4,
    borderWidth: 1,
    borderRadius: radii.pill,
    maxWidth: '100%',
  },
  dot: { width: 8, height: 8, borderRadius: 4 },
  label: { flexShrink: 1 },
})
