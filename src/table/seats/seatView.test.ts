/*
 * Checks the sentence a screen reader gets for a seat, each case laid over the same plain seat.
 */
import { expect, test } from 'vitest'
import { seatDescription } from './seatView'

const sami = {
  seatIndex: 2,
  name: 'Sami',
  avatarColor: null,
  avatarUrl: null,
  isBot: false,
  isActive: false,
  cardCount: null,
}

// A count of 0 is still spoken, as only null leaves it out, while an empty name vanishes together
// with its comma.
test.each([
  { seat: { isBot: true, cardCount: 3, isActive: true }, spoken: 'Sami, bot, 3 cards, playing now' },
  { seat: { cardCount: 1 }, spoken: 'Sami, 1 card' },
  { seat: { name: '', cardCount: 0 }, spoken: '0 cards' },
  { seat: {}, spoken: 'Sami' },
])('a seat is read as "$spoken"', ({ seat, spoken }) => {
  expect(seatDescription({ ...sami, ...seat })).toBe(spoken)
})
