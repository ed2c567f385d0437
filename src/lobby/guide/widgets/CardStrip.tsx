/*
 * Draws a row of playing cards with an optional caption above and an optional points pill under
 * each card. Cards lie either spread, wrapping with gaps, or fanned, each covering part of the one
 * before it. Rank and suit together form the React key, so a strip can't show the same card twice.
 */
import type { ComponentProps } from 'react'
import { StyleSheet, View } from 'react-native'
import type { CardDeck } from '@/table/cards/cardDeck'
import { PlayingCard } from '@/table/cards/PlayingCard'
import { Text } from '@/ui/controls/Text'
import type { CardSize } from '@/ui/images/cardSizes'
import { useNarrowPhone } from '@/ui/theme/useNarrowPhone'
import { CountPill } from './CountPill'

/**
 * The points are taken out before the rest is spread onto the playing card; they only feed the
 * pill, and 0 still gets one.
 */
export type StripCard = Pick<
  ComponentProps<typeof PlayingCard>,
  'rank' | 'suit' | 'back' | 'glow' | 'selected' | 'dimmed'
> & { points?: number }

/** Cards of one suit, their ranks written as a player would list them: "4 5 6". */
export const inSuit = (suit: string, ranks: string): StripCard[] =>
  ranks.split(' ').map(rank => ({ rank, suit }))

type Props = {
  deck: CardDeck
  cards: StripCard[]
  label?: string
  size?: CardSize
  /** Overlapping, as a meld lies. */
  fanned?: boolean
}

/** A row of cards on an `ExampleMat`. */
export function CardStrip({ deck, cards, label, size = 'xs', fanned = false }: Props) {
  // Belote's eight ranks must stay in one row to be read as an order.
  const squeezed = useNarrowPhone() && !fanned && size === 'xs' && styles.squeezed
  // Later styles win, so the smallest cards keep the row gap of 10 but sit 3 apart instead of 10.
  // On a narrow phone the squeezed margins take 3 off each side as well: 3 - 3 - 3 = -3, a slight
  // overlap.
  const spread = !fanned && [styles.spread, size === 'xs' && styles.close]
  return (
    <View style={styles.strip}>
      {label !== undefined && (
        <Text variant="caption" tone="cream" align="center">
          {label}
        </Text>
      )}
      <View style={[styles.cards, spread]}>
        {cards.map(({ points, ...card }, index) => (
          <View
            key={card.rank + card.suit}
            style={[styles.cell, squeezed, fanned && index > 0 && styles.overlapping]}
          >
            <PlayingCard deck={deck} size={size} {...card} />
            {points !== undefined && <CountPill>{points}</CountPill>}
          </View>
        ))}
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  strip: { maxWidth: '100%', gap: 10 },
  cards: { flexDirection: 'row', alignItems: 'flex-start', justifyContent: 'center' },
  spread: { flexWrap: 'wrap', columnGap: 10, rowGap: 10 },
  close: { columnGap: 3 },
  squeezed: { marginHorizontal: -3 },
  cell: { alignItems: 'center', gap: 6 },
  overlapping: { marginLeft: -12 },
})
