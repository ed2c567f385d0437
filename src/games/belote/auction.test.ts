/*
 * Tests the Belote auction by playing short scripts of calls against a dealt position. In a script
 * each call is a seat number followed by what it says, as in `1 90h, 2 pass`. `say` returns a
 * result that either holds the new match or a refusal, and `matchOf` takes the match out where the
 * calls should succeed. The first two tests cover how an auction ends; the table covers single
 * rules, in both scoring modes.
 */
import { expect, test } from 'vitest'
import type { BeloteMatch } from './match'
import { dealt, matchOf, say } from './testPosition'

test('three passes after a bid make it the contract, and the seat after the dealer leads', () => {
  const hands = ['h-D s-R', 's-D c-7', 's-V c-8', 'h-R h-D']
  const match = matchOf(say(dealt({ hands }), '1 90h, 2 pass, 3 pass, 0 pass'))
  expect(match).toMatchObject({
    phase: 'playing',
    contract: { seatIndex: 1, suit: 'h', team: 'houma', value: 90, multiplier: 1 },
    turnSeat: 1,
    currentTrick: { leaderSeat: 1, plays: [] },
    belote: { ownerSeat: 3, team: 'houma', announcedRanks: [] },
    turnExpiresAt: '2026-03-20T12:00:30.000Z',
  })
})

test('four opening passes bring a new deal by the next dealer, with nothing scored', () => {
  // Scores and version are set to values other than zero so that carrying them over can be told
  // from starting afresh.
  const first = { ...dealt({}), scores: { houma: 160, nous: 90 }, version: 7 }
  const match = matchOf(say(first, '1 pass, 2 pass, 3 pass, 0 pass'))
  expect(match).toMatchObject({
    roundNumber: 2,
    dealerSeat: 1,
    turnSeat: 2,
    scores: first.scores,
    version: 7,
  })
  // The four passes must not count in the new auction, and the cards must really have been dealt
  // again.
  expect(match.auction.actions).toEqual([])
  expect(match.hands).not.toEqual(first.hands)
})

// A string is the message of the expected refusal; an object lists the fields to check in the
// accepted match. The calls before the last one set the scene: in `1 100h, 2 110s` the 110 beats
// the 100, and the turn passes to seat 3. Partners sit at 1 and 3, which is why seat 3 cannot
// double seat 1's bid.
test.each<[scoring: BeloteMatch['scoringMode'], calls: string, outcome: string | object]>([
  ['simple', '2 100h', 'Wait for your auction turn.'],
  ['simple', '1 100h, 2 100s', 'The call must beat the current contract.'],
  ['simple', '1 100h, 2 110s', { auction: { highestBid: { value: 110, seatIndex: 2 } }, turnSeat: 3 }],
  ['simple', '1 pass, 2 capots, 3 180h', 'The call must beat the current contract.'],
  ['simple', '1 capots, 3 capoth', 'The call must beat the current contract.'],
  ['simple', '1 170s', 'Calls of 170 or 180 require D+R in the chosen trump suit.'],
  ['simple', '1 pass, 2 170s', { auction: { highestBid: { value: 170 } } }],
  ['simple', '1 accept', 'There is no Contré to answer.'],
  ['simple', '1 contre', 'Contré requires an opposing contract.'],
  ['simple', '1 100h, 3 contre', 'Contré requires an opposing contract.'],
  // Out of turn: what simple scoring allows, contre scoring refuses.
  ['simple', '1 pass, 0 capoth', { auction: { highestBid: { value: 'capot' } }, turnSeat: 1 }],
  ['contre', '1 pass, 0 capoth', 'Wait for your auction turn.'],
  ['simple', '1 100h, 0 contre', { phase: 'contre_response', contract: { multiplier: 2 }, turnSeat: 1 }],
  ['contre', '1 100h, 0 contre', 'Wait for your auction turn.'],
  ['simple', '1 100h, 2 contre, 3 surcontre', { phase: 'playing', contract: { multiplier: 4 }, turnSeat: 1 }],
  ['contre', '1 100h, 2 contre, 3 surcontre', 'Wait for your auction turn.'],
  ['contre', '1 100h, 2 contre, 1 accept', { phase: 'playing', contract: { multiplier: 2 } }],
  ['simple', '1 100h, 2 contre, 2 accept', 'Only the contract team can answer Contré.'],
  ['simple', '1 100h, 2 contre, 1 pass', 'Accept or announce Surcontré.'],
  ['simple', '1 100h, 2 contre, 1 accept, 1 pass', 'The auction is already closed.'],
])('%s scoring, %s', (scoring, calls, outcome) => {
  // Seat 2 holds both s-D and s-R, so its `170s` is accepted. Seat 1 has only s-D, and the same
  // call is refused.
  const match = dealt({ scoring, hands: ['c-7', 's-D', 's-D s-R', 's-R'] })
  expect(say(match, calls)).toMatchObject(
    typeof outcome === 'string' ? { ok: false, message: outcome } : { ok: true, match: outcome },
  )
})
