/*
 * Checks which rooms can start a match, how room rules turn into match settings, and what a
 * following round keeps. The clock is fixed at noon, so turn expiries can be compared exactly.
 */
import { expect, test } from 'vitest'
import { seededRandom } from '../seededRandom'
import { createBeloteMatch, createNextBeloteRound } from './rounds'
import { beloteRoom, dealt, inPlay, noon } from './testPosition'

const seats = beloteRoom().seats
const noSeats = 'Belote needs four occupied seats.'
const badRules = 'The Belote room rules are invalid.'

// Each change is laid over a valid room. The fifth seat repeats the first, so every seat is filled
// and only the count is wrong.
test.each([
  ['three seats', { seats: seats.slice(1) }, noSeats],
  ['five seats', { seats: [...seats, seats[0]] }, noSeats],
  ['a player in the wrong team', { seats: seats.map(seat => ({ ...seat, team: 'nous' as const })) }, noSeats],
  ['another game', { game: 'rami' }, noSeats],
  ['five seconds a turn', { rules: { turnSeconds: 5 } }, badRules],
  ['an unknown target', { rules: { target: 1500 } }, badRules],
])('a room with %s is refused', (_what, change, message) => {
  expect(createBeloteMatch({ ...beloteRoom(), ...change }, Math.random, noon)).toEqual({ ok: false, message })
})

// Noon plus the turn length gives the expiry: 30 seconds when no rule is set, 45 from the string
// '45', and none for 0.
test.each([
  [{}, { scoringMode: 'simple', targetScore: 1000, turnExpiresAt: '2026-03-20T12:00:30.000Z' }],
  [
    { target: 'round', turnSeconds: '45' },
    { targetScore: 0, turnExpiresAt: '2026-03-20T12:00:45.000Z' },
  ],
  [
    { scoring: 'contre', turnSeconds: 0 },
    { scoringMode: 'contre', turnExpiresAt: null },
  ],
])('the rules %o are read', (rules, expected) => {
  expect(createBeloteMatch(beloteRoom(rules), seededRandom(1), noon)).toMatchObject({ match: expected })
})

test('the next round keeps the scores and the last result, and the deal moves on', () => {
  const match = dealt({})
  // Dealer 3 is the last seat, so the deal wraps round to 0 and seat 1 calls first.
  const last = { ...match, phase: 'round_complete' as const, dealerSeat: 3, scores: { houma: 160, nous: 0 } }
  expect(createNextBeloteRound(last, seededRandom(3), noon)).toMatchObject({
    match: { phase: 'bidding', dealerSeat: 0, turnSeat: 1, roundNumber: 2, scores: last.scores },
  })
  // A round still in play can't be skipped.
  expect(createNextBeloteRound(inPlay({ hands: [] }), seededRandom(3), noon)).toEqual({
    ok: false,
    message: 'This Belote round is not complete.',
  })
})
