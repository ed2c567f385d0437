/*
 * Carries the auction from the first call to the opening of play, each step building a new match
 * from the one given. applyBeloteAuctionAction checks phase and turn, then passes the step to the
 * handler for its kind of call. Accepted calls go through record, which sets updatedAt, and the
 * turn expiry is stamped last because it is counted from updatedAt for the seat then on turn.
 * Three passes after a bid, or an answered Contré, lead to openBelotePlay; four opening passes
 * lead to a new deal instead.
 */
import { teamForSeat } from '@/model/teams'
import { accepted, refused } from '../stepResult'
import { highestNumericCall } from './calls'
import { clockwiseSeats, hasBelotePair, nextBeloteSeat, type BeloteSuit } from './cards'
import { emptyTrick, stampBeloteTurnExpiry, type BeloteMatch, type BeloteStepResult } from './match'
import type { BeloteBid, BeloteCall, BeloteContract } from './matchSchema'
import { dealNextRound } from './rounds'

export type BeloteBidAction = { kind: 'bid'; suit: BeloteSuit; value: BeloteCall }
export type BeloteAuctionAction = BeloteBidAction | { kind: 'pass' | 'contre' | 'accept' | 'surcontre' }

type AuctionStep = {
  match: BeloteMatch
  seatIndex: number
  action: BeloteAuctionAction
  /** Shuffles the new deal after four opening passes. */
  random: () => number
  now: string
}

/** One call of a seat: a bid, a pass, a Contré or the answer to one. */
export function applyBeloteAuctionAction(step: AuctionStep): BeloteStepResult {
  const { action, match, seatIndex } = step
  if (match.phase !== 'bidding' && match.phase !== 'contre_response') {
    return refused('The auction is already closed.')
  }
  // With simple scoring, seat 2 may call capot while seat 0 is on turn, but its bid of 120 has to
  // wait.
  if (match.turnSeat !== seatIndex && !isOpenToAll(action, match)) {
    return refused('Wait for your auction turn.')
  }
  // The turn check can let an out-of-turn capot or Contré through in this phase too; answerContre
  // refuses those by kind.
  if (match.phase === 'contre_response') return answerContre(step)
  switch (action.kind) {
    case 'accept':
    case 'surcontre':
      return refused('There is no Contré to answer.')
    case 'bid':
      return bid(step, action)
    case 'contre':
      return contre(step)
    default:
      return accepted(pass(step))
  }
}

/** Under simple scoring a Contré, its answer and a Capot may come out of turn. */
const isOpenToAll = (action: BeloteAuctionAction, { scoringMode }: BeloteMatch) =>
  scoringMode === 'simple' && (action.kind === 'bid' ? action.value === 'capot' : action.kind !== 'pass')

function answerContre(step: AuctionStep): BeloteStepResult {
  const { action, match, seatIndex } = step
  const { contract } = match
  // A null contract yields undefined here, which equals no team, so it is refused as well. Under
  // simple scoring this check is what lets the bidder's partner answer but not an opponent.
  if (contract?.team !== teamForSeat(seatIndex)) return refused('Only the contract team can answer Contré.')
  if (action.kind !== 'accept' && action.kind !== 'surcontre') {
    return refused('Accept or announce Surcontré.')
  }
  const multiplier = action.kind === 'surcontre' ? 4 : 2
  return accepted(stampBeloteTurnExpiry(openBelotePlay(record(step), { ...contract, multiplier })))
}

function bid(step: AuctionStep, { suit, value }: BeloteBidAction): BeloteStepResult {
  const { match, seatIndex } = step
  const { auction, hands } = match
  // An equal call is refused too: 100 doesn't beat 100, nor capot another capot.
  if (auction.highestBid && callRank(value) <= callRank(auction.highestBid.value)) {
    return refused('The call must beat the current contract.')
  }
  if (value !== 'capot' && value > highestNumericCall(hasBelotePair(hands[seatIndex], suit))) {
    return refused('Calls of 170 or 180 require D+R in the chosen trump suit.')
  }
  const highestBid = { seatIndex, suit, team: teamForSeat(seatIndex), value }
  const recorded = record(step, highestBid)
  // The pass count restarts, so the other three seats must all pass again. The turn moves on from
  // the bidder, even when a capot came out of turn: seat 2 calling during seat 0's turn hands it
  // to seat 3.
  return accepted(
    stampBeloteTurnExpiry({
      ...recorded,
      auction: { ...recorded.auction, consecutivePasses: 0, highestBid },
      turnSeat: nextBeloteSeat(seatIndex),
    }),
  )
}

/**
 * Infinity puts capot above 180 and lets it be compared like any number.
 */
const callRank = (call: BeloteCall) => (call === 'capot' ? Infinity : call)

function contre(step: AuctionStep): BeloteStepResult {
  const { highestBid } = step.match.auction
  if (!highestBid || highestBid.team === teamForSeat(step.seatIndex)) {
    return refused('Contré requires an opposing contract.')
  }
  // The contract is set before the answer because answerContre reads its team and suit from there.
  // The turn goes back to the bidder, not to the next seat.
  return accepted(
    stampBeloteTurnExpiry({
      ...record(step),
      phase: 'contre_response',
      contract: { ...highestBid, multiplier: 2 },
      turnSeat: highestBid.seatIndex,
    }),
  )
}

/** The third pass after a bid makes it the contract; the fourth with no bid brings a new deal. */
function pass(step: AuctionStep): BeloteMatch {
  const { highestBid, openingPasses } = step.match.auction
  // The count excludes the pass being made, so 3 means this is the fourth. Returning here keeps
  // openingPasses within the schema's limit of 3.
  if (!highestBid && openingPasses === 3) return dealNextRound(step.match, step.random, step.now)

  const recorded = record(step)
  const { auction } = recorded
  const match = {
    ...recorded,
    auction: highestBid
      ? { ...auction, consecutivePasses: auction.consecutivePasses + 1 }
      : { ...auction, openingPasses: openingPasses + 1 },
    turnSeat: nextBeloteSeat(step.seatIndex),
  }
  // This reads the count with the present pass included: after a bid by seat 1, the passes of
  // seats 2, 3 and 0 make it 1, 2 and 3, and the last one closes.
  const closes = highestBid && match.auction.consecutivePasses === 3
  return stampBeloteTurnExpiry(closes ? openBelotePlay(match, { ...highestBid, multiplier: 1 }) : match)
}

/** The match with the call written down. */
function record({ action, match, now, seatIndex }: AuctionStep, highestBid?: BeloteBid): BeloteMatch {
  const entry = { kind: action.kind, seatIndex, team: teamForSeat(seatIndex), timestamp: now }
  return {
    ...match,
    auction: {
      ...match.auction,
      actions: [...match.auction.actions, highestBid ? { ...entry, bid: highestBid } : entry],
    },
    lastAction: { kind: 'auction', events: [action.kind], seatIndex, timestamp: now },
    updatedAt: now,
  }
}

/** The seat after the dealer leads. Whoever holds the trump queen and king now owns the belote. */
export function openBelotePlay(match: BeloteMatch, contract: BeloteContract): BeloteMatch {
  const leaderSeat = nextBeloteSeat(match.dealerSeat)
  // Hands must still be complete here, since they lose cards during play. Seat 0 is a valid owner,
  // so absence is tested against null and not by truthiness.
  const ownerSeat = clockwiseSeats.find(seat => hasBelotePair(match.hands[seat], contract.suit)) ?? null
  return {
    ...match,
    phase: 'playing',
    contract,
    belote: { announcedRanks: [], ownerSeat, team: ownerSeat === null ? null : teamForSeat(ownerSeat) },
    currentTrick: emptyTrick(leaderSeat),
    turnSeat: leaderSeat,
  }
}
