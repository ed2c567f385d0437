/*
 * Fills the middle of a sample table with cards that suit the chosen game. The mat anchor is laid
 * out first and reports its size; only then is the game's own component drawn, with that size as
 * its props. The chkobba and belote layouts compute a card width from it so that their cards fit,
 * while the rami layout uses fixed sizes.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import type { GameKey } from '@/model/games'
import type { CardDeck } from '@/table/cards/cardDeck'
import { PlayingCard } from '@/table/cards/PlayingCard'
import { beloteMatFrame, chkobbaMatFrame, type MatFrame, ramiMatFrame } from '@/table/scene/matFrames'
import { TableMatAnchor } from '@/table/scene/TableMatAnchor'
import { CARD_ASPECT } from '@/ui/images/cardSizes'
import { cards } from './sampleGame'

/** What lies in the middle of each game's table. */
export function SampleMiddle({ game, players }: { game: GameKey; players: number }) {
  // Null until the first layout, so no cards are drawn at a guessed size. The hook must stay above
  // the early return, because React needs the same hooks on each render.
  const [room, setRoom] = useState<Room | null>(null)
  // W7ayda has no mat: it paints its own felt.
  if (game === 'w7ayda') return <View style={styles.middle} />
  // With w7ayda gone, `game` can only be one of the three keys that `middles` and `matFrames`
  // share.
  const Middle = middles[game]
  return (
    <TableMatAnchor
      frame={matFrames(players)[game]}
      style={styles.middle}
      onLayout={({ nativeEvent }) => setRoom(nativeEvent.layout)}
    >
      {room && <Middle {...room} />}
    </TableMatAnchor>
  )
}

type Room = { width: number; height: number }

const matFrames = (players: number): Record<CardDeck, MatFrame> => ({
  // The chkobba frame also depends on the number of players, so a wrapper adds it to the two
  // arguments that a frame function takes.
  chkobba: (content, frames) => chkobbaMatFrame(content, frames, players),
  belote: beloteMatFrame,
  rami: ramiMatFrame,
})

const middles = { chkobba: OpenCards, belote: Trick, rami: PilesAndMelds }

function OpenCards(room: Room) {
  // A room more than twice as wide as it is high gets 6 columns and 2 rows, another gets 4 columns
  // and 3 rows. The ten cards fit either grid of twelve places.
  const columns = room.width > 2 * room.height ? 6 : 4
  const rows = Math.ceil(12 / columns)
  // The smallest of three limits: 68, the share of the width, and the share of the height turned
  // into a width. The 6 and 8 are the grid's gaps. A room of 400 by 180 has 6 columns, so the
  // width allows 388 / 6 - 6, about 58.7, and the height allows (168 / 2 - 8) / CARD_ASPECT.
  const width = Math.min(68, (room.width - 12) / columns - 6, ((room.height - 12) / rows - 8) / CARD_ASPECT)
  // The maximum width holds `columns` cards with their gaps but not one more, so the rows wrap
  // where the calculation expects. Rotations stay between -3 and 3: the first three cards get -3,
  // 2 and 0.
  return (
    <View style={[styles.grid, { maxWidth: columns * (width + 6) }]}>
      {cards('7-h Q-s 4-c A-c 3-d 6-s J-h 5-d 2-c 7-s').map(({ rank, suit }, index) => (
        <PlayingCard
          key={rank + suit}
          deck="chkobba"
          rank={rank}
          suit={suit}
          width={width}
          rotation={((index * 5) % 7) - 3}
          glow={index === 0}
        />
      ))}
    </View>
  )
}

function Trick(room: Room) {
  // Each later card overlaps the one before by 0.3 of a width, so three cards take 1 + 0.7 + 0.7 =
  // 2.4 widths. Dividing by 2.6 leaves a little room for the tilt. A room 208 wide gives cards of
  // 80 and a row of 192.
  const width = Math.min(92, room.width / 2.6, (room.height - 40) / CARD_ASPECT)
  return (
    <View style={styles.row}>
      {cards('R-s 9-s A-h').map(({ rank, suit }, index) => (
        <PlayingCard
          key={rank + suit}
          deck="belote"
          rank={rank}
          suit={suit}
          width={width}
          rotation={[-9, 3, 12][index]}
          style={{ marginLeft: index && -0.3 * width, top: [8, -12, 8][index] }}
        />
      ))}
    </View>
  )
}

function PilesAndMelds() {
  return (
    <View style={styles.melds}>
      <View style={[styles.row, { gap: 14 }]}>
        <PlayingCard back deck="rami" rank="" suit="" width={46} />
        <PlayingCard deck="rami" rank="6" suit="d" width={46} rotation={3} glow />
      </View>
      {['4-c 5-c 6-c 7-c', 'K-h K-s K-d', '9-d 10-d J-d JOKER-j'].map(meld => (
        <View key={meld} style={styles.row}>
          {cards(meld).map(({ rank, suit }, index) => (
            <PlayingCard
              key={rank + suit}
              deck="rami"
              deckVariant={index % 2 ? 'blue' : 'red'}
              rank={rank}
              suit={suit}
              width={46}
              style={index > 0 && { marginLeft: -14 }}
            />
          ))}
        </View>
      ))}
    </View>
  )
}

const styles = StyleSheet.create({
  middle: {
    flex: 1,
    alignSelf: 'stretch',
    minWidth: 0,
    alignItems: 'center',
    justifyContent: 'center',
  },
  melds: { maxWidth: 300, flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: 12 },
  grid: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', columnGap: 6, rowGap: 8 },
  row: { flexDirection: 'row' },
})
