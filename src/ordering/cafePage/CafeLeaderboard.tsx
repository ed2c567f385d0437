/*
 * Lists a café's players with their place, avatar, name and record of wins. The given order is the
 * ranking: nothing is sorted here and places are counted from the position, so two players with
 * equal wins still get 1 and 2.
 */
import { StyleSheet, View } from 'react-native'
import { shownPlayerName } from '@/cafes/cafeTexts'
import type { PartnerCafeDetail } from '@/cafes/partnerCafe'
import { t } from '@/messages'
import { Avatar } from '@/ui/controls/Avatar'
import { Surface } from '@/ui/controls/Surface'
import { Text } from '@/ui/controls/Text'
import { useTheme } from '@/ui/theme/theme'

export function CafeLeaderboard({ leaderboard }: Pick<PartnerCafeDetail, 'leaderboard'>) {
  const { colors } = useTheme()
  // The line goes above each row but the first, which has a gold ground instead. Three rows thus
  // get two lines, with none at the panel's outer edge.
  const parted = { borderTopWidth: StyleSheet.hairlineWidth, borderTopColor: colors.line }
  return (
    <Surface padding={0} style={styles.panel}>
      {leaderboard.map(({ userId, displayName, avatarColor, wins, games }, place) => (
        <View key={userId} style={[styles.row, place === 0 ? { backgroundColor: colors.goldSoft } : parted]}>
          <Text
            variant="number"
            tone={place === 0 ? 'goldForeground' : 'subtle'}
            align="center"
            style={styles.rank}
          >
            {place + 1}
          </Text>
          <Avatar size="sm" name={shownPlayerName(displayName)} color={avatarColor} />
          <Text variant="subheading" numberOfLines={1} style={styles.name}>
            {shownPlayerName(displayName)}
          </Text>
          <Text variant="small" tone={place === 0 ? 'goldForeground' : 'subtle'}>
            {t('cafes.winRecord', { wins, games })}
          </Text>
        </View>
      ))}
    </Surface>
  )
}

/**
 * The fixed rank width keeps avatars in one column whether the place is 9 or 10. Clipping holds
 * the gold first row inside the panel, which has no padding.
 */
const styles = StyleSheet.create({
  panel: { overflow: 'hidden' },
  row: { flexDirection: 'row', alignItems: 'center', gap: 10, minHeight: 52, paddingHorizontal: 14 },
  rank: { width: 24 },
  name: { flex: 1 },
})
