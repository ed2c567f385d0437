/*
 * Turns a seen table into what the bidding controls show. buildAuction covers the viewer's own
 * turn to bid, and buildCalls covers Contré, its answer and Capot, which can be open at other
 * times too. Both return null when there is nothing to offer, and both switch their buttons off
 * while a move is pending instead of hiding them. The two predicates at the end ignore pending, as
 * they tell what the rules allow and not what can be pressed.
 */
import { otherTeam } from '@/model/teams'
import { type BeloteBidSelection, resolveBeloteCallChoice } from '../callChoice'
import type { BeloteSuit } from '../cards'
import { beloteDisplaySuits } from '../hand'
import type { SeenTable } from './seenTable'
import { beloteSuitName, bidName, copy, seatName } from './texts'

/** What the player sets and says on their turn to bid. */
export type BeloteAuctionView = {
  title: string
  /** The call to beat, and whose it is. */
  standing: string | null
  trumpLabel: string
  suits: { suit: BeloteSuit; label: string; selected: boolean }[]
  suit: BeloteSuit
  callLabel: string
  call: number
  callMin: number
  callMax: number
  canLower: boolean
  canRaise: boolean
  lowerLabel: string
  raiseLabel: string
  bidLabel: string
  bidAccessibilityLabel: string
  canBid: boolean
  passLabel: string
}

/** The calls beside the bidding. Some house rules allow them out of turn. */
export type BeloteCallsView = {
  /** "answer" while the player's side has a Contré to answer. */
  mode: 'bidding' | 'answer'
  canContre: boolean
  canCapot: boolean
  canAnswer: boolean
  contreLabel: string
  surcontreLabel: string
  acceptLabel: string
  capotLabel: string
  capotSuits: { suit: BeloteSuit; label: string }[]
}

export function buildAuction(table: SeenTable, selection: BeloteBidSelection): BeloteAuctionView | null {
  const { isMyTurn, match, pending, room, seatIndex } = table
  // The null check on the seat also lets the hand be looked up by seatIndex below.
  if (match.phase !== 'bidding' || !isMyTurn || seatIndex === null) return null
  const { highestBid } = match.auction
  // The selected call is only a preference. The view shows the call that comes back from here,
  // which can differ from the selection, so labels and limits must use it and not selection.call.
  const { available, call, canBid, lower, raise } = resolveBeloteCallChoice({
    hand: match.hands[seatIndex] ?? [],
    highestBid,
    preferredCall: selection.call,
    suit: selection.suit,
  })
  // With no bid yet, standing is null. After Sami bids 110 in spades it ends in "110 spades,
  // Sami". A null lower or raise means there is no step that way, and with no calls available both
  // limits fall back to the call itself.
  return {
    title: copy.choose,
    standing:
      highestBid && `${copy.lastBid}: ${bidName(highestBid)}, ${seatName(room, highestBid.seatIndex)}`,
    trumpLabel: copy.trump,
    suits: beloteDisplaySuits.map(suit => ({
      suit,
      label: `${copy.trump} ${beloteSuitName(suit)}`,
      selected: suit === selection.suit,
    })),
    suit: selection.suit,
    callLabel: copy.call,
    call,
    callMin: available[0] ?? call,
    callMax: available.at(-1) ?? call,
    canLower: lower !== null && !pending,
    canRaise: raise !== null && !pending,
    lowerLabel: copy.decreaseCall,
    raiseLabel: copy.increaseCall,
    bidLabel: `${copy.bid} ${call}`,
    bidAccessibilityLabel: `${copy.bid} ${bidName({ value: call, suit: selection.suit })}`,
    canBid: canBid && !pending,
    passLabel: copy.pass,
  }
}

export function buildCalls(table: SeenTable): BeloteCallsView | null {
  const { match, pending } = table
  // The two flags exclude each other, since each needs a different phase.
  const answering = isAnswerOpen(table)
  const bidding = match.phase === 'bidding' && mayCall(table)
  if (!answering && !bidding) return null
  // Capot stays open over any lower bid, from either side, and closes once the highest bid is
  // itself a Capot. Contré needs no check of the mode, because isContreOpen already asks for the
  // bidding phase.
  return {
    mode: answering ? 'answer' : 'bidding',
    canContre: isContreOpen(table) && !pending,
    canCapot: bidding && match.auction.highestBid?.value !== 'capot' && !pending,
    canAnswer: answering && !pending,
    contreLabel: copy.contre,
    surcontreLabel: copy.surcontre,
    acceptLabel: copy.accept,
    capotLabel: copy.capot,
    capotSuits: beloteDisplaySuits.map(suit => ({ suit, label: `${copy.capot} ${beloteSuitName(suit)}` })),
  }
}

/**
 * Only a bid by the other side can be doubled: after seat 1 bids 100, seats 0 and 2 qualify but
 * its partner, seat 3, does not. With no bid the comparison is against undefined and fails.
 */
export const isContreOpen = (table: SeenTable): boolean =>
  table.match.phase === 'bidding' &&
  mayCall(table) &&
  table.match.auction.highestBid?.team === otherTeam(table.ownTeam)

/**
 * Only the side that holds the contract answers. Under simple scoring either partner may do so,
 * otherwise just the one whose turn it is.
 */
export const isAnswerOpen = (table: SeenTable): boolean =>
  table.match.phase === 'contre_response' && mayCall(table) && table.match.contract?.team === table.ownTeam

/** Under simple scoring these calls wait for nobody's turn. */
const mayCall = ({ inControl, isMyTurn, match }: SeenTable) =>
  isMyTurn || (inControl && match.scoringMode === 'simple')
