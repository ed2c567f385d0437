/*
 * Builds the room and the match snapshots for belote's preview scenes. A real deal is overlaid
 * with the third round's hands and scores, midRound adds a contract and two finished tricks, and
 * the exported fixtures spread one of these and change what their moment needs. Later fields win,
 * so the order of the spreads matters. Turn deadlines count from the `now` that is passed in,
 * while the moves are stamped from one fixed deal time.
 */
import { emptyTrick } from '@/games/belote/match'
import type {
  BeloteAuctionEntry,
  BeloteBid,
  BeloteRoundResult,
  BeloteTrick,
} from '@/games/belote/matchSchema'
import type { BeloteOnlineMatch } from '@/games/belote/online/liveMatch'
import { createBeloteMatch } from '@/games/belote/rounds'
import { cards } from '@/games/belote/testPosition'
import type { RoomSummary } from '@/model/roomSummary'
import { teamForSeat } from '@/model/teams'
import { at, bySeat, dealtMatch } from '../fixtureBasics'
import { previewTableRoom } from '../previewRoom'
import { people, seatsOf } from '../previewSeats'
import type { MatchFixture } from '../scenes'

type Fixture = MatchFixture<BeloteOnlineMatch>

/**
 * The viewer is listed first, as the fixtures give the viewer's cards to seat 0. The target of
 * 1,000 lies above the 660 that the round result reaches, so that round doesn't decide the match.
 */
export const previewBeloteRoom = previewTableRoom({
  code: 'BELOT',
  game: 'belote',
  rules: { scoring: 'simple', target: 1000, turnSeconds: 30 },
  seats: seatsOf(people.viewer, people.opponent, people.khadija, people.hatem),
})

/**
 * The start is fixed, so a fixture built again with a later `now` keeps the same move times:
 * afterDeal(12) is 19:10:12 UTC each time.
 */
const afterDeal = (seconds: number) => at(Date.parse('2026-09-15T19:10:00.000Z'), seconds)

const theirBid: BeloteBid = { seatIndex: 1, team: 'houma', suit: 'h', value: 100 }
/**
 * This bid and theirs stand in separate auctions: theirs opens the bidding scenes, and this one
 * becomes midRound's contract.
 */
const ourBid: BeloteBid = { seatIndex: 0, team: 'nous', suit: 's', value: 110 }

/**
 * auctionOf also starts its opening entry from this, then overrides the kind and adds the bid. The
 * opener is therefore stamped 4 seconds after the deal, and passes that follow need later seconds.
 */
const passed = (seatIndex: number, seconds: number): BeloteAuctionEntry => ({
  kind: 'pass',
  seatIndex,
  team: teamForSeat(seatIndex),
  timestamp: afterDeal(seconds),
})

/** An auction that the bid has opened. */
const auctionOf = (bid: BeloteBid, consecutivePasses: number, ...passes: BeloteAuctionEntry[]) => ({
  actions: [{ ...passed(bid.seatIndex, 4), kind: 'bid' as const, bid }, ...passes],
  consecutivePasses,
  highestBid: bid,
  openingPasses: 0,
})

/** The cards are laid one seat after the other, the first by the leader. */
const trick = (leaderSeat: number, laid: string): BeloteTrick => ({
  ...emptyTrick(leaderSeat),
  plays: cards(laid).map((card, place) => {
    // Play wraps from seat 3 to seat 0: trick(2, 'd-A d-10 d-7') gives the cards to seats 2, 3 and
    // 0. The string therefore has to be in playing order.
    const seatIndex = (leaderSeat + place) % 4
    return { card, seatIndex, team: teamForSeat(seatIndex) }
  }),
})

/** The viewer's cards, and how many each of the three others holds. */
function holding(hand: string, ...others: number[]) {
  // The other hands stay empty, with only their counts filled in, for seats 1, 2 and 3 in that
  // order. The viewer's count comes from the hand itself, so the two can't disagree.
  const own = cards(hand)
  return { hands: bySeat(own, [], [], []), handCounts: bySeat(own.length, ...others) }
}

/**
 * The rules make a complete match first, and the fields below then replace parts of it. `holding`
 * has to come after the deal, or the dealt hands would win. The deadline is 24 seconds after
 * `now`, so a fresh snapshot starts with time on the clock.
 */
const thirdRound = (room: RoomSummary, now: number): BeloteOnlineMatch => ({
  ...dealtMatch(createBeloteMatch(room, () => 0.42, afterDeal(0))),
  ...holding('d-R d-D d-7 s-V s-9 c-A c-10 h-8', 8, 8, 8),
  id: 'preview-belote-match',
  version: 23,
  roundNumber: 3,
  scores: { nous: 540, houma: 380 },
  updatedAt: at(now),
  turnExpiresAt: at(now, 24),
})

/**
 * Seat 1 bid at 4 seconds, and seats 2 and 3 passed at 8 and 12. That makes two passes in a row
 * and brings the turn to seat 0. lastAction repeats the final pass, so its seat and time have to
 * follow the last entry of the auction.
 */
export const previewBeloteBidTurn: Fixture = (room, now) => ({
  ...thirdRound(room, now),
  turnSeat: 0,
  auction: auctionOf(theirBid, 2, passed(2, 8), passed(3, 12)),
  lastAction: { kind: 'auction', seatIndex: 3, events: ['pass'], timestamp: afterDeal(12) },
})

/** The others have just bid and the partner is to speak; with simple scoring the viewer may double all the same. */
export const previewBeloteContreWindow: Fixture = (room, now) => ({
  ...thirdRound(room, now),
  turnSeat: 2,
  auction: auctionOf(theirBid, 0),
  lastAction: { kind: 'auction', seatIndex: 1, events: ['bid'], timestamp: afterDeal(4) },
})

/** The viewer's 110 in spades, after one trick for each team. */
const midRound: Fixture = (room, now) => ({
  ...thirdRound(room, now),
  phase: 'playing',
  auction: auctionOf(ourBid, 3),
  contract: { ...ourBid, multiplier: 1 },
  completedTricks: [
    { ...trick(1, 'h-A h-7 h-10 h-R'), points: 25, winnerSeat: 1, winnerTeam: 'houma' },
    { ...trick(1, 's-7 s-A s-8 s-10'), points: 21, winnerSeat: 2, winnerTeam: 'nous' },
  ],
  roundPoints: { nous: 21, houma: 25 },
  tricksWon: { nous: 1, houma: 1 },
})

/**
 * Seat 2 won midRound's second trick and so leads this one. Two of the eight cards are gone from
 * each hand, which leaves six; seats 2 and 3 have also laid one here, which leaves them five.
 * Change the trick and the counts have to follow.
 */
export const previewBeloteCardTurn: Fixture = (room, now) => ({
  ...midRound(room, now),
  ...holding('d-R d-7 s-V s-9 c-A h-8', 6, 5, 5),
  turnSeat: 0,
  currentTrick: trick(2, 'd-A d-10'),
  lastAction: { kind: 'play', cardId: 'd-10', seatIndex: 3, events: [], timestamp: afterDeal(60) },
})

/**
 * One step after the card turn: the viewer has laid d-7, so it leaves the hand and joins the
 * trick. Five cards remain, and seat 1, still with six, is the last to play.
 */
export const previewBeloteWaitingTurn: Fixture = (room, now) => ({
  ...midRound(room, now),
  ...holding('d-R s-V s-9 c-A h-8', 6, 5, 5),
  turnSeat: 1,
  currentTrick: trick(2, 'd-A d-10 d-7'),
  lastAction: { kind: 'play', cardId: 'd-7', seatIndex: 0, events: [], timestamp: afterDeal(64) },
})

/**
 * The figures depend on one another. The exact points 104 and 58 make 162 and round to 100 and 60.
 * The ledger adds the 20 of the belote to nous, which gives 120 and 60. With the belote, nous has
 * 124 against a call of 110, so the contract is made.
 */
const roundResult: BeloteRoundResult = {
  attackTeam: 'nous',
  defendingTeam: 'houma',
  call: 110,
  multiplier: 1,
  contractMade: true,
  capotTeam: null,
  beloteTeam: 'nous',
  earlyEndReason: null,
  exactPoints: { nous: 104, houma: 58 },
  roundedPoints: { nous: 100, houma: 60 },
  ledgerDelta: { nous: 120, houma: 60 },
  scoringMode: 'simple',
}
/**
 * The ledger is already added to thirdRound's scores: 540 + 120 = 660 and 380 + 60 = 440. A change
 * to either source has to be repeated here.
 */
const scored = { roundResult, scores: { nous: 660, houma: 440 } }

/**
 * midRound still brings its contract and auction, but its open trick, finished tricks and turn
 * have to be cleared, as nobody is to play. The 5 and 3 tricks add up to the eight of a full
 * round.
 */
export const previewBeloteRoundResult: Fixture = (room, now) => ({
  ...midRound(room, now),
  ...holding('', 0, 0, 0),
  ...scored,
  phase: 'round_complete',
  turnSeat: null,
  turnExpiresAt: null,
  completedTricks: [],
  currentTrick: emptyTrick(2),
  roundPoints: roundResult.exactPoints,
  tricksWon: { nous: 5, houma: 3 },
  lastAction: {
    kind: 'play',
    cardId: 'c-7',
    seatIndex: 3,
    events: ['trick_end', 'round_end'],
    timestamp: afterDeal(240),
  },
})

/** The next round's auction, which still carries that result. */
export const previewBeloteRecap: Fixture = (room, now) => ({
  ...previewBeloteBidTurn(room, now),
  ...scored,
  roundNumber: 4,
  version: 24,
})
