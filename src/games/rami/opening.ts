import type { RamiCard } from './cards'
import type { RamiMatch } from './match'
import type { RamiJokerAssignments, RamiTurnPlan } from './matchSchema'
import { analyzeRamiMeld } from './melds'

/** What a seat's first melds must be worth together; 0 when anything opens. */
export function ramiOpeningFloor({
  openingValues,
  rules,
}: Pick<RamiMatch, 'openingValues' | 'rules'>): number {
  if (rules.firstMeld === 0 || !rules.raiseOpening) return rules.firstMeld
  return Math.max(rules.firstMeld, ...Object.values(openingValues).map(value => value + 1))
}

type LaidSoFar = {
  hand: readonly RamiCard[]
  newMelds: RamiTurnPlan['newMelds']
  selectedCards: readonly RamiCard[]
}

/** How far the melds laid out for an opening reach, and what the selected cards would add. */
export function ramiOpeningProgress({ hand, newMelds, selectedCards }: LaidSoFar) {
  const queued = newMelds.reduce((total, { cardIds, jokerAssignments }) => {
    const cards = cardIds.flatMap(id => hand.find(card => card.id === id) ?? [])
    return total + meldValue(cards, jokerAssignments)
  }, 0)
  const pending = meldValue(selectedCards)
  return { queued, pending, total: queued + pending }
}

function meldValue(cards: readonly RamiCard[], jokerAssignments?: RamiJokerAssignments) {
  const analysis = analyzeRamiMeld(cards, jokerAssignments)
  return analysis.ok ? analysis.openingValue : 0
}
