/*
 * Connects chkobba to the shared online table by supplying its snapshot key, its loading
 * procedures, its status checks and its way of ending a match from a stored result. A player's
 * match is looked up by room and a watcher's by request, but both go through mapChkobbaSnapshot,
 * so later code meets a single shape.
 */
import { t } from '@/messages'
import type { OnlineAdapter } from '@/online/adapter'
import { recoverFromResults, teamResultRow } from '@/online/snapshot/finalResult'
import { fetchLiveMatch } from '@/online/snapshot/liveMatch'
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

  // Viewer and role are both part of the key, so a watcher's copy of a room is kept apart from a
  // player's copy, which can hold different hands.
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
    // A message without a known key gives back that empty result, and t is not called for it.
    return key && t(key)
  },

  recoverFinished: recoverFromResults('chkobba', teamResultRow, recoveredChkobbaMatch),
}
