/*
 * Draws the court cards of three decks, followed by a joker, an ace, a seven and two card backs,
 * on one green cloth. The same set is repeated at each of three widths, so a picture can be
 * compared across sizes.
 */
import { StyleSheet, View } from 'react-native'
import type { CardDeck } from '@/table/cards/cardDeck'
import { PlayingCard } from '@/table/cards/PlayingCard'
import { Felt } from '@/ui/felt/Felt'

/**
 * Each deck has its own rank letters. Three decks of three ranks in four suits give 36 cards; with
 * the five single ones a width shows 41.
 */
const courts: { deck: CardDeck; ranks: string[] }[] = [
  { deck: 'chkobba', ranks: ['J', 'Q', 'K'] },
  { deck: 'belote', ranks: ['V', 'D', 'R'] },
  { deck: 'rami', ranks: ['J', 'Q', 'K'] },
]

/** Every card picture as players see it, with its signs, from the smallest card to the widest. */
export default function Courts() {
  // Both outer loops flatten, so the 36 cards are siblings in one array. Their keys need the
  // deck's name, because two decks share J, Q and K.
  return (
    <Felt feltKey="olive" style={styles.cloth}>
      {[34, 62, 106].map(width => (
        <View key={width} style={styles.row}>
          {courts.flatMap(({ deck, ranks }) =>
            ranks.flatMap(rank =>
              ['d', 'h', 's', 'c'].map(suit => (
                <PlayingCard key={deck + rank + suit} deck={deck} rank={rank} suit={suit} width={width} />
              )),
            ),
          )}
          <PlayingCard deck="rami" rank="JOKER" suit="j" width={width} />
          <PlayingCard deck="chkobba" rank="A" suit="d" width={width} />
          <PlayingCard deck="chkobba" rank="7" suit="d" width={width} />
          <PlayingCard deck="chkobba" rank="7" suit="d" width={width} back />
          <PlayingCard deck="belote" rank="7" suit="d" width={width} back />
        </View>
      ))}
    </Felt>
  )
}

const styles = StyleSheet.create({
  cloth: { padding: 12, gap: 20, minHeight: '100%' },
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: 6 },
})
