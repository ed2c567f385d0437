/*
 * Checks what the auction panel offers a bidder and how a seat's latest call is found. The table
 * covers a preferred call that is open, one already beaten and one above the hand's limit, as well
 * as an auction where no numeric call is left.
 */
import { expect, test } from 'vitest'
import { getLatestBeloteAuctionActionsBySeat, resolveBeloteCallChoice } from './callChoice'
import { cards, dealt, matchOf, say } from './testPosition'

const pair = 'h-D h-R'

test.each([
  { highest: null, hand: pair, preferred: 90, choice: { call: 90, canBid: true, lower: null, raise: 100 } },
  { highest: 100, hand: pair, preferred: 90, choice: { call: 110, canBid: true, lower: null, raise: 120 } },
  { highest: 150, hand: 'h-D', preferred: 170, choice: { call: 160, canBid: true, raise: null } },
  { highest: 160, hand: 'h-D', preferred: 160, choice: { call: 160, canBid: false, raise: null } },
  { highest: 160, hand: pair, preferred: 180, choice: { call: 180, canBid: true, lower: 170, raise: null } },
  { highest: 'capot', hand: pair, preferred: 90, choice: { call: 180, canBid: false, available: [] } },
] as const)('over $highest with $hand, wanting $preferred', ({ highest, hand, preferred, choice }) => {
  // A null highest stays null, which stands for an auction without a bid.
  const highestBid = highest && ({ seatIndex: 1, suit: 's', team: 'houma', value: highest } as const)
  const bidder = { hand: cards(hand), highestBid, preferredCall: preferred, suit: 'h' as const }
  expect(resolveBeloteCallChoice(bidder)).toMatchObject(choice)
})

test("a seat's last call is the one that counts", () => {
  // Seat 1 bids 90 and later passes; the later entry replaces the earlier under the same key, so
  // only seat 2 still shows a bid.
  const match = matchOf(say(dealt({}), '1 90h, 2 100s, 3 pass, 0 pass, 1 pass'))
  const latest = getLatestBeloteAuctionActionsBySeat(match)
  expect([0, 1, 2, 3].map(seat => latest[seat]?.kind)).toEqual(['pass', 'pass', 'bid', 'pass'])
})
