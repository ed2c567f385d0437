/*
 * Heads a rules page with the game's banner, names, tagline and facts. The Arabic name is hidden
 * from screen readers, so they read one heading and not the same name twice.
 */
import { StyleSheet, View } from 'react-native'
import { t } from '@/messages'
import type { GameCatalogEntry } from '@/model/games'
import { Badge } from '@/ui/controls/Badge'
import { Surface } from '@/ui/controls/Surface'
import { Text } from '@/ui/controls/Text'
import { GamePicture } from '../GamePicture'

export const RulesHero = ({ game }: { game: GameCatalogEntry }) => (
  <Surface padding={0} style={styles.card}>
    <GamePicture game={game} style={styles.banner} />
    <View style={styles.body}>
      <View style={styles.names}>
        <Text variant="title" accessibilityRole="header">
          {t(game.nameKey)}
        </Text>
        <Text variant="heading" tone="gold" aria-hidden>
          {game.arabic}
        </Text>
      </View>
      <Text tone="subtle">{t(game.tagKey)}</Text>
      <View style={styles.facts}>
        <Badge icon="users" label={game.players} />
        <Badge icon="clock" label={game.duration} />
        <Badge label={t(game.difficultyKey)} />
      </View>
    </View>
  </Surface>
)

/**
 * The surface has no padding, so the banner reaches its edges and the body brings its own. The
 * banner's height follows from its width: at 360 wide, a ratio of 3 makes it 120 high.
 */
const styles = StyleSheet.create({
  card: { overflow: 'hidden' },
  banner: { aspectRatio: 3 },
  body: { gap: 4, padding: 16, paddingTop: 12 },
  names: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
  facts: { flexDirection: 'row', flexWrap: 'wrap', gap: 6, marginTop: 6 },
})
