import { isNaturalCard, type RamiCard } from './cards'
import type { RamiMeld, RamiTurnPlan } from './matchSchema'
import { analyzeRamiMeld } from './melds'

/** What the chosen cards would do to a meld on the table: take its Joker, make it longer, or nothing. */
export function ramiMeldTargetKind(meld: RamiMeld, selected: readonly RamiCard[]): 'joker' | 'extend' | null {
  if (selected.length === 0) return null
  if (selected.length === 1 && takesJoker(meld, selected[0])) return 'joker'
  const analysis = analyzeRamiMeld([...meld.cards, ...selected], meld.jokerAssignments)
  if (analysis.ok) return analysis.kind === meld.kind ? 'extend' : null
  // A Joker joins a run first and is asked for its place afterwards.
  return meld.kind === 'sequence' && analysis.assignmentChoices ? 'extend' : null
}

function takesJoker({ cards, jokerAssignments, kind }: RamiMeld, card: RamiCard): boolean {
  if (!isNaturalCard(card)) return false
  const values = cards.flatMap(({ id }) => jokerAssignments[id] ?? [])
  if (kind === 'sequence') return values.some(({ rank, suit }) => rank === card.rank && suit === card.suit)
  const naturals = cards.filter(isNaturalCard)
  return (
    values.length === 1 &&
    naturals.length === 3 &&
    naturals.every(({ rank, suit }) => rank === card.rank && suit !== card.suit)
  )
}

type Placement = {
  discardableCardIds: ReadonlySet<string>
  hand: readonly RamiCard[]
  hasOpened: boolean
  melds: readonly RamiMeld[]
}

/** The cards that may not be thrown because a meld on the table still takes them. One always may. */
export function findRamiPlaceableCardIds(placement: Placement): Set<string> {
  const { discardableCardIds, hand, hasOpened, melds } = placement
  if (!hasOpened || discardableCardIds.size < 2) return new Set()
  const placeable = hand.filter(
    card => discardableCardIds.has(card.id) && melds.some(meld => extendsTableMeld(meld, card)),
  )
  return new Set(placeable.length === discardableCardIds.size ? [] : placeable.map(({ id }) => id))
}

export function extendsTableMeld(meld: RamiMeld, card: RamiCard): boolean {
  const analysis = analyzeRamiMeld([...meld.cards, card], meld.jokerAssignments)
  return analysis.ok && analysis.kind === meld.kind
}

/** A set gives up its Joker only once all four suits lie there. `melds` are those after the plan. */
export const takesJokerFromOpenSet = (melds: readonly RamiMeld[], plan: RamiTurnPlan): boolean =>
  plan.replacements.some(({ meldId }) => {
    const meld = melds.find(({ id }) => id === meldId)
    return meld?.kind === 'set' && (meld.cards.length < 4 || !meld.cards.every(isNaturalCard))
  })
