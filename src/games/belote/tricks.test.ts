/*
 * Tests the laying of cards from single refusals up to the end of a match. Positions come from
 * inPlay, with hearts as trump, and `play` lays cards for whichever seat is on turn, so a test
 * lists only the cards in order.
 */
import { expect, test } from 'vitest'
import type { BeloteMatch } from './match'
import { inPlay, matchOf, noon } from './testPosition'
import { applyBeloteCardPlay } from './tricks'

const play = (match: BeloteMatch, cardIds: string) =>
  cardIds.split(' ').reduce((current, cardId) => {
    // The seat is read anew from each result, because the winner of a trick leads the next.
    // matchOf throws when a card is refused.
    return matchOf(applyBeloteCardPlay({ match: current, seatIndex: current.turnSeat!, cardId, now: noon }))
  }, match)

// Each row replaces one field of a valid move, so just one check can refuse it.
test.each([
  [{ seatIndex: 2 }, 'Wait for your card turn.'],
  [{ cardId: 'h-V' }, 'That card is not in your hand.'],
  [{ cardId: 'c-7' }, 'That card is not legal for this trick.'],
])('a card with %o is refused', (change, message) => {
  const match = play(inPlay({ hands: ['d-8', 'd-7', 'd-9', 'd-A'], turn: 3 }), 'd-A')
  // Seat 0 must hold the club, or the third row would be refused for a missing card and not for
  // failing to follow diamonds.
  match.hands[0] = [...match.hands[0], { id: 'c-7', suit: 'c', rank: '7' }]
  const step = applyBeloteCardPlay({ match, seatIndex: 0, cardId: 'd-8', now: noon, ...change })
  expect(step).toEqual({ ok: false, message })
})

test('the trick goes to its winner, who leads on; the trump queen and king are announced', () => {
  const hands = ['h-7 c-8', 'h-R h-D', 'h-8 c-9', 'h-V c-10']
  const first = play(inPlay({ hands }), 'h-R')
  expect(first).toMatchObject({ lastAction: { events: ['belote'] }, turnSeat: 2 })
  const closed = play(first, 'h-8 h-V h-7')
  // Trump king 4 and trump jack 20 make the 24 points; the 8 and 7 count nothing.
  expect(closed).toMatchObject({
    completedTricks: [{ leaderSeat: 1, winnerSeat: 3, winnerTeam: 'houma', points: 24 }],
    currentTrick: { leaderSeat: 3, plays: [] },
    roundPoints: { houma: 24, nous: 0 },
    tricksWon: { houma: 1, nous: 0 },
    lastAction: { events: ['trick_end'] },
    turnSeat: 3,
  })
  // Seat 1 has no club left, so it may trump with the queen, the second of its pair.
  expect(play(closed, 'c-10 c-8 h-D').lastAction?.events).toEqual(['rebelote'])
})

test('a match that was played on stays as it was', () => {
  const match = inPlay({ hands: ['d-8', 'd-7', 'd-9', 'd-A'] })
  const copy = structuredClone(match)
  const next = play(match, 'd-7 d-9 d-A d-8')
  expect(match).toEqual(copy)
  // The untouched auction is shared with the old match, not copied.
  expect(next.auction).toBe(match.auction)
})

// Seat 0 bids. In the second row the ace gives the defence 11 of 162, which leaves 151, rounded to
// 150 and short of 160. The bidder's own trump pair in the third row adds 20 and makes 170.
test.each([
  { hands: ['h-7', 'd-A', 'd-7', 'd-8'], call: 160, reason: null, why: 'the attack took the trick' },
  {
    hands: ['d-7', 'd-A', 'd-8', 'd-9'],
    call: 160,
    reason: 'contract_unreachable',
    why: 'only 150 are left',
  },
  { hands: ['d-7 h-D h-R', 'd-A', 'd-8', 'd-9'], call: 160, reason: null, why: 'the pair makes up for it' },
  {
    hands: ['d-7', 'd-A', 'd-8 h-D h-R', 'd-9'],
    call: 160,
    reason: 'contract_unreachable',
    why: "not a partner's",
  },
  {
    hands: ['d-7', 'd-9', 'd-8', 'd-V'],
    call: 'capot',
    reason: 'capot_failed',
    why: 'the defence has a trick',
  },
] as const)('a first trick against $call: $why', ({ hands, call, reason }) => {
  // Takes each seat's first card, beginning with seat 1, which leads in inPlay.
  const laid = [1, 2, 3, 0].map(seat => hands[seat].split(' ')[0]).join(' ')
  const match = play(inPlay({ hands: [...hands], call }), laid)
  expect(match.phase).toBe(reason ? 'round_complete' : 'playing')
  expect(match.roundResult?.earlyEndReason ?? null).toBe(reason)
  if (reason) expect(match).toMatchObject({ turnSeat: null, turnExpiresAt: null })
})

// The round brings 120 to houma and 40 to nous. From 970 that is 1020 to 1010 and houma wins; from
// 980 it is 1020 each, and a tie leaves the match open.
test.each([
  { nous: 970, phase: 'finished', winnerTeam: 'houma' },
  { nous: 980, phase: 'round_complete', winnerTeam: null },
])('with $nous to 900, the last trick and its ten points: $phase', ({ nous, phase, winnerTeam }) => {
  const match = {
    ...inPlay({ hands: ['d-7', 'd-A', 'd-8', 'd-9'], bidder: 1 }),
    scores: { houma: 900, nous },
    roundPoints: { houma: 100, nous: 41 },
    tricksWon: { houma: 4, nous: 3 },
  }
  // Only the number of completed tricks counts here: seven make the next one the last. Its ace
  // brings 11 and the last trick 10, so houma goes from 100 to 121.
  match.completedTricks = Array.from({ length: 7 }, () => match.currentTrick)
  expect(play(match, 'd-A d-8 d-9 d-7')).toMatchObject({
    phase,
    winnerTeam,
    roundPoints: { houma: 121, nous: 41 },
    scores: { houma: 1020, nous: nous + 40 },
    lastAction: { events: ['trick_end', 'round_end'] },
    turnSeat: null,
  })
})
