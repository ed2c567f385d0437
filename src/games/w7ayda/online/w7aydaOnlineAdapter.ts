/*
 * Tells the shared online table how to load, read, time and recover a W7ayda match. Fetching and
 * readSnapshot share mapUnoSnapshot, so a match comes out in the same shape by either way, or as
 * null.
 */
import type { OnlineAdapter } from '@/online/adapter'
import { recoverFromResults, snapshotResultRow } from '@/online/snapshot/finalResult'
import { fetchLiveMatch } from '@/online/snapshot/liveMatch'
import { unoTurnDueAt } from '../match'
import { w7aydaRefusalText } from '../table/refusals'
import {
  mapUnoSnapshot,
  type UnoOnlineMatch,
  recoveredW7aydaSnapshot,
  unoFinalResultSchema,
} from './liveMatch'

const asPlayer = (roomId: string) => ({
  procedure: 'read_player_w7ayda',
  args: { p_room_id: roomId },
  failure: 'Could not load the W7ayda match.',
})

/** W7ayda, as the online table plays it. */
export const w7aydaOnlineAdapter: OnlineAdapter<UnoOnlineMatch> = {
  game: 'w7ayda',

  // The viewer is part of the key because each player's snapshot holds a different hand.
  snapshotKey: ({ roomId, viewerId }) => ['w7ayda', 'live', roomId, viewerId],
  fetchSnapshot: source => fetchLiveMatch(source, asPlayer(source.roomId), mapUnoSnapshot),
  readSnapshot: mapUnoSnapshot,

  isPlaying: match => match.status === 'playing',
  // A match in round_complete is neither playing nor finished.
  isFinished: match => match.status === 'finished',
  localizeMessage: w7aydaRefusalText,
  // A call window holds the turn up.
  turnDueAt: unoTurnDueAt,

  recoverFinished: recoverFromResults(
    'w7ayda',
    snapshotResultRow(unoFinalResultSchema),
    recoveredW7aydaSnapshot,
  ),
}
