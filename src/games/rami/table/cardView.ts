import { cardLabel, type DeckVariant } from '@/table/cards/cardDeck'
import { isNaturalCard, type RamiCard } from '../cards'
import type { RamiJokerAssignment, RamiMeld } from '../matchSchema'

export type RamiCardView = {
  id: string
  rank: string
  suit: string
  deckVariant: DeckVariant
  /** As players say it; a Joker on the table with what it stands for. */
  label: string
}

export const ramiCardView = (card: RamiCard, assignment?: RamiJokerAssignment): RamiCardView => ({
  id: card.id,
  rank: card.rank,
  suit: card.suit,
  deckVariant: card.deckVariant,
  label: readableRamiCard(card, assignment),
})

export const ramiAssignmentLabel = ({ rank, suit }: RamiJokerAssignment): string => cardLabel(rank, suit)

export const readableRamiCard = (card: RamiCard, assignment?: RamiJokerAssignment): string =>
  assignment && !isNaturalCard(card)
    ? `Joker as ${ramiAssignmentLabel(assignment)}`
    : cardLabel(card.rank, card.suit)

/** "Run: 7 of hearts, Joker as 8 of hearts, 9 of hearts" */
export const ramiMeldLabel = ({ cards, jokerAssignments, kind }: RamiMeld): string => {
  const names = cards.map(card => readableRamiCard(card, jokerAssignments[card.id]))
  return `${kind === 'set' ? 'Set' : 'Run'}: ${names.join(', ')}`
}
