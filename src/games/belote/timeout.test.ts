/*
 * Checks what a seat does when its time runs out in each of the three phases with a turn, and that
 * a seat not on turn is refused.
 */
import { expect, test } from 'vitest'
import { seededRandom } from '../seededRandom'
import { dealt, inPlay, matchOf, noon, say } from './testPosition'
import { applyBeloteTimeout } from './timeout'

// Seat 1 is on turn in all three rows, so seat 3 can serve as the wrong seat below.
test.each([
  ['passes', dealt({}), 1, { auction: { openingPasses: 1 }, turnSeat: 2 }],
  ['accepts a Contré', matchOf(say(dealt({}), '1 90h, 2 contre')), 1, { contract: { multiplier: 2 } }],
  [
    'plays its weakest card',
    inPlay({ hands: ['', 'h-V d-10 c-7 s-7'] }),
    1,
    { currentTrick: { plays: [{ card: { id: 'c-7' } }] } },
  ],
])('a seat out of time %s', (_what, match, seatIndex, after) => {
  const turn = { match, random: seededRandom(1), now: noon }
  expect(applyBeloteTimeout({ ...turn, seatIndex })).toMatchObject({ ok: true, match: after })
  expect(applyBeloteTimeout({ ...turn, seatIndex: 3 })).toEqual({
    ok: false,
    message: "It is not this seat's turn.",
  })
})
