/*
 * Pins down the costs of leftover cards, the choice of a match winner and the handing out of kept
 * Jokers. Most checks are tables of small cases, and the Joker cases lean on the scoring rules,
 * since each gift adds 100 points to its receiver.
 */
import { expect, test } from 'vitest'
import { matchWinner, ramiMatchWinnerSeat, ramiPenaltyValue } from './scoring'
import { chooseRamiTafdhilGifts, jokerGiftsFromCounts, readRamiJokerGifts } from './tafdhil'
import { cards, plan, position } from './testPosition'

// Locally A, 5, 10 and K cost ten each, 40 in all; counted for real they cost 11 + 5 + 10 + 10 =
// 36.
test.each([
  ['A 5 10 K, the local way', 'Ac 5c 10c Kc', { rest: 'local', ace: 11 }, 40],
  ['what the local way forgives', '2c 3c 4c 6c 7c 8c 9c', { rest: 'local', ace: 11 }, 0],
  ['A 5 10 K, counted', 'Ac 5c 10c Kc', { rest: 'real', ace: 11 }, 36],
  ['a Joker', '*', { rest: 'real', ace: 1 }, 50],
] as const)('%s costs its holder %j %j %i', (_what, hand, rules, cost) => {
  const points = cards(hand).map(card => ramiPenaltyValue(card, { joker: 50, ...rules }))
  expect(points.reduce((sum, value) => sum + value, 0)).toBe(cost)
})

test.each([
  { scores: { 0: 480, 1: 510 }, target: 500, winner: 0, why: 'the lowest wins, whoever closed' },
  { scores: { 0: 520, 1: 520 }, target: 500, winner: null, why: 'a tie plays on' },
  { scores: { 0: 300, 1: 499 }, target: 500, winner: null, why: 'nobody is there yet' },
  { scores: { 0: 0, 1: 90 }, target: 'round', winner: 1, why: 'the closer wins a single round' },
] as const)('$scores to $target: $why', ({ scores, target, winner }) => {
  // The closer is seat 1 in each case, so the first one shows that closing does not beat a lower
  // total.
  expect(matchWinner(scores, target, 1)).toBe(winner)
})

test('whoever alone stayed to the end is shown as the winner', () => {
  const seats = (['bot', 'human', 'bot'] as const).map((controlMode, seatIndex) => ({
    seatIndex,
    controlMode,
    botReason: controlMode === 'bot' ? ('left' as const) : null,
  }))
  // Seat 0 won by points, but seat 1 is the only one still played by a human, so it is shown.
  expect(ramiMatchWinnerSeat({ status: 'finished', winnerSeat: 0 }, { seats })).toBe(1)
  expect(ramiMatchWinnerSeat({ status: 'playing', winnerSeat: null }, { seats })).toBe(null)
})

// In the second case a Joker lifts seat 2 from 420 to 520, past the target while the closer is
// lowest at 100: a win. In the third, the same gift would end the match with seat 1 lowest at 250,
// so the Joker goes to seat 1 and play stays open.
test.each([
  { scores: { 0: 200, 1: 100, 2: 300 }, jokers: '* **', to: [1, 1], outcome: 'open' },
  { scores: { 0: 100, 1: 450, 2: 420 }, jokers: '*', to: [2], outcome: 'win' },
  { scores: { 0: 300, 1: 250, 2: 450 }, jokers: '*', to: [1], outcome: 'open' },
])('with $scores the Jokers $jokers go to $to', ({ jokers, outcome, scores, to }) => {
  const match = position({
    hands: ['2d', '3d', '4d'],
    openedSeats: [0, 1, 2],
    scores,
    rules: { target: 500 },
  })
  const kept = cards(jokers)
  const gifts = Object.fromEntries(kept.map(({ id }, place) => [id, to[place]]))
  expect(chooseRamiTafdhilGifts({ jokers: kept, match, seatIndex: 0 })).toEqual({ gifts, outcome })
})

test('Jokers are handed out in order, to the seats after the closer first', () => {
  const jokers = cards('* **')
  // Integer keys of an object are listed in ascending order, so seat 3 can only come first by
  // following `opponents`.
  expect(jokerGiftsFromCounts({ counts: { 3: 1, 0: 1 }, jokers, opponents: [3, 0, 1] })).toEqual({
    '0-j-0': 3,
    '0-j-1': 0,
  })
})

// The second gift names a Joker other than the one kept, and the third goes to the giver's own
// seat.
test.each([
  [{ '0-j-0': 1 }, false, 'Bel tafdhil is off at this table.'],
  [{ '0-j-1': 1 }, true, 'You can only give a Joker you are keeping.'],
  [{ '0-j-0': 0 }, true, 'Give each Joker to an opponent at this table.'],
])('the gifts %j with tafdhil %s: %s', (jokerGifts, tafdhil, message) => {
  const match = position({ hands: ['2d', '3d'], rules: { tafdhil } })
  const given = { keptJokers: cards('*'), match, plan: plan({ jokerGifts }), seatIndex: 0 }
  expect(readRamiJokerGifts(given)).toEqual({ ok: false, message })
})
