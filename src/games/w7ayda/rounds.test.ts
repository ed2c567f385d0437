/*
 * Checks how a round is dealt, opened, scored and followed by the next. Opening tests stack the
 * pile so that a chosen card is turned up; scoring tests lay a last card through playUnoCard,
 * which ends the round.
 */
import { expect, test } from 'vitest'
import { publicUnoRules } from '@/model/roomRules'
import { seededRandom } from '../seededRandom'
import { playUnoCard } from './play'
import { createUnoMatch, nextUnoRound } from './rounds'
import { noon, pack, position, steady } from './testPosition'

/** A match whose seats are dealt numbers and whose opening card is the given one. */
function openWith(card: string, players: number, random = steady) {
  const { deck, take } = pack()
  const [opening] = take(card)
  const hands = deck.splice(0, 7 * players)
  // Dealing takes from the end of the pile, so the hands lie last and the opening card just before
  // them. The seats are passed highest first to show that their order does not matter.
  return createUnoMatch({
    id: 'match',
    seats: Array.from({ length: players }, (_, seat) => players - 1 - seat),
    rules: publicUnoRules,
    deck: [...deck, opening, ...hands],
    random,
    now: noon,
  })
}

// The highest seat deals. With four players that is seat 3, so a skip passes over seat 0 to seat
// 1, and a reverse goes back to seat 2.
test.each([
  { card: 'red-5', players: 4, turnSeat: 0, direction: 1 },
  { card: 'red-skip', players: 4, turnSeat: 1, direction: 1 },
  { card: 'red-draw2', players: 4, turnSeat: 1, direction: 1 },
  { card: 'red-reverse', players: 4, turnSeat: 2, direction: -1 },
  { card: 'red-reverse', players: 2, turnSeat: 1, direction: -1 },
])('$card opens for $players players: seat $turnSeat begins', ({ card, players, turnSeat, direction }) => {
  const match = openWith(card, players)
  expect(match).toMatchObject({ turnSeat, direction, dealerSeat: players - 1, pendingDraw: 0 })
  expect(match.hands[0]).toHaveLength(card === 'red-draw2' ? 9 : 7)
  expect(match.lastAction).toMatchObject({ id: 'match:1:deal', actorSeat: players - 1 })
})

test('a wild opens in a colour of chance, a Wild +4 or a café card never opens', () => {
  // A random value of 0.99 picks the last entry of UNO_COLORS.
  expect(openWith('wild', 3, () => 0.99).activeColor).toBe('gold')
  for (const card of ['wild4', 'kahwa']) {
    const match = openWith(card, 3, seededRandom(4))
    expect(match.discardPile).toHaveLength(1)
    expect(['wild4', 'kahwa', 'baddel', 'doura', 'lamma']).not.toContain(match.discardPile[0].kind)
    // Three hands of seven and one opening card are gone; the refused card is back in the pile.
    expect(match.drawPile).toHaveLength(112 - 21 - 1)
  }
  // Both cards go into the hands, so the pile is empty when an opening card is sought.
  const deck = pack().take('wild4 baddel')
  expect(() =>
    createUnoMatch({ id: '', seats: [0, 1], rules: publicUnoRules, deck, random: steady, now: noon }),
  ).toThrow('W7ayda deck has no opening card.')
})

// A draw2 left over counts 20: 240 becomes 260 and passes 250, while 229 becomes 249 and falls one
// short. With the target 'round' even 0 points end the match.
test.each([
  { target: 250, before: 240, others: 'red-draw2', status: 'finished', points: 20, winnerSeat: 0 },
  { target: 250, before: 229, others: 'red-draw2', status: 'round_complete', points: 20, winnerSeat: null },
  {
    target: 500,
    before: 0,
    others: 'wild4 kahwa red-9',
    status: 'round_complete',
    points: 109,
    winnerSeat: null,
  },
  { target: 'round', before: 0, others: 'red-0 blue-0', status: 'finished', points: 0, winnerSeat: 0 },
] as const)('$others left, $before points before and a target of $target: $status', row => {
  const { before, others, points, status, target, winnerSeat } = row
  const match = position({
    hands: ['red-5', others],
    top: 'red-1',
    rules: { target },
    scores: { 0: before, 1: 7 },
  })
  const end = playUnoCard(match, { seat: 0, cardId: 'red-number-5-0', random: steady, now: noon })
  const scores = { 0: before + points, 1: 7 }
  expect(end).toMatchObject({ status, winnerSeat, scores, turnExpiresAt: null })
  expect(end.roundResult).toEqual({ winnerSeat: 0, points, scores })
})

test('the next round keeps the scores, moves the deal up a seat and goes on counting versions', () => {
  // The direction is -1, yet the deal must move from seat 2 to seat 3.
  const over = position({
    hands: ['', 'red-5', 'red-6', 'red-7'],
    top: 'red-1',
    status: 'round_complete',
    direction: -1,
    dealerSeat: 2,
    version: 40,
    scores: { 0: 18, 1: 0, 2: 0, 3: 0 },
  })
  const next = nextUnoRound(over, seededRandom(2), noon)
  expect(next).toMatchObject({
    status: 'playing',
    dealerSeat: 3,
    roundNumber: 2,
    version: 41,
    scores: over.scores,
  })
  // The new match is created at version 0, then takes over version 40 before the deal is recorded
  // again, so its action id does not start over at 1.
  expect(next.lastAction?.id).toBe('match:41:deal')
  expect(() => nextUnoRound(next, steady, noon)).toThrow('The current W7ayda round is not complete.')
})
