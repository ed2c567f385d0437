/*
 * Pins the card rules that tricks and scoring rest on: which play wins, what the deck is worth and
 * how points are rounded.
 */
import { expect, test } from 'vitest'
import { teamForSeat } from '@/model/teams'
import {
  beloteDeck,
  beloteSuits,
  getBeloteCardPoints,
  getWinningBelotePlay,
  roundBelotePoints,
} from './cards'
import { cards } from './testPosition'

test.each([
  { laid: 'h-7 h-A c-A', winner: 'h-A', why: 'a discard never wins' },
  { laid: 'h-A s-7', winner: 's-7', why: 'the lowest trump beats a plain ace' },
  { laid: 's-A s-9', winner: 's-9', why: 'among trumps the nine is above the ace' },
  { laid: 'h-9 h-10 h-A', winner: 'h-A', why: 'in a plain suit it is below the ten' },
  { laid: 'h-7 s-7 s-V h-10', winner: 's-V', why: 'a later card of the led suit is too late' },
])('spades are trump, $laid: $why', ({ laid, winner }) => {
  // Seats are numbered in the order of laying, and the first card sets the led suit.
  const plays = cards(laid).map((card, seatIndex) => ({ card, seatIndex, team: teamForSeat(seatIndex) }))
  expect(getWinningBelotePlay(plays, 's').card.id).toBe(winner)
})

// The trump suit brings 62 points and each of the three plain suits 30, so 62 + 90 = 152 whichever
// suit is trump.
test.each(beloteSuits)('the deck is worth 152 points with trump %s', trump => {
  expect(beloteDeck.reduce((total, card) => total + getBeloteCardPoints(card, trump), 0)).toBe(152)
})

test('points are rounded to the nearest ten, a five upward', () => {
  expect([0, 4, 5, 14, 15, 77, 162].map(roundBelotePoints)).toEqual([0, 0, 10, 10, 20, 80, 160])
})
