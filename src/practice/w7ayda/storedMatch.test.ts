/*
 * Checks that a w7ayda match survives storage as JSON, and that one bad field is enough to have
 * the whole match refused.
 */
import { expect, test } from 'vitest'
import { position } from '@/games/w7ayda/testPosition'
import { unoStoredMatchSchema } from './storedMatch'

/**
 * The trip through JSON gives the schema what a device store would return. A failed parse has no
 * `data`, which becomes null here.
 */
const match = position({ hands: ['red-5 wild4', 'blue-1'], top: 'red-9' })
const restore = (change: object) =>
  unoStoredMatchSchema.safeParse(JSON.parse(JSON.stringify({ ...match, ...change }))).data ?? null

test('a stored match comes back as it was, without what does not belong to it', () => {
  expect(restore({ theme: 'dark' })).toEqual(match)
})

// Each row spoils one field of a good match: a `direction` of 2, for instance, is neither 1 nor
// -1.
test.each([
  { turnSeat: null },
  { direction: 2 },
  { status: 'waiting' },
  { hands: { 0: [{ id: 'red-number-5-0', kind: 'number', number: 5 }], 1: [] } },
  { unoWindow: { playerSeat: 0, nextSeat: 1, nextStep: 'w7ayda_window', expiresAt: match.updatedAt } },
  { rules: { ...match.rules, target: '250' } },
])('a stored match with %j is refused whole', change => {
  expect(restore(change)).toBeNull()
})
