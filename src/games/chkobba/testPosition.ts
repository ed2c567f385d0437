/*
 * Builds rooms and mid-round matches for tests from short strings of card ids. `position` starts
 * from a real deal with a fixed seed and then replaces the cards, so the fields a test does not
 * mention still have valid values.
 */
import { seededRandom } from '../seededRandom'
import { chkobbaDeck } from './cards'
import type { ChkobbaMatch } from './match'
import { createChkobbaMatch } from './rounds'
import { createChkobbaPresentation } from './tableSlots'

export const noon = '2026-03-20T12:00:00.000Z'

export const chkobbaRoom = (players: number, rules = {}) => ({
  id: 'room',
  game: 'chkobba',
  targetPlayers: players,
  seats: Array.from({ length: players }, (_, seatIndex) => ({ seatIndex })),
  rules,
})

/** "7d 3c" as cards. */
export const cards = (ids: string) => ids.split(' ').flatMap(id => chkobbaDeck.filter(card => card.id === id))

type Position = { hands: string[]; table: string; deck?: string } & Partial<
  Omit<ChkobbaMatch, 'hands' | 'deck'>
>

/** A match in the middle of a round, with seat 0 to play. */
export function position({ hands, table, deck = '', ...rest }: Position): ChkobbaMatch {
  const start = createChkobbaMatch(chkobbaRoom(hands.length), seededRandom(1), noon)
  // A number of hands that can not be dealt fails here with the reason.
  if (!start.ok) throw new Error(start.message)
  const { match } = start
  return {
    ...match,
    lastMove: null,
    turnSeat: 0,
    deck: cards(deck),
    hands: Object.fromEntries(hands.map((ids, seat) => [seat, cards(ids)])),
    tableCards: cards(table),
    stats: { ...match.stats, presentation: createChkobbaPresentation(cards(table)) },
    ...rest,
  }
}
