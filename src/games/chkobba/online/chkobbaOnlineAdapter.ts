import { t } from '@/messages'
import type { GameActionRequest } from '@/online/actions/gameAction'
import type { OnlineAdapter } from '@/online/adapter'
import { recoverFromResults, teamResultRow } from '@/online/snapshot/finalResult'
import { fetchLiveMatch } from '@/online/snapshot/liveMatch'
import type { ChkobbaMatch } from '../match'
import type { ChkobbaPlay } from '../moves'
import type { ChkobbaOpeningDecision } from '../opening'
import { chkobbaRefusalKey } from '../table/refusals'
import { type ChkobbaOnlineMatch, mapChkobbaSnapshot, recoveredChkobbaMatch } from './liveMatch'

const asPlayer = (roomId: string) => ({
  procedure: 'read_player_chkobba',
  args: { p_room_id: roomId },
  failure: 'Could not load the match.',
})

const asWatcher = (requestId: string) => ({
  procedure: 'read_spectator_chkobba',
  args: { p_request_id: requestId },
  failure: 'Could not load the spectator view.',
})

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
  fetchSnapshot: ({ roomId, spectatorRequestId, ...source }) =>
    fetchLiveMatch(
      source,
      spectatorRequestId ? asWatcher(spectatorRequestId) : asPlayer(roomId),
      mapChkobbaSnapshot,
    ),
  readSnapshot: mapChkobbaSnapshot,

  isPlaying: match => match.status === 'playing',
  isFinished: match => match.status === 'finished',

  localizeMessage(message) {
    const key = chkobbaRefusalKey(message)
    return key && t(key)
  },

  recoverFinished: recoverFromResults('chkobba', teamResultRow, recoveredChkobbaMatch),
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
