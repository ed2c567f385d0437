/*
 * Checks the sizing of the hand, the size of the melds and their scrolling against fixed numbers.
 * The functions keep no state, so each case is plain input and output.
 */
import { expect, test } from 'vitest'
import { planRamiHand } from './handGeometry'
import { meldCardWidth } from './meldGeometry'
import { scrollToTargets } from './meldScroll'

// For 15 cards in 344 points, 344 / (1 + 0.28 * 14) is 69.9, floored to 69; the step is 275 / 14,
// floored to 19.
test.each([
  [15, 344, { cardWidth: 69, step: 19, width: 335 }],
  [5, 344, { cardWidth: 69, step: 42, width: 237 }],
  [16, 344, { cardWidth: 66, step: 18, width: 336 }],
  [30, 200, { cardWidth: 44, step: 5, width: 189 }],
  [1, 344, { cardWidth: 84, step: 84, width: 84 }],
])('a hand of %i cards in %i points', (count, usableWidth, fan) => {
  expect(planRamiHand({ count, maxCardWidth: 84, usableWidth })).toEqual(fan)
})

test.each([
  { groups: [[3, 3, 3]], cardWidth: 44 },
  {
    groups: [
      [3, 3, 3],
      [4, 9],
    ],
    cardWidth: 38,
  },
  { groups: [[3, 3, 3], [4, 7], [5, 5, 5], [3]], cardWidth: 30 },
])('melds of $groups cards get smaller before they scroll', ({ groups, cardWidth }) => {
  expect(meldCardWidth({ groups, frame: { width: 330, height: 240 }, smallest: 30 })).toBe(cardWidth)
})

test('the melds scroll only when none that takes the cards is in view', () => {
  const [first, second, third] = [0, 100, 200].map(top => ({ top, height: 90 }))
  const scroll = { content: 300, viewport: 150, offset: 0 }
  // The second group ends at 190, beyond the viewport's 150, so the list scrolls to its top of 100
  // less 6.
  expect(scrollToTargets(scroll, [second, third])).toBe(94)
  expect(scrollToTargets(scroll, [first, third])).toBeNull()
})
