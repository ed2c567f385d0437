/*
 * Checks the key that decides which friends are followed, and the identity of the set of those
 * present.
 */
import { expect, test } from 'vitest'
import { presenceWatchKey, withPresence } from './presence'

test('the first thirty friends are followed, each once, and a new order of them changes nothing', () => {
  const thirty = Array.from({ length: 30 }, (_, index) => `friend-${index}`)
  // Doubles go before the cut at 30; otherwise the repeated first friend would push out the last
  // one.
  expect(presenceWatchKey([thirty[0], ...thirty, 'a-latecomer'])).toBe(presenceWatchKey(thirty.toReversed()))
  expect(presenceWatchKey(thirty).split(',')).toHaveLength(30)
})

test('a presence that is known already makes no new set', () => {
  const here = withPresence(new Set(), 'nour', true)
  expect(withPresence(here, 'nour', true)).toBe(here)
  // The earlier set still holds nour, so a removal works on a copy.
  expect([[...withPresence(here, 'nour', false)], [...here]]).toEqual([[], ['nour']])
})
