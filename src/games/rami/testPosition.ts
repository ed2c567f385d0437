import type { RamiRules } from '@/model/roomRules'
import { seededRandom } from '../seededRandom'
import { createRamiDeck, isNaturalCard, type RamiCard } from './cards'
import type { RamiMatch } from './match'
import type { RamiJokerAssignments, RamiMeld, RamiTurnPlan } from './matchSchema'
import { createRamiMatch } from './rounds'

export const noon = '2026-03-20T12:00:00.000Z'

export const ramiRoom = (players: number, rules = {}) => ({
  id: 'room',
  game: 'rami',
  targetPlayers: players,
  seats: Array.from({ length: players }, (_, seatIndex) => ({ seatIndex })),
  rules,
})

/** "7h" and "10c"; a Joker is "*", the other one of its deck "**". A stroke marks the second deck: "7h'", "*'". */
const nameOf = (card: RamiCard) =>
  (isNaturalCard(card) ? card.rank + card.suit : '*'.repeat(Number(card.id.at(-1)) + 1)) +
  "'".repeat(card.deck)

const cardsByName = new Map(createRamiDeck(2).map(card => [nameOf(card), card]))

function cardNamed(name: string): RamiCard {
  const card = cardsByName.get(name)
  if (!card) throw new Error(`There is no card ${name}.`)
  return card
}

const words = (text: string) => text.split(' ').filter(Boolean)

export const cards = (names: string): RamiCard[] => words(names).map(word => cardNamed(word.split('=')[0]))
export const idsOf = (names: string): string[] => cards(names).map(({ id }) => id)
export const namesOf = (some: readonly RamiCard[]): string => some.map(nameOf).join(' ')

/** The Jokers that stand for a card in "5h *=6h 7h". */
export const assignments = (names: string): RamiJokerAssignments =>
  Object.fromEntries(
    words(names).flatMap(word => {
      const [joker, value] = word.split('=')
      if (!value) return []
      const card = cardNamed(value)
      return isNaturalCard(card) ? [[cardNamed(joker).id, { rank: card.rank, suit: card.suit }]] : []
    }),
  )

export function meld(names: string, id = 'meld'): RamiMeld {
  const laid = cards(names)
  const ranks = new Set(laid.filter(isNaturalCard).map(({ rank }) => rank))
  return {
    id,
    kind: ranks.size === 1 ? 'set' : 'sequence',
    ownerSeat: 1,
    cards: laid,
    jokerAssignments: assignments(names),
  }
}

type Position = {
  hands: string[]
  /** Named "m0", "m1" and so on. */
  melds?: string[]
  stock?: string
  discards?: string
  rules?: Partial<RamiRules>
} & Partial<Omit<RamiMatch, 'hands' | 'melds' | 'rules'>>

/** A match in the middle of a round. Seat 0 has drawn its last card from the stock and arranges. */
export function position(given: Position): RamiMatch {
  const { discards = "2c'", hands, melds = [], rules, stock = "3c' 4c'", ...rest } = given
  const start = createRamiMatch(ramiRoom(hands.length), seededRandom(1), noon)
  if (!start.ok) throw new Error(start.message)
  const drawn = cards(hands[0]).at(-1)!
  return {
    ...start.match,
    rules: { ...start.match.rules, firstMeld: 0, tierce: false, zal3a: false, ...rules },
    hands: Object.fromEntries(hands.map((names, seat) => [seat, cards(names)])),
    melds: melds.map((names, index) => meld(names, `m${index}`)),
    drawPile: cards(stock),
    discardPile: cards(discards),
    lastDiscardSeat: hands.length - 1,
    lastMove: { kind: 'draw', seatIndex: 0, cardId: drawn.id, source: 'stock', timestamp: noon },
    turnSeat: 0,
    turnDraw: { cardId: drawn.id, source: 'stock', discardSeat: null },
    openedSeats: [0],
    ...rest,
  }
}

type Laid = { lay?: string[]; extend?: Record<string, string>; discard?: string } & Partial<RamiTurnPlan>

/** A turn plan told by card names: melds to lay, and what to add to which meld. */
export const plan = ({ discard, extend = {}, lay = [], ...rest }: Laid): RamiTurnPlan => ({
  newMelds: lay.map(names => ({ cardIds: idsOf(names), jokerAssignments: assignments(names) })),
  extensions: Object.entries(extend).map(([meldId, names]) => ({
    meldId,
    cardIds: idsOf(names),
    jokerAssignments: assignments(names),
  })),
  replacements: [],
  finish: false,
  ...(discard && { discardCardId: cardNamed(discard).id }),
  ...rest,
})

/** Takes a meld's Joker for a natural card. */
export const trade = (meldId: string, joker: string, natural: string) => ({
  replacements: [{ meldId, jokerCardId: cardNamed(joker).id, naturalCardId: cardNamed(natural).id }],
})
