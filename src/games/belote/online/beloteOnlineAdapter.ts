import type { GameActionRequest } from '@/online/actions/gameAction'
import type { OnlineAdapter } from '@/online/adapter'
import { recoverFromResults, teamResultRow } from '@/online/snapshot/finalResult'
import { fetchLiveMatch } from '@/online/snapshot/liveMatch'
import type { BeloteAuctionAction } from '../auction'
import { type BeloteMatch, isBeloteTurnPhase } from '../match'
import { beloteRefusal } from '../table/refusals'
import { type BeloteOnlineMatch, mapBeloteSnapshot, recoveredBeloteMatch } from './liveMatch'

const asPlayer = (roomId: string) => ({
  procedure: 'read_player_belote',
  args: { p_room_id: roomId },
  failure: 'Could not load the Belote match.',
})

/** Belote, as the online table plays it. */
export const beloteOnlineAdapter: OnlineAdapter<BeloteOnlineMatch> = {
  game: 'belote',

  snapshotKey: ({ roomId, viewerId }) => ['belote', 'live', roomId, viewerId],
  fetchSnapshot: source => fetchLiveMatch(source, asPlayer(source.roomId), mapBeloteSnapshot),
  readSnapshot: mapBeloteSnapshot,

  isPlaying: match => isBeloteTurnPhase(match.phase),
  isFinished: match => match.phase === 'finished',
  localizeMessage: beloteRefusal,

  recoverFinished: recoverFromResults('belote', teamResultRow, recoveredBeloteMatch),
}

type Seen = Pick<BeloteMatch, 'version'>

/** What a player asks for, of the match as it is on screen. The table core adds which table it is. */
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
