/*
 * Runs `ramiRefusal` through each of its ways out: own wording, opening points, listed sentence
 * and unchanged input.
 */
import { expect, test } from 'vitest'
import { ramiRefusal } from './refusals'

// `constructor` is a name that plain objects inherit, so it shows that only the table's own keys
// count.
test.each([
  ['Your first meld needs 72 points.', 'Your first meld needs 72 points.'],
  ['The timed turn has no legal discard.', 'There is no turn to play right now.'],
  [
    'That card still fits a meld on the table.',
    'That card fits a meld on the table. Tap the meld to add it.',
  ],
  ['Four-player Rami requires two decks.', 'Four-player Rami requires two decks.'],
  ['constructor', 'constructor'],
])('the refusal "%s" reads "%s"', (message, shown) => {
  expect(ramiRefusal(message)).toBe(shown)
})
