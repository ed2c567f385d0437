/*
 * Checks which stored matches may be resumed, when a round counts as a dead end, and what a new
 * deal keeps. One small position with a Joker run on the table serves as the valid match, and the
 * cases change single fields of it.
 */
import { expect, test } from 'vitest'
import { position, ramiRoom } from '@/games/rami/testPosition'
import { ramiRoundDeadEnd, redealRamiRound } from './deadEnds'
import { ramiStoredMatchSchema } from './storedMatch'

const match = position({ hands: ['2d 3d', '4d'], melds: ['5h *=6h 7h'], openingValues: { 0: 18 } })
/**
 * A failed parse has no data, so a refused match shows up as null.
 */
const restore = (changes: object) => ramiStoredMatchSchema.safeParse({ ...match, ...changes }).data ?? null

// The schema drops the unknown key, and missing opening values become an empty record.
test('a stored match comes back whole, without what it never had', () => {
  expect(restore({ mood: 'good' })).toEqual(match)
  expect(restore({ openingValues: undefined })).toEqual({ ...match, openingValues: {} })
})

// Each row breaks one field: a seat above 3, a round below 1, a version that is text and is not
// converted, a suit that no natural card has, and a meld holding other cards than its own.
test.each([
  { turnSeat: 4 },
  { roundNumber: 0 },
  { version: '1' },
  { hands: { 0: [{ ...match.hands[0][0], suit: 'j' }] } },
  { melds: [{ ...match.melds[0], cards: match.hands[0] }] },
])('a match with %j is not resumed', changes => expect(restore(changes)).toBe(null))

// A clean run takes three natural cards. The second row differs from the first by one more card
// for seat 1, which leaves a bot with a way out. The third has the same hands, but easy bots never
// lay melds, so nobody can close.
test.each([
  { hands: ['2d 9c', '4d', '5d'], difficulty: 'hard', deadEnd: 'no_way_out' },
  { hands: ['2d 9c', '4d 5d', '5d'], difficulty: 'hard', deadEnd: 'player_frozen' },
  { hands: ['2d 9c', '4d 5d', '5d'], difficulty: 'easy', deadEnd: 'no_way_out' },
  { hands: ['2d 3d 9c', '4d', '5d'], difficulty: 'hard', deadEnd: null },
] as const)(
  'owing a clean run with $hands against $difficulty bots: $deadEnd',
  ({ deadEnd, difficulty, hands }) => {
    const table = position({ hands: [...hands], rules: { tierce: true } })
    expect(ramiRoundDeadEnd({ difficulty, match: table, playerSeat: 0 })).toBe(deadEnd)
  },
)

test('a round dealt again keeps its number and the scores', () => {
  const scores = { 0: 90, 1: 20 }
  const again = redealRamiRound(
    { ...match, scores, roundNumber: 3 },
    ramiRoom(2),
    Math.random,
    match.createdAt,
  )
  // The match went in with a meld on the table and comes out with none, still in round 3.
  expect(again).toMatchObject({ match: { roundNumber: 3, scores, melds: [], dealerSeat: 1 } })
})
