/*
 * Holds the fixed English texts of the belote table and the small functions that put names to
 * seats, suits, calls and auction entries. The view builders take their wording from here, so a
 * call reads the same on screen and in spoken labels. Some keys of `copy` double as values of the
 * match, such as 'contre' or 'rebelote', and are looked up directly; renaming one breaks those
 * lookups.
 */
import type { RoomSummary } from '@/model/roomSummary'
import { suitNames } from '@/table/cards/cardDeck'
import type { BeloteSuit } from '../cards'
import type { BeloteAuctionEntry, BeloteBid, BeloteCall } from '../matchSchema'

/** The texts of the belote table. */
export const copy = {
  accept: 'Accept Contré',
  accepted: 'Accepted',
  advanced: 'Contré scoring',
  belote: 'Belote!',
  bid: 'Bid',
  call: 'Call value',
  capot: 'Capot',
  capotFailed: 'Capot was broken. The round ended early.',
  cardPoints: 'Card points',
  choose: 'Choose a call and trump suit',
  contract: 'Contract',
  contractUnreachable: 'The contract can no longer be reached. The round ended early.',
  contre: 'Contré',
  contreOpen: 'You can call Contré now, even out of turn.',
  decreaseCall: 'Decrease call',
  down: 'Down',
  exact: 'exact',
  increaseCall: 'Increase call',
  lastBid: 'Last call',
  lastTrick: 'Last trick',
  leads: 'Leads',
  made: 'Made',
  next: 'Deal next round',
  pass: 'Pass',
  played: 'played',
  points: 'Round points',
  rebelote: 'Rebelote! +20',
  round: 'Round',
  simple: 'Simple',
  surcontre: 'Surcontré',
  total: 'total',
  trickWonBy: 'won the trick',
  trump: 'Trump',
  waiting: 'Waiting for the current player…',
  waitingFor: 'Waiting for',
  winner: 'Match winner',
  yourTurn: 'Your turn',
}

/**
 * Falls back to the seat's number, counted from one, when the seat isn't in the list or its name
 * is missing or empty: seat 0 becomes "#1". The `||` is needed for the empty name, which `??`
 * would let through.
 */
export const seatName = ({ seats }: Pick<RoomSummary, 'seats'>, seatIndex: number): string =>
  seats.find(seat => seat.seatIndex === seatIndex)?.displayName || `#${seatIndex + 1}`

export const beloteSuitName = (suit: BeloteSuit): string => suitNames[suit]

/**
 * A call is either a number or the word 'capot', which needs its own label: 120 gives "120",
 * 'capot' gives "Capot".
 */
export const formatCall = (call: BeloteCall): string => (call === 'capot' ? copy.capot : String(call))

/** "120 hearts" */
export const bidName = ({ suit, value }: Pick<BeloteBid, 'suit' | 'value'>): string =>
  `${formatCall(value)} ${beloteSuitName(suit)}`

/** What a seat said, without the suit. */
export function auctionLabel({ bid, kind }: BeloteAuctionEntry): string {
  switch (kind) {
    case 'bid':
      // An entry of kind 'bid' that carries no bid is shown as a pass.
      return bid ? formatCall(bid.value) : copy.pass
    case 'accept':
      return copy.accepted
    default:
      // The kinds that are left are themselves keys of `copy`, so a new kind of entry needs a text
      // under the same name.
      return copy[kind]
  }
}

/**
 * Null for entries without a bid, which have no suit to show.
 */
export const auctionSuit = ({ bid }: BeloteAuctionEntry): BeloteSuit | null => bid?.suit ?? null
