/*
 * Checks that equal data keeps its identity, both for a whole view and for the parts of a changed
 * one.
 */
import { expect, test } from 'vitest'
import { keepEqualParts } from './keepEqualParts'

const view = () => ({ round: NaN, result: null, hand: [{ id: '7d' }, { id: 'Kc' }], score: { own: 3 } })

// A view that never equals itself would be rendered again without end.
test('an equal view is the held one, even with a number that is none', () => {
  const held = view()
  expect(keepEqualParts(held, view())).toBe(held)
})

test('a changed view shares with the held one what has stayed', () => {
  const held = view()
  // One card fewer makes a new list, yet the card that stays must be the held object.
  const next = { ...view(), hand: [{ id: '7d' }] }
  const steady = keepEqualParts(held, next)
  expect(steady).toEqual(next)
  expect(steady.score).toBe(held.score)
  expect(steady.hand[0]).toBe(held.hand[0])
})
