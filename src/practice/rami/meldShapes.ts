import { createRamiDeck, isNaturalCard, ramiRankOrder, ramiSuits, type RamiCard } from '@/games/rami/cards'
import type { RamiJokerAssignments } from '@/games/rami/matchSchema'
import { analyzeRamiMeld, type RamiMeldReading } from '@/games/rami/melds'

/**
 * Cards as one number: a bit for each suit, for each rank and for a Joker. Cards of one suit or of one rank are
 * told completely by it, and nothing else can be a meld, so the bots search with numbers instead of cards.
 */
export type Shape = number

const SUITS = 0b1111
const FIRST_RANK = 1 << 4
const RANKS = 0x1fff * FIRST_RANK
const JOKER = 1 << 17

export const shapeOf = (card: RamiCard): Shape =>
  isNaturalCard(card)
    ? (1 << ramiSuits.indexOf(card.suit)) | (FIRST_RANK << (ramiRankOrder(card.rank) - 1))
    : JOKER

/** The cards together; 0 when no meld could hold them all: a card twice, or neither one suit nor one rank. */
export function joinShapes(group: Shape, card: Shape): Shape {
  const joined = group | card
  return joined !== group && (isSingle(joined & SUITS) || isSingle(joined & RANKS)) ? joined : 0
}

const isSingle = (bits: number) => (bits & (bits - 1)) === 0

export const isCleanRun = (shape: Shape): boolean => (shape & JOKER) === 0 && isSingle(shape & SUITS)

const RAMI_MELD_CACHE_LIMIT = 4096
const knownValues = new Map<Shape, number>()
/** One card of each shape. */
const samples = createRamiDeck(1)
  .slice(0, -1)
  .map(card => ({ card, shape: shapeOf(card) }))

/** What three or more joined cards are worth as a meld, 0 when they are none. The engine is asked once. */
export function meldValue(shape: Shape): number {
  if (!mayMeld(shape)) return 0
  const known = knownValues.get(shape)
  if (known !== undefined) return known
  const cards = samples.filter(sample => (shape & sample.shape) === sample.shape).map(({ card }) => card)
  const value = readMeld(cards)?.openingValue ?? 0
  if (knownValues.size === RAMI_MELD_CACHE_LIMIT) knownValues.clear()
  knownValues.set(shape, value)
  return value
}

/** A quick no to runs with more gaps than Jokers. */
function mayMeld(shape: Shape): boolean {
  if (isSingle(shape & RANKS)) return true
  const ranks = shape & RANKS
  const hasJoker = (shape & JOKER) !== 0
  if (isRun(ranks, hasJoker)) return true
  const aceHigh = ranks & FIRST_RANK ? (ranks ^ FIRST_RANK) | (FIRST_RANK << 13) : 0
  return aceHigh !== 0 && isRun(aceHigh, hasJoker)
}

function isRun(ranks: number, hasJoker: boolean): boolean {
  // Adding the lowest bit carries through the first stretch and stops in the first gap.
  const carried = ranks + (ranks & -ranks)
  if ((ranks & carried) === 0) return true
  if (!hasJoker) return false
  const filled = ranks | (carried & -carried)
  return (filled & (filled + (filled & -filled))) === 0
}

/** The engine's reading, with the Joker of a run where it is worth the most. */
export function readMeld(
  cards: readonly RamiCard[],
  jokerAssignments?: RamiJokerAssignments,
): RamiMeldReading | null {
  const analysis = analyzeRamiMeld(cards, jokerAssignments)
  if (analysis.ok) return analysis
  let best: RamiMeldReading | null = null
  for (const { assignment, jokerCardId } of analysis.assignmentChoices ?? []) {
    const placed = analyzeRamiMeld(cards, { ...jokerAssignments, [jokerCardId]: assignment })
    if (placed.ok && placed.openingValue > (best?.openingValue ?? 0)) best = placed
  }
  return best
}
