import { StyleSheet, View } from 'react-native'
import { PlayingCard } from '@/table/cards/PlayingCard'
import type { RamiCardView } from './cardView'

type Props = {
  cards: readonly RamiCardView[]
  width: number
  /** How much of a card its neighbour hides. */
  overlap: number
}

/** Small cards in a row, for the eye alone: what stands beside them says it in words. */
export function CardRow({ cards, width, overlap }: Props) {
  return (
    <View aria-hidden importantForAccessibility="no-hide-descendants" style={styles.row}>
      {cards.map((card, index) => (
        <PlayingCard
          key={card.id}
          deck="rami"
          rank={card.rank}
          suit={card.suit}
          deckVariant={card.deckVariant}
          width={width}
          style={index > 0 && { marginLeft: -overlap }}
        />
      ))}
    </View>
  )
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 4 } })
