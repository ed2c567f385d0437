import {
  isNaturalCard,
  openingCardValue,
  ramiRankOrder,
  type RamiCard,
  type RamiNaturalCard,
} from '@/games/rami/cards'
import { ramiPenaltyValue } from '@/games/rami/scoring'
import { usesDeepBotHeuristics, type BotDifficulty } from '../difficulty'
import { cardsAt, type BotHand, type Places } from './botHand'

/** The natural cards that may be thrown, the best discard first. `context` is what they could still meld with. */
export function rankRamiDiscards(
  hand: BotHand,
  among: Places,
  difficulty: BotDifficulty,
  context: Places = among,
): RamiCard[] {
  const { hasOpened, jokers, match, openingFloor, owesTierce, picked } = hand
  const neighbours = cardsAt(hand, context).filter(isNaturalCard)
  const looksAhead = usesDeepBotHeuristics(difficulty)
  return cardsAt(hand, among & ~jokers & ~picked)
    .filter(isNaturalCard)
    .map(card => {
      // Before a seat has opened it saves its high cards, which open for it.
      const cost =
        hasOpened || openingFloor === 0
          ? ramiPenaltyValue(card, match.rules)
          : 10 - openingCardValue(card.rank)
      return { card, score: looksAhead ? cost - keepValue(card, neighbours, owesTierce) : cost }
    })
    .toSorted((a, b) => b.score - a.score || (a.card.id < b.card.id ? -1 : 1))
    .map(({ card }) => card)
}

/** How much a card has to hope for from the others. */
function keepValue(card: RamiNaturalCard, context: readonly RamiNaturalCard[], owesTierce: boolean): number {
  let value = 0
  for (const { rank, suit } of context) {
    if (rank === card.rank && suit !== card.suit) value += owesTierce ? 2 : 4
    const apart = Math.abs(ramiRankOrder(rank) - ramiRankOrder(card.rank))
    if (suit === card.suit && apart > 0 && apart <= 2) value += owesTierce ? 5 : 3
  }
  return value
}

/** Offered only where no natural card can go. */
export const ramiJokerDiscards = (hand: BotHand): RamiCard[] => cardsAt(hand, hand.jokers & ~hand.picked)
