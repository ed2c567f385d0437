/*
 * Keeps the suit and call that the player has set and turns them into auction actions for `say`.
 * On each render the stored wish is checked against the hand and the highest bid, and the resolved
 * call, not the stored one, is what is shown and sent. Nothing has to be reset when another player
 * bids higher or a new round begins.
 */
import { useState } from 'react'
import type { BeloteAuctionAction } from '../auction'
import { type BeloteBidSelection, resolveBeloteCallChoice } from '../callChoice'
import type { BeloteSuit } from '../cards'
import type { BeloteMatch } from '../match'
import type { BeloteNumericCall } from '../matchSchema'
import type { BeloteAuctionActions } from './tableActions'

const LOWEST_CALL = 90

type Options = {
  match: BeloteMatch | null
  seatIndex: number | null
  say: (action: BeloteAuctionAction) => void
}

/**
 * What the player sets in the auction panel, and all actions of the auction, online and in practice. The suit stays
 * for the next round, the call begins anew.
 */
export function useBeloteAuctionSelection({ match, seatIndex, say }: Options) {
  const [suit, selectTrump] = useState<BeloteSuit>('d')
  // The round is stored with the call, so a choice made in round 2 no longer matches in round 3
  // and the call falls back to 90, without an effect to clear it.
  const [chosen, setChosen] = useState<{ call: BeloteNumericCall; round?: number }>({ call: LOWEST_CALL })

  const round = match?.roundNumber
  const { call, canBid, lower, raise } = resolveBeloteCallChoice({
    hand: (seatIndex !== null && match?.hands[seatIndex]) || [],
    highestBid: match?.auction.highestBid ?? null,
    preferredCall: chosen.round === round ? chosen.call : LOWEST_CALL,
    suit,
  })
  const selection: BeloteBidSelection = { call, suit }
  const choose = (call: BeloteNumericCall | null) => {
    // Null means there is no step in that direction, and the choice stays as it is.
    if (call !== null) setChosen({ call, round })
  }
  const actions: BeloteAuctionActions = {
    selectTrump,
    lowerCall: () => choose(lower),
    raiseCall: () => choose(raise),
    // Does nothing when the resolved call can't be bid.
    bid: () => canBid && say({ kind: 'bid', suit, value: call }),
    pass: () => say({ kind: 'pass' }),
    contre: () => say({ kind: 'contre' }),
    surcontre: () => say({ kind: 'surcontre' }),
    acceptContre: () => say({ kind: 'accept' }),
    // Takes its own trump, independent of the suit set in the panel.
    announceCapot: trump => say({ kind: 'bid', suit: trump, value: 'capot' }),
  }
  return { selection, actions }
}
