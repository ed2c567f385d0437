/*
 * Puts the ways to start a game at the foot of its rules page, or just a notice if the game is
 * inactive. No café is passed on from here, so the play button leads a guest to sign in and a
 * signed-in player to the quick match.
 */
import { StyleSheet, View } from 'react-native'
import { t } from '@/messages'
import type { GameCatalogEntry } from '@/model/games'
import { Button } from '@/ui/controls/Button'
import { Text } from '@/ui/controls/Text'
import { FooterBar } from '@/ui/shell/FooterBar'
import { openLaunch } from '../openLaunch'
import { PlayButton } from '../PlayButton'
import { PracticeButton } from '../PracticeButton'

type Props = { game: GameCatalogEntry; signedIn: boolean }

/** The rules page's buttons: a private table, practice or a quick match. */
export function RulesFooter({ game: { id, active }, signedIn }: Props) {
  if (!active) {
    return (
      <FooterBar>
        <Text variant="label" tone="subtle" align="center">
          {t('games.unavailable')}
        </Text>
      </FooterBar>
    )
  }
  // The return path brings a guest back to the same page after signing in: for the id "rami" it is
  // "/rules/rami". It has to follow the route's own path if that is ever moved.
  return (
    <FooterBar>
      <View style={styles.row}>
        <Button
          icon="users"
          variant="outline"
          label={t('matchmaking.withFriends')}
          onPress={() => openLaunch(id, { signedIn })}
          style={styles.half}
        />
        <PracticeButton game={id} style={styles.half} />
      </View>
      <PlayButton block game={id} signedIn={signedIn} returnTo={`/rules/${id}`} icon="play" />
    </FooterBar>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 8 },
  half: { flex: 1, paddingHorizontal: 10 },
})
