import { throwIfError } from '@/core/errors'
import type { OnlineAdapter } from '@/online/adapter'
import { unoTurnDueAt } from '../match'
import { w7aydaRefusalText } from '../view/refusals'
import { readFinalResult, recoveredW7aydaSnapshot } from './finalResult'
import { mapUnoSnapshot, type UnoOnlineMatch } from './liveMatch'

/** W7ayda, as the online table plays it. */
export const w7aydaOnlineAdapter: OnlineAdapter<UnoOnlineMatch> = {
  game: 'w7ayda',

  snapshotKey: ({ roomId, viewerId }) => ['w7ayda', 'live', roomId, viewerId],
  async fetchSnapshot({ backend, roomId, signal }) {
    const { data, error } = await backend.rpc('read_player_w7ayda', { p_room_id: roomId }).abortSignal(signal)
    throwIfError(error, 'Could not load the W7ayda match.')
    return mapUnoSnapshot(data)
  },
  readSnapshot: mapUnoSnapshot,

  isPlaying: match => match.status === 'playing',
  isFinished: match => match.status === 'finished',
  localizeMessage: w7aydaRefusalText,
  // A call window holds the turn up.
  turnDueAt: unoTurnDueAt,

  recoverFinished: {
    key: ({ snapshot, viewerId }) => ['w7ayda', 'live', 'terminal', snapshot.id, viewerId],
    async read({ backend, signal, snapshot }) {
      const { data, error } = await backend
        .from('game_results')
        .select('result_snapshot')
        .eq('match_id', snapshot.id)
        .eq('game_key', 'w7ayda')
        .abortSignal(signal)
        .maybeSingle()
      throwIfError(error, 'Could not recover the final W7ayda result.')
      const result = readFinalResult(data?.result_snapshot)
      return result && recoveredW7aydaSnapshot(snapshot, result)
    },
  },
}
