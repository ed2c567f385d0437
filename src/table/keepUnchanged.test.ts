/*
 * Compares by identity with `toBe`, since `toEqual` would also pass for a fresh copy.
 */
import { expect, test } from 'vitest'
import { keepUnchanged } from './keepUnchanged'

const view = () => ({ round: NaN, result: null, hand: [{ id: '7d' }, { id: 'Kc' }], score: { own: 3 } })

// A view that never equals itself would be rendered again without end.
test('an equal view is the held one, even with a number that is none', () => {
  const held = view()
  expect(keepUnchanged(held, view())).toBe(held)
})

test('a changed view shares with the held one what has stayed', () => {
  const held = view()
  // The lists differ in length, so `hand` is rebuilt, but its first card and `score` come from
  // `held`.
  const next = { ...view(), hand: [{ id: '7d' }] }
  const steady = keepUnchanged(held, next)
  expect(steady).toEqual(next)
  expect(steady.score).toBe(held.score)
  expect(steady.hand[0]).toBe(held.hand[0])
})
