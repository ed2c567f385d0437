import { isNaturalCard, type RamiCard } from '@/games/rami/cards'
import type { RamiMatch } from '@/games/rami/match'
import { ramiOpeningFloor } from '@/games/rami/opening'
import { shapeOf, type Shape } from './meldShapes'

/** Some cards of a hand: a bit for each one's place in it. */
export type Places = number

/** What a bot knows when it arranges: its own hand and what lies open on the table. */
export type BotHand = {
  match: RamiMatch
  seatIndex: number
  cards: readonly RamiCard[]
  shapes: readonly Shape[]
  tableShapes: readonly Shape[]
  all: Places
  jokers: Places
  /** The card taken from the discard pile this turn, which may not be thrown. */
  picked: Places
  hasOpened: boolean
  /** The seat can't close before it lays a run without a Joker. */
  owesTierce: boolean
  openingFloor: number
}

export function readBotHand(match: RamiMatch, seatIndex: number): BotHand {
  const cards = match.hands[seatIndex]
  const { turnDraw } = match
  return {
    match,
    seatIndex,
    cards,
    shapes: cards.map(shapeOf),
    tableShapes: match.melds.map(meld => meld.cards.reduce((shape, card) => shape | shapeOf(card), 0)),
    all: (1 << cards.length) - 1,
    jokers: placesOf(cards, card => !isNaturalCard(card)),
    picked: placesOf(cards, ({ id }) => turnDraw?.source === 'discard' && id === turnDraw.cardId),
    hasOpened: match.openedSeats.includes(seatIndex),
    owesTierce: match.rules.tierce && !match.cleanTierceSeats.includes(seatIndex),
    openingFloor: ramiOpeningFloor(match),
  }
}

const placesOf = (cards: readonly RamiCard[], counts: (card: RamiCard) => boolean): Places =>
  cards.reduce((places, card, place) => (counts(card) ? places | (1 << place) : places), 0)

/** In the order of the hand. */
export const cardsAt = ({ cards }: Pick<BotHand, 'cards'>, places: Places): RamiCard[] =>
  cards.filter((_, place) => (places >> place) & 1)

export const hasSeveral = (places: Places): boolean => (places & (places - 1)) !== 0
