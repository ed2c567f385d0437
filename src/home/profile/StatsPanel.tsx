/*
 * Shows a strip of game chips and, below it, the figures of the chosen game. The stats of all
 * games come in one object, so another game is just another entry to read. Until the stats arrive,
 * each figure has a skeleton in its cell; when they fail to load, a message with a retry button
 * takes the place of the grid and the chips stay.
 */
import type { QueryStatus } from '@tanstack/react-query'
import { ScrollView, StyleSheet, View } from 'react-native'
import { type GameStats, type StatsByGame, winRate } from '@/account/gameStats'
import { type MessageKey, t } from '@/messages'
import { gameCatalog, type GameKey } from '@/model/games'
import { formatPoints } from '@/model/points/formatPoints'
import { Button } from '@/ui/controls/Button'
import { Chip } from '@/ui/controls/Chip'
import { Surface } from '@/ui/controls/Surface'
import { Text } from '@/ui/controls/Text'
import { Skeleton } from '@/ui/feedback/Skeleton'

/**
 * Pairs a label with the function that makes the display text from one game's stats. The grid and
 * its skeletons both run through this list, so a new figure needs only a new line. The label is
 * also the key and must be unique, and winRate has to give a whole percentage such as 50, since
 * only the sign is added.
 */
const figures: { label: MessageKey; read: (stats: GameStats) => string }[] = [
  { label: 'profile.wins', read: stats => formatPoints(stats.wins) },
  { label: 'profile.games', read: stats => formatPoints(stats.gamesPlayed) },
  { label: 'profile.winRate', read: stats => `${winRate(stats)}%` },
  { label: 'profile.streak', read: stats => formatPoints(stats.bestStreak) },
]

type Props = {
  game: GameKey
  onGameChange: (game: GameKey) => void
  stats: StatsByGame | undefined
  status: QueryStatus
  onRetry: () => void
}

/**
 * The error status is tested before the data, so figures from before a failed refetch are hidden
 * behind the message.
 */
export function StatsPanel({ game, onGameChange, stats, status, onRetry }: Props) {
  return (
    <View style={styles.column}>
      <GamePicker game={game} onChange={onGameChange} />
      {status === 'error' ? (
        <Surface tone="soft" style={styles.failure}>
          <Text variant="bodyStrong" tone="danger" accessibilityRole="alert">
            Your records could not be loaded.
          </Text>
          <Button size="sm" variant="outline" icon="refresh" label={t('common.retry')} onPress={onRetry} />
        </Surface>
      ) : (
        <View style={styles.grid}>
          {figures.map(({ label, read }) =>
            stats ? (
              <StatTile key={label} label={t(label)} value={read(stats[game])} />
            ) : (
              <Skeleton key={label} height={86} radius={18} style={styles.cell} />
            ),
          )}
        </View>
      )}
    </View>
  )
}

/**
 * The highlight follows the game prop, so the parent has to store what onChange reports. The grid
 * reads stats[game] with no fallback, so each game offered here needs an entry in the stats.
 */
function GamePicker({ game, onChange }: { game: GameKey; onChange: (game: GameKey) => void }) {
  return (
    <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.chips}>
      {gameCatalog.map(({ id, nameKey }) => (
        <Chip key={id} label={t(nameKey)} selected={id === game} onPress={() => onChange(id)} />
      ))}
    </ScrollView>
  )
}

/**
 * The value stands above the label on the screen, but is spoken after it, as in "Wins: 12".
 */
function StatTile({ value, label }: { value: string; label: string }) {
  return (
    <Surface accessible accessibilityLabel={`${label}: ${value}`} style={styles.cell}>
      <Text variant="display" numberOfLines={1}>
        {value}
      </Text>
      <Text variant="eyebrow" tone="subtle" numberOfLines={2}>
        {label}
      </Text>
    </Surface>
  )
}

/**
 * A basis of 40% with room to grow puts two cells in a row: two need 80% and the gap and stretch
 * over the rest, while a third would come to 120% and wraps. The four figures make two rows of
 * two.
 */
const styles = StyleSheet.create({
  column: { gap: 12 },
  chips: { gap: 6 },
  failure: { alignItems: 'flex-start', gap: 10 },
  grid: { flexDirection: 'row', flexWrap: 'wrap', gap: 10 },
  cell: { flexGrow: 1, flexBasis: '40%' },
})
