/*
 * Pins the full summary text of the eight cards, in menu order, so a changed price, name, number
 * format or bonus rounding shows up here.
 */
import { expect, test } from 'vitest'
import { storeShelf } from './counterMenu'

test('prices read in dinars, and only what beats the base rate has a bonus', () => {
  // Covers both bonus cases: 800 points for 8 dinars adds nothing, while 2,100 for 20 adds 5%.
  expect(storeShelf().flatMap(({ cards }) => cards.map(card => card.summary))).toEqual([
    'Express, 200 game points, 2 TND',
    'Capucin, 250 game points, 2.5 TND',
    'Orange juice, 800 game points, 8 TND',
    'Pineapple juice, 1,000 game points, 10 TND',
    'Chicha Love, 2,100 game points, 20 TND, +5% bonus',
    'Chicha Cheikh Money, 2,800 game points, 25 TND, +12% bonus',
    'Libanaise, 6,000 game points, 50 TND, +20% bonus',
    'Gajou Gazouz, 10,000 game points, 90 TND, +11% bonus',
  ])
})
