/*
 * Draws a small eye icon with the number of people watching, and announces changes politely to
 * screen readers.
 */
import { StyleSheet, View } from 'react-native'
import type { RoomSpectatorRequest } from '@/social/watchRequests'
import { feltAccents } from '@/table/scene/feltAccents'
import { Icon } from '@/ui/controls/Icon'
import { Text } from '@/ui/controls/Text'
import { useTheme } from '@/ui/theme/theme'
import { watcherNames, watchersLabel } from '../spectators/watchers'

export function WatchersChip({ watching }: { watching: RoomSpectatorRequest[] }) {
  const { table } = useTheme()
  // `accessible` makes the chip one element, so a screen reader reads the full label instead of a
  // bare number. The number is the length of what `watcherNames` returns, not of `watching`, so a
  // change in that helper changes the count.
  return (
    <View
      accessible
      accessibilityLabel={watchersLabel(watching)}
      accessibilityLiveRegion="polite"
      style={[styles.chip, { backgroundColor: table.chip, borderColor: table.line }]}
    >
      <Icon name="eye" size={13} color={feltAccents.gold} />
      <Text variant="caption" tone="table" maxFontSizeMultiplier={1.2}>
        {watcherNames(watching).length}
      </Text>
    </View>
  )
}

const styles = StyleSheet.create({
  chip: {
    height: 24,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingHorizontal: 8,
    borderWidth: 1,
    borderRadius: 12,
  },
})
