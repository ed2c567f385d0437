/*
 * Guards the boundary where stored or received match data is parsed. Malformed values must fail as
 * a whole, while a field missing from older data or an unknown extra one must not.
 */
import { expect, test } from 'vitest'
import {
  beloteCallSchema,
  beloteDeclarationSchema,
  beloteHandsSchema,
  beloteRoundResultSchema,
  beloteScoresSchema,
  beloteTrickSchema,
} from './matchSchema'

/**
 * These fixtures are well formed, so the rows below can spread them and spoil one field at a time.
 */
const card = { id: 'd-10', rank: '10', suit: 'd' }
const play = { card, seatIndex: 0, team: 'nous' }
const trick = { leaderSeat: 0, plays: [play], points: 0, winnerSeat: null, winnerTeam: null }
const pair = { nous: 0, houma: 0 }
const result = {
  attackTeam: 'nous',
  defendingTeam: 'houma',
  beloteTeam: null,
  capotTeam: null,
  call: 'capot',
  contractMade: true,
  exactPoints: pair,
  ledgerDelta: pair,
  roundedPoints: pair,
  multiplier: 1,
  scoringMode: 'simple',
}

// The limits are tested just past their edge: five plays where four fit, seat 4 where 3 is the
// last. A capot team may be null but not absent, because the field is nullable without a default.
test.each([
  {
    what: 'a fifth card in a trick',
    schema: beloteTrickSchema,
    value: { ...trick, plays: [play, play, play, play, play] },
  },
  { what: 'a fifth seat', schema: beloteTrickSchema, value: { ...trick, leaderSeat: 4 } },
  { what: 'a negative score', schema: beloteScoresSchema, value: { ...pair, nous: -1 } },
  { what: 'a call between the steps', schema: beloteCallSchema, value: 85 },
  { what: 'a rank of other decks', schema: beloteHandsSchema, value: { 0: [{ ...card, rank: 'K' }] } },
  {
    what: 'a third announcement',
    schema: beloteDeclarationSchema,
    value: { announcedRanks: ['D', 'R', 'D'], ownerSeat: 0, team: 'nous' },
  },
  {
    what: 'a result without its capot team',
    schema: beloteRoundResultSchema,
    value: { ...result, capotTeam: undefined },
  },
])('a snapshot with $what is unreadable', ({ schema, value }) => {
  expect(schema.safeParse(value).success).toBe(false)
})

test('what older servers leave out and newer ones add does no harm', () => {
  // The fixture has no earlyEndReason, so the schema's default fills in null.
  expect(beloteRoundResultSchema.parse(result).earlyEndReason).toBeNull()
  // The unknown skin key is stripped from the card and doesn't cause a failure.
  expect(beloteHandsSchema.parse({ 0: [{ ...card, skin: 'gold' }] })).toEqual({ 0: [card] })
})
