/*
 * Lays out a table with no cards or seats for one game at a time. The address picks the first game
 * and the number of players; after that the names in the top bar change the game. The game is also
 * the layout's key, so a change mounts a new table and carries no state over from the old one.
 */
import { useState } from 'react'
import { Text, View } from 'react-native'
import { type GameKey, gameCatalog, isGameKey } from '@/model/games'
import { beloteMatFrame, chkobbaMatFrame, type MatFrame, ramiMatFrame } from '@/table/scene/matFrames'
import { TableMatAnchor } from '@/table/scene/TableMatAnchor'
import { TableLayout } from '@/table/TableLayout'

/** The empty table of each game: `?page=scene&game=belote&players=4`. */
export default function Scene() {
  const asked = new URLSearchParams(window.location.search)
  const game = asked.get('game') ?? ''
  const players = Number(asked.get('players') ?? 4)
  // An unknown or missing game opens chkobba. The address is only the starting value and does not
  // follow later changes.
  const [shown, setShown] = useState<GameKey>(isGameKey(game) ? game : 'chkobba')
  return (
    <TableLayout
      key={shown}
      game={shown}
      players={players}
      topBar={<GameSwitch shown={shown} onChange={setShown} />}
      dock={<View style={{ height: 130 }} />}
    >
      <View style={{ flex: 1, paddingHorizontal: '17%', justifyContent: 'center' }}>
        <TableMatAnchor frame={matFrames(players)[shown]} style={{ height: '60%' }}>
          {null}
        </TableMatAnchor>
      </View>
    </TableLayout>
  )
}

function GameSwitch({ shown, onChange }: { shown: GameKey; onChange: (game: GameKey) => void }) {
  return (
    <View style={{ flexDirection: 'row', justifyContent: 'space-evenly', padding: 16 }}>
      {gameCatalog.map(({ id }) => (
        <Text
          key={id}
          onPress={() => onChange(id)}
          style={{ color: '#fff6df', opacity: id === shown ? 1 : 0.5 }}
        >
          {id}
        </Text>
      ))}
    </View>
  )
}

/**
 * The `Record` type makes the compiler ask for an entry for each game.
 */
const matFrames = (players: number): Record<GameKey, MatFrame> => ({
  // Of the four, only this frame depends on the number of players, so it is wrapped to pass the
  // count on.
  chkobba: (content, frames) => chkobbaMatFrame(content, frames, players),
  belote: beloteMatFrame,
  rami: ramiMatFrame,
  // This game has no mat frame, hence null.
  w7ayda: () => null,
})
