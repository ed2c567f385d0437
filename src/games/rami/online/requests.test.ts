/*
 * Commits whole turns from one position and checks that the answer alone reveals whether the
 * picked discard was taken back.
 */
import { expect, test } from 'vitest'
import { commitRamiTurn } from '../commit'
import { idsOf, noon, plan, position } from '../testPosition'
import { ramiCommitReplacedDiscard } from './requests'

// Discarding without using the 7h leaves seat 0 still arranging. Laying 5h 6h 7h uses it and
// passes the turn; the last plan also adds 10c to the table's run and empties the hand.
test.each([
  { turn: { discard: '2s' }, replaced: true },
  { turn: { lay: ['5h 6h 7h'], discard: '2s' }, replaced: false },
  { turn: { lay: ['5h 6h 7h'], extend: { m0: '10c' }, discard: '2s', finish: true }, replaced: false },
])('the answer to $turn tells whether the picked discard went back', ({ turn, replaced }) => {
  const picked = position({
    hands: ['5h 6h 10c 2s 7h', '4c'],
    melds: ['7c 8c 9c'],
    turnDraw: { cardId: idsOf('7h')[0], source: 'discard', discardSeat: 1 },
  })
  const answer = commitRamiTurn({ match: picked, plan: plan(turn), seatIndex: 0, random: () => 0, now: noon })
  expect(answer.ok && ramiCommitReplacedDiscard(answer.match, 0)).toBe(replaced)
})
