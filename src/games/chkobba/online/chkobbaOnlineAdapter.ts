import { throwIfError } from '@/core/errors'
import { t } from '@/messages'
import type { GameActionRequest } from '@/online/actions/gameAction'
import type { OnlineAdapter } from '@/online/adapter'
import type { ChkobbaMatch } from '../match'
import type { ChkobbaPlay } from '../moves'
import type { ChkobbaOpeningDecision } from '../opening'
import { chkobbaRefusalKey } from '../table/refusals'
import { readFinalResult, recoveredChkobbaMatch } from './finalResult'
import { type ChkobbaOnlineMatch, mapChkobbaSnapshot } from './liveMatch'

/** Chkobba, as the online table plays it. */
export const chkobbaOnlineAdapter: OnlineAdapter<ChkobbaOnlineMatch> = {
  game: 'chkobba',

  snapshotKey: ({ roomId, spectatorRequestId, viewerId }) => [
    'chkobba',
    'live',
    'snapshot',
    roomId,
    viewerId,
    spectatorRequestId ? 'spectator' : 'player',
    spectatorRequestId ?? null,
  ],
  async fetchSnapshot({ backend, roomId, signal, spectatorRequestId }) {
    const { data, error } = await (
      spectatorRequestId
        ? backend.rpc('read_spectator_chkobba', { p_request_id: spectatorRequestId })
        : backend.rpc('read_player_chkobba', { p_room_id: roomId })
    ).abortSignal(signal)
    throwIfError(
      error,
      spectatorRequestId ? 'Could not load the spectator view.' : 'Could not load the match.',
    )
    return mapChkobbaSnapshot(data)
  },
  readSnapshot: mapChkobbaSnapshot,

  isPlaying: match => match.status === 'playing',
  isFinished: match => match.status === 'finished',

  localizeMessage(message) {
    const key = chkobbaRefusalKey(message)
    return key && t(key)
  },

  recoverFinished: {
    key: ({ snapshot, viewerId }) => ['chkobba', 'live', 'terminal', snapshot.id, viewerId],
    async read({ backend, signal, snapshot }) {
      const { data, error } = await backend
        .from('game_results')
        .select('completed_at, opponent_score, team, team_score')
        .eq('match_id', snapshot.id)
        .eq('game_key', 'chkobba')
        .abortSignal(signal)
        .maybeSingle()
      throwIfError(error, 'Could not recover the final Chkobba result.')
      const result = readFinalResult(data)
      return result && recoveredChkobbaMatch(snapshot, result)
    },
  },
}

/** What a player asks for. The table core adds which table it is. */
export const chkobbaOnlineRequests = {
  move: ({ captureIds, cardId }: ChkobbaPlay): GameActionRequest => ({
    action: 'move',
    body: { captureIds, cardId },
  }),
  opening: (decision: ChkobbaOpeningDecision): GameActionRequest => ({
    action: 'opening',
    body: { decision },
  }),
  nextRound: ({ roundNumber }: ChkobbaMatch): GameActionRequest => ({
    action: 'next-round',
    body: { roundNumber },
  }),
}
