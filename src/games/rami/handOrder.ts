import { dealKeyOf } from '../dealKey'
import { ramiRankOrder, type RamiCard } from './cards'
import type { RamiMatch } from './match'

/** The order in which a viewer's cards are shown. The match itself keeps the order of their arrival. */
export type RamiHandOrder = {
  /** The deal that the order belongs to. */
  deal: string
  /** How the hand was last sorted. */
  sortMode: RamiSortMode
  ids: string[]
}
export type RamiSortMode = 'suit' | 'rank'

/** Not the deck's order: a sorted hand begins with clubs and ends with its Jokers. */
const shownSuits = ['c', 'd', 'h', 's', 'j']

/** Keeps the order in step with the match; the same order comes back when nothing came or went. */
export function nextRamiHandOrder(
  order: RamiHandOrder | null,
  match: RamiMatch | null,
  seatIndex: number | null,
): RamiHandOrder | null {
  if (!match || seatIndex === null) return order
  const hand = match.hands[seatIndex] ?? []
  const deal = dealKeyOf(match)
  if (order?.deal !== deal) {
    const drawnId =
      match.status === 'playing' && match.turnSeat === seatIndex ? match.turnDraw?.cardId : undefined
    return { deal, sortMode: 'suit', ids: idsOf(orderRamiHand(hand, 'suit', [], drawnId)) }
  }
  const kept = order.ids.filter(id => hand.some(card => card.id === id))
  const arrived = idsOf(hand).filter(id => !kept.includes(id))
  return kept.length === order.ids.length && arrived.length === 0
    ? order
    : { ...order, ids: [...kept, ...arrived] }
}

export function moveRamiHandCard(
  order: RamiHandOrder,
  hand: readonly RamiCard[],
  movedId: string,
  targetId: string,
): RamiHandOrder {
  const ids = [...order.ids, ...idsOf(hand).filter(id => !order.ids.includes(id))]
  const reordered = reorderRamiHand(ids, movedId, targetId)
  return reordered === ids ? order : { ...order, ids: reordered }
}

export const sortRamiHandOrder = (
  order: RamiHandOrder,
  hand: readonly RamiCard[],
  mode: RamiSortMode,
  drawnId?: string,
): RamiHandOrder => ({ ...order, sortMode: mode, ids: idsOf(orderRamiHand(hand, mode, [], drawnId)) })

const suitKey = ({ suit }: RamiCard) => shownSuits.indexOf(suit)
const rankKey = ({ rank }: RamiCard) => (rank === 'JOKER' ? 14 : ramiRankOrder(rank))

export function sortRamiHand(cards: readonly RamiCard[], mode: RamiSortMode): RamiCard[] {
  const [first, second] = mode === 'suit' ? [suitKey, rankKey] : [rankKey, suitKey]
  return cards.toSorted((a, b) => first(a) - first(b) || second(a) - second(b) || (a.id < b.id ? -1 : 1))
}

/** The cards as they are shown. In a sorted hand the card just drawn stands last, where the eye looks for it. */
export function orderRamiHand(
  cards: readonly RamiCard[],
  mode: RamiSortMode | 'manual',
  ids: readonly string[] = [],
  drawnId?: string,
): RamiCard[] {
  if (mode === 'manual') {
    const place = ({ id }: RamiCard) => (ids.includes(id) ? ids.indexOf(id) : ids.length)
    return cards.toSorted((a, b) => place(a) - place(b))
  }
  const sorted = sortRamiHand(cards, mode)
  return [...sorted.filter(({ id }) => id !== drawnId), ...sorted.filter(({ id }) => id === drawnId)]
}

/** Moves an id to another's place; those between shift by one towards the gap. */
export function reorderRamiHand(ids: string[], movedId: string, targetId: string): string[] {
  const target = ids.indexOf(targetId)
  if (movedId === targetId || target < 0 || !ids.includes(movedId)) return ids
  return ids.filter(id => id !== movedId).toSpliced(target, 0, movedId)
}

const idsOf = (cards: readonly RamiCard[]) => cards.map(({ id }) => id)

export type RamiSeatPosition = 'bottom' | 'top' | 'top-left' | 'top-right' | 'left' | 'right'

/** Around the table from the viewer, the next player on the left. */
const positions: Record<number, RamiSeatPosition[]> = {
  3: ['bottom', 'top-left', 'top-right'],
  4: ['bottom', 'left', 'top', 'right'],
}

export function getRamiSeatPosition(seat: number, viewerSeat: number, players: number): RamiSeatPosition {
  if (seat === viewerSeat) return 'bottom'
  // Two players face each other, whichever two seats they hold.
  return players === 2 ? 'top' : positions[players][(seat - viewerSeat + players) % players]
}
