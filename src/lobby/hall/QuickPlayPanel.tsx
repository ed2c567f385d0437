/*
 * Offers the active games as a radio group on a felt panel, followed by the ways to start. The
 * selection belongs to the parent: pressing an option only reports its id, and the new value comes
 * back to recolour the cloth, mark the option and set the game of the play button. A signed-in
 * player gets two buttons, for quick play and for friends, while a guest can still browse the
 * games but gets a single login button.
 */
import { Pressable, StyleSheet, View } from 'react-native'
import { t } from '@/messages'
import { gameCatalog, type GameCatalogEntry, type GameKey, getGame } from '@/model/games'
import { getPlayerCountOptions } from '@/model/launchDefaults'
import { ariaState } from '@/ui/controls/ariaState'
import { Button } from '@/ui/controls/Button'
import { Icon } from '@/ui/controls/Icon'
import { Text } from '@/ui/controls/Text'
import { haptic } from '@/ui/feedback/haptic'
import { Felt } from '@/ui/felt/Felt'
import { FELT_GLASS, FELT_GLASS_LINE, FELT_GOLD, feltStyles } from '@/ui/felt/feltColors'
import { useNarrowPhone } from '@/ui/theme/useNarrowPhone'
import { PlayButton } from '../PlayButton'
import { FeltTile } from './FeltTile'
import { formatSeatOptions } from './seatOptions'

type Props = {
  /**
   * Chooses the line under the title as well as the buttons below the games.
   */
  signedIn: boolean
  /**
   * Also sets the cloth and the game that the play button starts, so all three change together.
   */
  selectedGame: GameKey
  onSelectGame: (game: GameKey) => void
  /**
   * Receives no game: the parent already holds the selection and uses its own copy.
   */
  onWithFriends: () => void
  /**
   * Reachable only for a guest, as the button isn't drawn once signed in.
   */
  onSignIn: () => void
}

/** Pick a game, then strangers or friends. The cloth is that of the game. */
export function QuickPlayPanel({ signedIn, selectedGame, onSelectGame, onWithFriends, onSignIn }: Props) {
  // On a narrow phone this gives the options 12 more in width, 6 from each side.
  const padding = useNarrowPhone() ? 12 : 18
  return (
    <Felt feltKey={getGame(selectedGame)?.felt} radius={24} style={[styles.panel, { padding }]}>
      <View style={styles.head}>
        <FeltTile icon="zap" />
        <View style={styles.titles}>
          <Text variant="title" tone="cream" accessibilityRole="header">
            {t('lobby.playNow')}
          </Text>
          <Text variant="small" style={feltStyles.soft}>
            {t(signedIn ? 'lobby.playNowDescription' : 'lobby.signInCreateDescription')}
          </Text>
        </View>
      </View>
      <View accessibilityRole="radiogroup" accessibilityLabel={t('lobby.game')} style={styles.games}>
        {gameCatalog
          .filter(({ active }) => active)
          .map(game => (
            <GameOption
              key={game.id}
              game={game}
              selected={game.id === selectedGame}
              onSelect={() => onSelectGame(game.id)}
            />
          ))}
      </View>
      {signedIn ? (
        <View style={styles.actions}>
          <PlayButton
            game={selectedGame}
            signedIn
            label={t('lobby.playNow')}
            icon="play"
            style={styles.action}
          />
          <Button
            variant="felt"
            icon="users"
            label={t('matchmaking.withFriends')}
            onPress={onWithFriends}
            style={styles.action}
          />
        </View>
      ) : (
        <Button block icon="user" label={t('auth.login')} onPress={onSignIn} />
      )}
    </Felt>
  )
}

type OptionProps = { game: GameCatalogEntry; selected: boolean; onSelect: () => void }

/**
 * One choice in the radio group. The whole tile is the control, so its label joins the name, the
 * word for players and the seat counts into one phrase, and the checked state is passed on
 * separately. The gold border and the corner tick show that same state to the eye.
 */
function GameOption({ game, selected, onSelect }: OptionProps) {
  // Two colours, running from the top left corner of the suit tile to the bottom right.
  const [start, end] = game.gradient2
  // The smaller tile leaves 8 more for the name, which is cut to one line. As the tile has a fixed
  // size, the suit on it ignores the system's font scaling, or a large setting would push it over
  // the edge.
  const side = useNarrowPhone() ? 30 : 38
  const name = t(game.nameKey)
  // Formatted once, so the spoken label and the visible caption can't differ.
  const seats = formatSeatOptions(getPlayerCountOptions(game.id))
  return (
    <Pressable
      accessibilityRole="radio"
      accessibilityLabel={`${name}, ${t('lobby.players')} ${seats}`}
      {...ariaState({ checked: selected })}
      onPress={() => {
        // Runs on every press, including one on the option already selected.
        haptic('selection')
        onSelect()
      }}
      style={({ pressed }) => [styles.game, selected && styles.selected, pressed && styles.pressed]}
    >
      <View
        style={[
          styles.suit,
          {
            width: side,
            height: side,
            backgroundImage: `linear-gradient(to bottom right, ${start}, ${end})`,
          },
        ]}
      >
        <Text variant="heading" tone="cream" allowFontScaling={false}>
          {game.suit}
        </Text>
      </View>
      <View style={styles.texts}>
        <Text variant="label" tone="cream" numberOfLines={1}>
          {name}
        </Text>
        <View style={styles.seats}>
          <Icon name="users" size={12} color={feltStyles.soft.color} />
          <Text variant="caption" numberOfLines={1} style={feltStyles.soft}>
            {seats}
          </Text>
        </View>
      </View>
      {selected && (
        <View style={styles.check}>
          <Icon name="checkCircle" size={15} color={FELT_GOLD} />
        </View>
      )}
    </Pressable>
  )
}

/**
 * A basis of 45% puts two games on a line, since a third would need 135%. In a row 300 wide, two
 * take 135 each plus the gap of 10, and growing shares out the 20 left over, giving 145 each. A
 * last game alone on its line grows to the full width. The two action buttons also grow, and wrap
 * when they don't fit side by side.
 */
const styles = StyleSheet.create({
  panel: { gap: 16 },
  head: { flexDirection: 'row', gap: 12 },
  titles: { flex: 1, minWidth: 0, gap: 2 },
  games: { flexDirection: 'row', flexWrap: 'wrap', gap: 10 },
  game: {
    flexGrow: 1,
    flexBasis: '45%',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 60,
    paddingHorizontal: 9,
    borderWidth: 1.5,
    borderRadius: 18,
    backgroundColor: FELT_GLASS,
    borderColor: FELT_GLASS_LINE,
  },
  selected: { backgroundColor: 'rgba(0, 0, 0, 0.26)', borderColor: FELT_GOLD },
  // In the corner, where it takes no room from the name.
  check: { position: 'absolute', top: 5, right: 6 },
  pressed: { opacity: 0.8 },
  suit: {
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 12,
    borderColor: FELT_GLASS_LINE,
  },
  texts: { flex: 1, minWidth: 0 },
  seats: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  actions: { flexDirection: 'row', flexWrap: 'wrap', gap: 10 },
  action: { flexGrow: 1, paddingHorizontal: 10 },
})
