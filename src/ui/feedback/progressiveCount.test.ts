/*
 * Counts up as a growing list would and compares each count on the way to the total.
 */
import { expect, test } from 'vitest'
import { firstCount, nextCount } from './progressiveCount'

test.each([
  { total: 30, first: 12, step: 12, counts: [12, 24, 30] },
  { total: 3, first: 0, step: 1, counts: [0, 1, 2, 3] },
  { total: 4, first: 2.7, step: 0.5, counts: [2, 3, 4] },
  { total: 2, first: -1, step: 0, counts: [0, 1, 2] },
  { total: 5, first: 9, step: 9, counts: [5] },
  { total: 0, first: 5, step: 5, counts: [0] },
])('$total items, $first first, then $step more: $counts', ({ total, first, step, counts }) => {
  const drawn = [firstCount(total, first)]
  // This ends because a step adds at least one: a step of 0 still goes 0, 1, 2.
  while (drawn.at(-1)! < total) drawn.push(nextCount(drawn.at(-1)!, total, step))
  expect(drawn).toEqual(counts)
})
