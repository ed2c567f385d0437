/*
 * Lists the places below the podium under a small header, and offers a skeleton for the time
 * before they arrive. Rows are drawn in growing numbers rather than all at once, which keeps a
 * long board from holding up the first frame. The viewer's own row is tinted and badged, and the
 * lines between rows make way for it.
 */
import { StyleSheet, View } from 'react-native'
import { t } from '@/messages'
import { formatPoints } from '@/model/points/formatPoints'
import { Avatar } from '@/ui/controls/Avatar'
import { Badge } from '@/ui/controls/Badge'
import { Text } from '@/ui/controls/Text'
import { Skeleton, SkeletonBlock, SkeletonGroup } from '@/ui/feedback/Skeleton'
import { useProgressiveCount } from '@/ui/feedback/useProgressiveCount'
import { withAlpha } from '@/ui/theme/colors'
import { useTheme } from '@/ui/theme/theme'
import { spokenEntry } from './champsTexts'
import type { LeaderboardEntry } from './leaderboard'

/**
 * The step handed to useProgressiveCount for the rows drawn.
 */
const ROWS_AT_A_TIME = 12

/**
 * The points heading can be replaced because the week's board counts points won in the week, not
 * the points held.
 */
type Props = { entries: LeaderboardEntry[]; viewerId: string | null; pointsLabel?: string }

/** The places below the podium. */
export function LeaderboardList({ entries, viewerId, pointsLabel = t('points.gamePoints') }: Props) {
  const { colors } = useTheme()
  // Stays above the early return: React needs the same hooks to run in the same order on each
  // render.
  const drawn = useProgressiveCount(entries.length, ROWS_AT_A_TIME)
  if (entries.length === 0) return null
  // Rows are cut from the start of the list, so an index means the same in both. The line above a
  // row is left out for the first row, the viewer's row and the one after it: with the viewer at
  // index 2, rows 1 and 4 have a line, 2 and 3 none. The test for index 0 has to come before the
  // look at the row above, as index -1 has no entry to read.
  const mine = (index: number) => entries[index].userId === viewerId
  return (
    <View>
      <View aria-hidden style={[styles.header, { backgroundColor: colors.card }]}>
        <Text variant="eyebrow" tone="subtle">{`${t('champs.rank')} · ${t('champs.player')}`}</Text>
        <Text variant="eyebrow" tone="subtle">
          {pointsLabel}
        </Text>
      </View>
      {entries.slice(0, drawn).map((entry, index) => (
        <LeaderboardRow
          key={entry.userId}
          entry={entry}
          mine={mine(index)}
          divider={index > 0 && !mine(index) && !mine(index - 1)}
        />
      ))}
    </View>
  )
}

/**
 * Is one element to a screen reader, which speaks the label in place of the texts inside: the
 * rank, the name, a word for the viewer's own row, and the points.
 */
function LeaderboardRow({
  entry,
  mine,
  divider,
}: {
  entry: LeaderboardEntry
  mine: boolean
  /**
   * Asks for a line at the top edge, so it is the lower of two rows that draws it.
   */
  divider: boolean
}) {
  const { colors } = useTheme()
  return (
    <View
      accessible
      accessibilityLabel={`${t('champs.rank')} ${entry.rank}: ${spokenEntry(entry, mine)}`}
      style={[
        styles.row,
        divider && { borderTopWidth: 1, borderTopColor: colors.line },
        mine && { borderRadius: 14, backgroundColor: withAlpha(colors.gold, 0.16) },
      ]}
    >
      <View style={[styles.disc, { backgroundColor: mine ? colors.goldSoft : colors.background2 }]}>
        <Text variant="number" tone={mine ? 'goldForeground' : 'subtle'}>
          {entry.rank}
        </Text>
      </View>
      <Avatar size="sm" name={entry.displayName} color={entry.avatarColor} uri={entry.avatarUrl} />
      <View style={styles.names}>
        <View style={styles.nameLine}>
          <Text variant="subheading" numberOfLines={1} style={styles.name}>
            {entry.displayName}
          </Text>
          {mine && <Badge tone="gold" label={t('champs.you')} />}
        </View>
        <Text variant="caption" tone="subtle" numberOfLines={1}>{`@${entry.username}`}</Text>
      </View>
      <View>
        <Text variant="number" align="right" style={styles.points}>
          {formatPoints(entry.gamePoints)}
        </Text>
        <Text variant="caption" tone="subtle" align="right">
          {t('points.chip')}
        </Text>
      </View>
    </View>
  )
}

/**
 * Imitates the list's shape: a bar as high as the header, then five rows with a disc of 36, two
 * lines for the names and one for the points. The whole is announced once, as loading.
 */
export function LeaderboardSkeleton() {
  return (
    <View
      accessibilityRole="progressbar"
      accessibilityLabel={t('champs.loading')}
      style={styles.placeholders}
    >
      <Skeleton height={40} radius={14} />
      {[1, 2, 3, 4, 5].map(row => (
        <SkeletonGroup key={row} style={styles.placeholderRow}>
          <SkeletonBlock width={36} height={36} radius={18} />
          <View style={styles.placeholderNames}>
            <SkeletonBlock width="62%" height={14} />
            <SkeletonBlock width="38%" height={12} />
          </View>
          <SkeletonBlock width={52} height={16} />
        </SkeletonGroup>
      ))}
    </View>
  )
}

/**
 * The names take the room that is left and may shrink below their text, so long ones are cut and
 * the points stay in view. In the upper line the name gives way to the badge.
 */
const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 40,
    marginBottom: 6,
    paddingHorizontal: 14,
    borderRadius: 14,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: 10, minHeight: 64, paddingHorizontal: 10 },
  disc: { width: 36, height: 36, borderRadius: 18, alignItems: 'center', justifyContent: 'center' },
  names: { flex: 1, minWidth: 0 },
  nameLine: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  name: { flexShrink: 1 },
  points: { fontSize: 17, lineHeight: 22 },
  placeholders: { gap: 22 },
  placeholderRow: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingHorizontal: 10 },
  placeholderNames: { flex: 1, gap: 6 },
})
