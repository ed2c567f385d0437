/*
 * Checks that a fanned hand alternates colours, with red leading on a tie, and that the trump suit
 * is sorted by trump strength.
 */
import { expect, test } from 'vitest'
import { sortBeloteHand } from './hand'
import { cards } from './testPosition'

test.each([
  ['s-7 h-A c-V h-7 s-A', null, 's-A s-7 h-A h-7 c-V'],
  ['c-7 d-7 s-7 h-7', null, 'h-7 s-7 d-7 c-7'],
  ['d-7 h-7', null, 'h-7 d-7'],
  ['s-A h-A s-9 h-9', 's', 'h-A h-9 s-9 s-A'],
] as const)('%s with trump %s is fanned as %s', (hand, trump, fanned) => {
  expect(
    sortBeloteHand(cards(hand), trump)
      .map(({ id }) => id)
      .join(' '),
  ).toBe(fanned)
})
