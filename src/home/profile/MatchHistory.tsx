/*
 * Shows the recent matches under a heading, with a button that loads the next page. The query
 * itself lives with the caller, which passes its state in and gets the presses back through
 * onLoadMore and onRetry. Matches turns that state into one of four views: skeleton, failure,
 * empty note or rows.
 */
import type { QueryStatus } from '@tanstack/react-query'
import { StyleSheet, View } from 'react-native'
import { formatMatchDate, historyScore, type MatchHistoryEntry } from '@/account/matchHistory'
import { t } from '@/messages'
import { Badge } from '@/ui/controls/Badge'
import { Button } from '@/ui/controls/Button'
import { rowStyles } from '@/ui/controls/ListRow'
import { Surface } from '@/ui/controls/Surface'
import { Text } from '@/ui/controls/Text'
import { SkeletonBlock, SkeletonGroup } from '@/ui/feedback/Skeleton'
import { EmptyState } from '@/ui/shell/EmptyState'
import { LoadFailure } from '../LoadFailure'
import { RowPanel } from './RowPanel'

type Props = {
  /**
   * The items of all pages loaded so far, in one flat list.
   */
  items: MatchHistoryEntry[]
  status: QueryStatus
  hasNextPage: boolean
  /**
   * True while a further page is on its way; the rows already shown stay in place meanwhile.
   */
  loadingMore: boolean
  onLoadMore: () => void
  onRetry: () => void
}

/**
 * The button needs a successful status as well as a next page, so it is not offered beside the
 * skeleton or the failure message.
 */
export function MatchHistory({ items, status, hasNextPage, loadingMore, onLoadMore, onRetry }: Props) {
  return (
    <View style={styles.column}>
      <View>
        <Text variant="heading" accessibilityRole="header">
          {t('profile.recentMatches')}
        </Text>
        <Text variant="small" tone="subtle">
          {t('profile.recentDescription')}
        </Text>
      </View>
      <Matches items={items} status={status} onRetry={onRetry} />
      {status === 'success' && hasNextPage && (
        <Button
          block
          variant="outline"
          icon="arrowDown"
          label={t(loadingMore ? 'common.loading' : 'profile.loadMore')}
          loading={loadingMore}
          onPress={onLoadMore}
        />
      )}
    </View>
  )
}

/**
 * The status is tested before the length because a pending query has no items either; the other
 * way round, "no matches" would show while the first page loads. An error also wins over items, so
 * rows that were loaded before a failed refetch give way to the message and its retry.
 */
function Matches({ items, status, onRetry }: Pick<Props, 'items' | 'status' | 'onRetry'>) {
  if (status === 'pending') return <HistorySkeleton />
  if (status === 'error' || items.length === 0) {
    return (
      <Surface padding={0}>
        {status === 'error' ? (
          <LoadFailure size="sm" title={t('profile.historyError')} onRetry={onRetry} />
        ) : (
          <EmptyState icon="cards" title={t('profile.noMatches')} />
        )}
      </Surface>
    )
  }
  // Keyed by match, so rows keep their identity when a new page is added below them.
  return (
    <RowPanel>
      {items.map(item => (
        <HistoryRow key={item.matchId} item={item} />
      ))}
    </RowPanel>
  )
}

function HistoryRow({ item }: { item: MatchHistoryEntry }) {
  const result = t(item.won ? 'profile.won' : 'profile.lost')
  // With || an empty room name falls back to the code just as a missing one does.
  const room = item.roomName || item.roomCode
  const time = formatMatchDate(item.completedAt)
  const score = historyScore(item)
  // The score of these two games is set in large heading type. Any other game gets small type in
  // the placing column, where a longer text can wrap.
  const twoSides = item.game === 'chkobba' || item.game === 'belote'
  // The row is read out as one sentence, in the order result, room, time and score, instead of as
  // four separate texts.
  return (
    <View accessible accessibilityLabel={`${result}: ${room}, ${time}, ${score}`} style={styles.row}>
      <Badge tone={item.won ? 'gold' : 'outline'} label={result} style={styles.result} />
      <View style={rowStyles.texts}>
        <Text variant="bodyStrong" numberOfLines={1}>
          {room}
        </Text>
        <Text variant="caption" tone="subtle">
          {time}
        </Text>
      </View>
      <Text variant={twoSides ? 'heading' : 'smallStrong'} align="right" style={!twoSides && styles.placing}>
        {score}
      </Text>
    </View>
  )
}

/**
 * The placeholder rows share styles.row with the real ones, so both have the same minimum height
 * and spacing. The role and label on the panel tell a screen reader that something is loading,
 * which the grey blocks cannot.
 */
function HistorySkeleton() {
  return (
    <RowPanel accessibilityRole="progressbar" accessibilityLabel={t('profile.loadingHistory')}>
      {[1, 2, 3].map(row => (
        <SkeletonGroup key={row} style={styles.row}>
          <SkeletonBlock width={48} height={22} radius={11} />
          <View style={styles.bars}>
            <SkeletonBlock width="60%" height={14} />
            <SkeletonBlock width="42%" height={12} />
          </View>
          <SkeletonBlock width={44} height={18} />
        </SkeletonGroup>
      ))}
    </RowPanel>
  )
}

const styles = StyleSheet.create({
  column: { gap: 12 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 10, minHeight: 64, paddingVertical: 8 },
  result: { alignSelf: 'center', justifyContent: 'center', minWidth: 46 },
  // Enough for "penalty points" on a line of its own; the rest is left to the room and the date.
  placing: { flexBasis: 100, maxWidth: '42%' },
  bars: { flex: 1, gap: 6 },
})
