/*
 * Shows a panel, on the cloth of the game being played, that tells the player about the table they
 * still hold and offers one button back to it. The room supplies everything: badges for status and
 * game, the name used in the sentence, and the target of the button. The lobby puts this in the
 * place of its quick play panel while there is an active room.
 */
import { router } from 'expo-router'
import { StyleSheet, View } from 'react-native'
import { t } from '@/messages'
import { getGame } from '@/model/games'
import { ownTableName } from '@/model/points/tableStake'
import type { ActiveRoom } from '@/model/rooms/activeRoom'
import { roomStatusLabel } from '@/model/rooms/roomLife'
import { Badge } from '@/ui/controls/Badge'
import { Button } from '@/ui/controls/Button'
import { Text } from '@/ui/controls/Text'
import { Felt } from '@/ui/felt/Felt'
import { feltStyles } from '@/ui/felt/feltColors'
import { returnToRoom } from '../returnToRoom'
import { FeltTile } from './FeltTile'

/** Leads back to the table at which the player has a seat. A player can have only one. */
export function ActiveRoomNotice({ room }: { room: ActiveRoom }) {
  // The room code gets a badge only when the table was not matchmade. The same flag goes to
  // ownTableName, along with the name and stake, to word the table's name.
  const { code, game, matchmade, name, stakePoints: stake, status } = room
  // Translated once, as the badge, the sentence and the table's name all use it.
  const gameName = t(`game.${game}`)
  return (
    <Felt feltKey={getGame(game)?.felt} radius={24} style={styles.panel}>
      <View style={styles.top}>
        <FeltTile icon="lock" />
        <View style={styles.badges}>
          <Badge tone="table" label={roomStatusLabel(status)} />
          <Badge tone="table" label={gameName} />
          {!matchmade && <Badge tone="table" label={code} />}
        </View>
      </View>
      <Text variant="title" tone="cream" accessibilityRole="header">
        {t('lobby.activeTableLockTitle')}
      </Text>
      <Text style={feltStyles.soft}>
        {t('lobby.activeTableLockDescription', {
          game: gameName,
          room: ownTableName({ gameName, matchmade, name, stake }),
        })}
      </Text>
      <Button
        block
        variant="gold"
        icon="play"
        label={t('lobby.activeTableReturn')}
        onPress={() => returnToRoom(room, router.dismissTo)}
      />
    </Felt>
  )
}

const styles = StyleSheet.create({
  panel: { gap: 12, padding: 18 },
  top: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  badges: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', gap: 6 },
})
