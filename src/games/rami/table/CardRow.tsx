import { StyleSheet, View } from 'react-native'
import type { RamiCardView } from './cardView'
import { SmallCard } from './SmallCard'

/** Small cards in a row, hidden from screen readers: the text beside them says the same. */
export function CardRow({ cards, width }: { cards: readonly RamiCardView[]; width: number }) {
  return (
    <View aria-hidden importantForAccessibility="no-hide-descendants" style={styles.row}>
      {cards.map((card, index) => (
        <SmallCard key={card.id} card={card} width={width} covered={index < cards.length - 1} />
      ))}
    </View>
  )
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 4 } })
