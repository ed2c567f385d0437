import { throwIfError } from '@/core/errors'
import type { GameActionRequest } from '@/online/actions/gameAction'
import type { OnlineAdapter } from '@/online/adapter'
import type { BeloteAuctionAction } from '../auction'
import { type BeloteMatch, isBeloteTurnPhase } from '../match'
import { beloteRefusal } from '../table/refusals'
import { readFinalResult, recoveredBeloteMatch } from './finalResult'
import { type BeloteOnlineMatch, mapBeloteSnapshot } from './liveMatch'

/** Belote, as the online table plays it. */
export const beloteOnlineAdapter: OnlineAdapter<BeloteOnlineMatch> = {
  game: 'belote',

  snapshotKey: ({ roomId, viewerId }) => ['belote', 'live', roomId, viewerId],
  async fetchSnapshot({ backend, roomId, signal }) {
    const { data, error } = await backend.rpc('read_player_belote', { p_room_id: roomId }).abortSignal(signal)
    throwIfError(error, 'Could not load the Belote match.')
    return mapBeloteSnapshot(data)
  },
  readSnapshot: mapBeloteSnapshot,

  isPlaying: match => isBeloteTurnPhase(match.phase),
  isFinished: match => match.phase === 'finished',
  localizeMessage: beloteRefusal,

  recoverFinished: {
    key: ({ snapshot, viewerId }) => ['belote', 'live', 'terminal', snapshot.id, viewerId],
    async read({ backend, signal, snapshot }) {
      const { data, error } = await backend
        .from('game_results')
        .select('completed_at, opponent_score, team, team_score')
        .eq('match_id', snapshot.id)
        .eq('game_key', 'belote')
        .abortSignal(signal)
        .maybeSingle()
      throwIfError(error, 'Could not recover the final Belote result.')
      const result = readFinalResult(data)
      return result && recoveredBeloteMatch(snapshot, result)
    },
  },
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
