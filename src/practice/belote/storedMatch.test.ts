/*
 * Checks that the stored match schema gives back a valid match unchanged, drops unknown keys such
 * as handCounts, and refuses damaged records.
 */
import { expect, test } from 'vitest'
import { dealt } from '@/games/belote/testPosition'
import { beloteStoredMatchSchema } from './storedMatch'

test('a stored match comes back as it was, without fields of other versions', () => {
  const match = dealt({})
  expect(beloteStoredMatchSchema.parse({ ...match, handCounts: {} })).toEqual(match)
})

// Each case spoils one field: 1500 is not among the allowed targets, rounds start at 1, and a
// contract may be null but not absent.
test.each([
  { turnDurationSeconds: null },
  { targetScore: 1500 },
  { roundNumber: 0 },
  { phase: 'waiting' },
  { contract: undefined },
  { hands: { 0: [{ id: 'h-K', suit: 'h', rank: 'K' }] } },
])('a stored match with %o is refused', change => {
  expect(beloteStoredMatchSchema.safeParse({ ...dealt({}), ...change }).success).toBe(false)
})
