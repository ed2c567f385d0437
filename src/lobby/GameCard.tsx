/*
 * Draws one game of the catalogue as a card with its picture, its facts and the ways to start it.
 * The active flag decides what can be pressed: an inactive game loses the friends, play and
 * practice buttons and gets a pill instead, but its rules stay open to read. The café is passed
 * along as a function, so the friends button and PlayButton each ask for it when pressed and not
 * when the card renders.
 */
import { router } from 'expo-router'
import { StyleSheet, View } from 'react-native'
import { t } from '@/messages'
import type { GameCatalogEntry } from '@/model/games'
import { Button } from '@/ui/controls/Button'
import { Icon, type IconName } from '@/ui/controls/Icon'
import { Surface } from '@/ui/controls/Surface'
import { Text } from '@/ui/controls/Text'
import { radii } from '@/ui/theme/palettes'
import { useTheme } from '@/ui/theme/theme'
import type { CafeAttribution } from './cafeAttribution'
import { GamePicture } from './GamePicture'
import { openLaunch } from './openLaunch'
import { PlayButton } from './PlayButton'
import { PracticeButton } from './PracticeButton'

export type GameCardProps = {
  game: GameCatalogEntry
  /**
   * Goes to both openLaunch and PlayButton; the latter turns into a sign-in button when this is
   * false.
   */
  signedIn: boolean
  /** Asked at each press. */
  cafe?: () => CafeAttribution | null
}

/** A game's card, with the buttons that start it. */
export function GameCard({ game, signedIn, cafe }: GameCardProps) {
  // Shown as the heading and also added to the labels of the two icon-only buttons, because
  // several cards in a list would otherwise read out the same "rules" button with no hint of the
  // game.
  const name = t(game.nameKey)
  return (
    <Surface padding={14} style={[styles.card, !game.active && styles.inactive]}>
      <View style={styles.top}>
        <GamePicture game={game} style={styles.picture} />
        <View style={styles.texts}>
          <View style={styles.heading}>
            <Text variant="heading" numberOfLines={1} accessibilityRole="header" style={styles.name}>
              {name}
            </Text>
            {game.active && (
              <Button
                icon="users"
                size="sm"
                variant="outline"
                accessibilityLabel={`${t('matchmaking.withFriends')}: ${name}`}
                onPress={() => openLaunch(game.id, { cafe: cafe?.(), signedIn })}
              />
            )}
            <Button
              icon="help"
              size="sm"
              variant="outline"
              accessibilityLabel={`${t('games.rules')}: ${name}`}
              onPress={() => router.navigate({ pathname: '/rules/[game]', params: { game: game.id } })}
            />
          </View>
          <Text variant="caption" tone="subtle" numberOfLines={1}>
            {t(game.badgeKey)}
          </Text>
          <View style={styles.facts}>
            <Fact icon="users" label={game.players} />
            <Fact icon="clock" label={game.duration} />
            <Fact icon="star" label={t(game.difficultyKey)} />
          </View>
        </View>
      </View>
      {game.active ? (
        <View style={styles.actions}>
          <PlayButton game={game.id} signedIn={signedIn} cafe={cafe} icon="play" style={styles.action} />
          <PracticeButton game={game.id} style={styles.action} />
        </View>
      ) : (
        <UnavailablePill />
      )}
    </Surface>
  )
}

/**
 * A small icon with a caption. The icon takes its colour from the theme directly, to match the
 * subtle tone of the text beside it.
 */
export function Fact({ icon, label }: { icon: IconName; label: string }) {
  const { colors } = useTheme()
  return (
    <View style={styles.fact}>
      <Icon name={icon} size={13} color={colors.subtle} />
      <Text variant="caption" tone="subtle">
        {label}
      </Text>
    </View>
  )
}

function UnavailablePill() {
  const { colors } = useTheme()
  return (
    <View style={[styles.pill, { backgroundColor: colors.muted }]}>
      <Text variant="label" tone="muted">
        {t('games.unavailable')}
      </Text>
    </View>
  )
}

/**
 * The picture needs its 84 by 84 here, since GamePicture brings no size of its own. In the heading
 * the name takes the free width, which keeps the buttons at the far edge and cuts a long name to
 * one line. minWidth 0 lets the text column shrink below the width of its content. The two actions
 * share their row equally.
 */
const styles = StyleSheet.create({
  card: { gap: 14 },
  inactive: { opacity: 0.7 },
  top: { flexDirection: 'row', gap: 12 },
  picture: { width: 84, height: 84, borderRadius: 18 },
  texts: { flex: 1, minWidth: 0, justifyContent: 'center' },
  heading: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  name: { flex: 1 },
  facts: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 10, rowGap: 2, marginTop: 6 },
  fact: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  actions: { flexDirection: 'row', gap: 10 },
  action: { flex: 1, paddingHorizontal: 10 },
  pill: { alignItems: 'center', paddingVertical: 11, borderRadius: radii.pill },
})
