/*
 * Checks how the shown hand order follows the match, how sorting and moving change it, and where
 * the seats lie around the viewer. Hands are written as short card strings, which idsOf turns into
 * the ids to compare.
 */
import { expect, test } from 'vitest'
import {
  getRamiSeatPosition,
  moveRamiHandCard,
  nextRamiHandOrder,
  reorderRamiHand,
  sortRamiHandOrder,
} from './handOrder'
import { cards, idsOf, position } from './testPosition'

test('a hand is sorted when dealt, then keeps the order that its player gave it', () => {
  const hand = "Ks * 3d 3d' 9c 2h"
  const match = position({ hands: [hand, ''] })
  const dealt = nextRamiHandOrder(null, match, 0)!
  expect(dealt.ids).toEqual(idsOf("9c 3d 3d' Ks * 2h"))
  // Identity matters here, since useRamiTurnDraft sets state whenever another object comes back.
  expect(nextRamiHandOrder(dealt, match, 0)).toBe(dealt)
  // By rank 2h would lead, but as the drawn card it stands behind even the Joker.
  expect(sortRamiHandOrder(dealt, cards(hand), 'rank', '0-h-2').ids).toEqual(idsOf("3d 3d' 9c Ks * 2h"))

  const moved = moveRamiHandCard(dealt, cards(hand), '0-h-2', '0-c-9')
  expect(moved.ids[0]).toBe('0-h-2')
  // Cards that left drop out, the rest keep their manual order, and 5c joins at the end.
  const later = position({ hands: ['Ks 2h 5c', ''] })
  expect(nextRamiHandOrder(moved, later, 0)?.ids).toEqual(idsOf('2h Ks 5c'))
})

test.each([
  { why: 'the next round', deal: { roundNumber: 2 } },
  { why: 'a stuck round dealt again', deal: { dealerSeat: 1 } },
])('$why is sorted by suit, and says so', ({ deal }) => {
  const hand = 'Kc 3d 2h'
  const match = position({ hands: [hand, ''], turnDraw: null, dealerSeat: 0 })
  const byRank = sortRamiHandOrder(nextRamiHandOrder(null, match, 0)!, cards(hand), 'rank')
  expect(byRank).toMatchObject({ sortMode: 'rank', ids: idsOf('2h 3d Kc') })
  expect(nextRamiHandOrder(byRank, { ...match, ...deal }, 0)).toMatchObject({
    sortMode: 'suit',
    ids: idsOf(hand),
  })
})

// The target's place is taken before the removal: c is at 2, so a goes into "bcd" at 2, giving
// "bcad".
test.each([
  ['a', 'c', 'bcad'],
  ['d', 'b', 'adbc'],
  ['a', 'a', 'abcd'],
  ['a', 'x', 'abcd'],
])('%s moved onto %s gives %s', (moved, target, order) => {
  expect(reorderRamiHand([...'abcd'], moved, target).join('')).toBe(order)
})

// Seat 3 seen from seat 2 of four is (3 - 2 + 4) % 4 = 1 step on, hence left.
test.each([
  [2, 4, [3, 0, 1], ['left', 'top', 'right']],
  [0, 3, [1, 2], ['top-left', 'top-right']],
  [1, 2, [0, 1], ['top', 'bottom']],
  [1, 2, [1, 3], ['bottom', 'top']],
])('from seat %i of %i the seats %j sit %j', (viewer, players, seats, positions) => {
  expect(seats.map(seat => getRamiSeatPosition(seat, viewer, players))).toEqual(positions)
})
