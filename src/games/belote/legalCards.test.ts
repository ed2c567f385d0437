/*
 * Walks through the duties of a player on turn: following suit, trumping, and beating a trump,
 * with the exceptions when the partner holds the trick. Expected ids are joined in hand order, so
 * the tests also fix the order of the result.
 */
import { expect, test } from 'vitest'
import { getLegalBeloteCardIds } from './legalCards'
import { inPlay } from './testPosition'

// Who holds the trick decides several rows: with three cards laid, the second is the partner's;
// with two, the first is.
test.each([
  { laid: '', hand: 'd-7 h-8', legal: 'd-7 h-8', why: 'the leader is free' },
  { laid: 'd-7', hand: 'd-A d-8 h-V', legal: 'd-A d-8', why: 'the led suit is followed, high or low' },
  { laid: 'h-9', hand: 'h-V h-7 c-A', legal: 'h-V', why: 'a led trump is beaten' },
  { laid: 'h-9', hand: 'h-A h-7 c-A', legal: 'h-A h-7', why: 'or followed, when nothing beats it' },
  { laid: 'd-A', hand: 'h-7 c-A', legal: 'h-7', why: "an opponent's trick is trumped" },
  { laid: 'd-A', hand: 's-7 c-A', legal: 's-7 c-A', why: 'without trumps any card goes' },
  { laid: 'd-7 d-8 h-9', hand: 'h-V h-8 c-7', legal: 'h-V', why: "an opponent's trump is beaten" },
  { laid: 'd-7 d-8 h-9', hand: 'h-8 c-7', legal: 'h-8', why: 'and when none beats it, a lower one is laid' },
  { laid: 'd-A d-7', hand: 'h-8 c-7', legal: 'h-8 c-7', why: "the partner's trick may be left alone" },
  { laid: 'd-7 h-10 d-8', hand: 'h-V h-8 c-7', legal: 'h-V c-7', why: "a partner's trump only beaten" },
  { laid: 'd-7 h-10 d-8', hand: 'h-8 c-7', legal: 'h-8 c-7', why: 'unless no trump of the hand beats it' },
])('hearts are trump, $laid lies, $hand in hand: $why', ({ laid, hand, legal }) => {
  const match = inPlay({ hands: [hand], laid, turn: 0 })
  expect(getLegalBeloteCardIds(match, 0).join(' ')).toBe(legal)
  // Seat 1 is not on turn, so it gets an empty list whatever lies on the table.
  expect(getLegalBeloteCardIds(match, 1)).toEqual([])
})
