/*
 * Shows the room the player can go back to, with the game's picture, the table's name and a button
 * that returns there.
 */
import { StyleSheet, View } from 'react-native'
import { GamePicture } from '@/lobby/GamePicture'
import { returnToRoom } from '@/lobby/returnToRoom'
import { t } from '@/messages'
import { getGame } from '@/model/games'
import { ownTableName } from '@/model/points/tableStake'
import type { ActiveRoom } from '@/model/rooms/activeRoom'
import { Button } from '@/ui/controls/Button'
import { Surface } from '@/ui/controls/Surface'
import { Text } from '@/ui/controls/Text'

/** The table at which the player still has a seat. */
export function ResumeCard({ room }: { room: ActiveRoom }) {
  const { name, code, matchmade, stakePoints: stake } = room
  const game = getGame(room.game)
  // A game that is not in the catalogue still gets a card: its raw id stands in for the name, and
  // the picture is left out.
  const gameName = game ? t(game.nameKey) : room.game
  const table = ownTableName({ gameName, matchmade, name, stake })
  return (
    <Surface tone="gold" padding={12} style={styles.card}>
      {game && <GamePicture game={game} style={styles.picture} />}
      <View style={styles.texts}>
        <Text variant="label" numberOfLines={2}>
          {t('banner.activeRoom', { game: gameName })}
        </Text>
        <Text variant="caption" tone="goldForeground" numberOfLines={1}>
          {matchmade ? table : `${table} · ${code}`}
        </Text>
      </View>
      <Button size="sm" icon="play" label={t('home.resume')} onPress={() => returnToRoom(room)} />
    </Surface>
  )
}

/**
 * The texts take the width left between picture and button; the minimum width of 0 lets them
 * shrink, so a long name can't push the button out.
 */
const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  picture: { width: 64, height: 44, borderRadius: 10 },
  texts: { flex: 1, minWidth: 0 },
})
