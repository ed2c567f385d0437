import { useState } from 'react'
import type { BeloteBidAction } from '../auction'
import { type BeloteBidSelection, resolveBeloteCallChoice } from '../callChoice'
import type { BeloteSuit } from '../cards'
import type { BeloteMatch } from '../match'
import type { BeloteNumericCall } from '../matchSchema'

const LOWEST_CALL = 90

type Options = { match: BeloteMatch | null; seatIndex: number | null }

/** What the player sets in the auction panel. The suit stays for the next round, the call begins anew. */
export function useBeloteAuctionSelection({ match, seatIndex }: Options) {
  const [suit, selectTrump] = useState<BeloteSuit>('d')
  const [chosen, setChosen] = useState<{ call: BeloteNumericCall; round?: number }>({ call: LOWEST_CALL })

  const round = match?.roundNumber
  const { call, canBid, lower, raise } = resolveBeloteCallChoice({
    hand: (seatIndex !== null && match?.hands[seatIndex]) || [],
    highestBid: match?.auction.highestBid ?? null,
    preferredCall: chosen.round === round ? chosen.call : LOWEST_CALL,
    suit,
  })
  const selection: BeloteBidSelection = { call, suit }
  const bid: BeloteBidAction | null = canBid ? { kind: 'bid', suit, value: call } : null
  const choose = (call: BeloteNumericCall | null) => {
    if (call !== null) setChosen({ call, round })
  }
  return { bid, selection, selectTrump, lowerCall: () => choose(lower), raiseCall: () => choose(raise) }
}
