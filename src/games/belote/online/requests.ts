import type { GameActionRequest } from '@/online/actions/gameAction'
import type { BeloteAuctionAction } from '../auction'
import type { BeloteMatch } from '../match'

type Seen = Pick<BeloteMatch, 'version'>

/** The requests for a player's moves, with the version of the match on screen. The room code is added on sending. */
export const beloteOnlineRequests = {
  auction: ({ version: matchVersion }: Seen, action: BeloteAuctionAction): GameActionRequest => ({
    action: 'auction',
    body:
      action.kind === 'bid'
        ? { action: 'bid', bid: action.value, suit: action.suit, matchVersion }
        : { action: action.kind, matchVersion },
  }),
  play: ({ version: matchVersion }: Seen, cardId: string): GameActionRequest => ({
    action: 'play',
    body: { cardId, matchVersion },
  }),
  nextRound: ({ version: matchVersion }: Seen): GameActionRequest => ({
    action: 'next-round',
    body: { matchVersion },
  }),
}
