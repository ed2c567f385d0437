/*
 * Builds match states for tests out of short card names, with fixed times and random sources that
 * repeat. A pack hands out cards by name and loses each one it gives, so no card can lie in two
 * places. The position builder deals from one pack, then lays its result over a freshly created
 * match.
 */
import { publicUnoRules, type UnoRules } from '@/model/roomRules'
import { seededRandom } from '../seededRandom'
import { createUnoDeck, type UnoCard } from './cards'
import type { UnoMatch } from './match'
import { createUnoMatch } from './rounds'

export const noon = '2026-03-20T12:00:00.000Z'
export const after = (milliseconds: number) => new Date(Date.parse(noon) + milliseconds).toISOString()
export const steady = () => 0

/** A pack to take cards from by name: "red-5 gold-skip wild4 kahwa". A name said twice gives both copies. */
export function pack() {
  const deck = [...createUnoDeck(true)]
  const take = (names: string): UnoCard[] =>
    names.split(' ').flatMap(name => {
      // Only the first match is removed, so a second "red-5" finds the other copy. An empty string
      // splits into one empty name, which gives no card instead of an error.
      const place = deck.findIndex(card => nameOf(card) === name)
      if (place < 0 && name) throw new Error(`There is no ${name} left.`)
      return place < 0 ? [] : deck.splice(place, 1)
    })
  return { deck, take }
}

const nameOf = ({ color, kind, number }: UnoCard) => (color ? `${color}-${number ?? kind}` : kind)

type Position = { hands: string[]; top: string; stock?: string; rules?: Partial<UnoRules> } & Partial<
  Omit<UnoMatch, 'hands' | 'rules'>
>

/** A match in the middle of a round, with seat 0 to act. */
export function position({ hands, top, stock, rules, ...rest }: Position): UnoMatch {
  // One pack serves the discard pile, the hands and the stock in that order; without a stock, the
  // draw pile is whatever remains.
  const { deck, take } = pack()
  const discardPile = take(top)
  const held = hands.map((names, seat) => [seat, take(names)])
  return {
    ...createUnoMatch({
      id: 'match',
      seats: hands.map((_, seat) => seat),
      rules: { ...publicUnoRules, players: hands.length, ...rules },
      random: seededRandom(1),
      now: noon,
    }),
    turnSeat: 0,
    direction: 1,
    hands: Object.fromEntries(held),
    discardPile,
    drawPile: stock === undefined ? deck : take(stock),
    activeColor: discardPile.at(-1)?.color ?? 'red',
    ...rest,
  }
}

export const names = (cards: readonly UnoCard[]) => cards.map(nameOf).join(' ')
