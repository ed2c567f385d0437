import { getAvailableBeloteNumericCalls, highestNumericCall } from './calls'
import { hasBelotePair, type BeloteCard, type BeloteSuit } from './cards'
import type { BeloteMatch } from './match'
import type { BeloteAuctionEntry, BeloteBid, BeloteNumericCall } from './matchSchema'

export type BeloteCallChoice = {
  /** The numeric calls still open, rising. */
  available: BeloteNumericCall[]
  /** The call to show. */
  call: BeloteNumericCall
  /** Whether the call shown is open. */
  canBid: boolean
  lower: BeloteNumericCall | null
  raise: BeloteNumericCall | null
}

/** What a player has set in the auction panel and not yet said. */
export type BeloteBidSelection = { call: BeloteNumericCall; suit: BeloteSuit }

type Bidder = {
  hand: readonly BeloteCard[]
  highestBid: BeloteBid | null
  preferredCall: BeloteNumericCall
  suit: BeloteSuit
}

/** The call that a bidder sees for the suit chosen, with its open neighbours. */
export function resolveBeloteCallChoice({ hand, highestBid, preferredCall, suit }: Bidder): BeloteCallChoice {
  const holdsPair = hasBelotePair(hand, suit)
  const available = getAvailableBeloteNumericCalls(highestBid?.value ?? null, holdsPair)
  const place = Math.max(0, available.indexOf(preferredCall))
  return {
    available,
    call: available[place] ?? highestNumericCall(holdsPair),
    canBid: available.length > 0,
    lower: available[place - 1] ?? null,
    raise: available[place + 1] ?? null,
  }
}

/** Each seat's last call in this auction; seats that have not called are missing. */
export const getLatestBeloteAuctionActionsBySeat = (
  match: BeloteMatch,
): Record<number, BeloteAuctionEntry | undefined> =>
  Object.fromEntries(match.auction.actions.map(entry => [entry.seatIndex, entry]))
