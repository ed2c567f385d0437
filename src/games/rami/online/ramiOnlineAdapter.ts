/*
 * Tells the shared online table how to load, read and recover a Rami match. Fetched and pushed
 * snapshots go through the same mapper, so both obey the same defaults and refusals.
 */
import type { OnlineAdapter } from '@/online/adapter'
import { recoverFromResults, snapshotResultRow } from '@/online/snapshot/finalResult'
import { fetchLiveMatch } from '@/online/snapshot/liveMatch'
import type { RamiMatch } from '../match'
import { ramiTerminalResultSchema } from '../matchSchema'
import { ramiRefusal } from '../table/refusals'
import { mapRamiSnapshot, recoveredRamiMatch } from './liveMatch'

const asPlayer = (roomId: string) => ({
  procedure: 'read_player_rami',
  args: { p_room_id: roomId },
  failure: 'Could not load the Rami match.',
})

/** Rami, as the online table plays it. */
export const ramiOnlineAdapter: OnlineAdapter<RamiMatch> = {
  game: 'rami',

  // The viewer is part of the key, so two viewers of one room don't share an entry.
  snapshotKey: ({ roomId, viewerId }) => ['rami', 'live', roomId, viewerId],
  fetchSnapshot: source => fetchLiveMatch(source, asPlayer(source.roomId), mapRamiSnapshot),
  readSnapshot: mapRamiSnapshot,

  // A match between rounds is `round_complete`, which is neither playing nor finished.
  isPlaying: match => match.status === 'playing',
  isFinished: match => match.status === 'finished',
  localizeMessage: ramiRefusal,

  recoverFinished: recoverFromResults(
    'rami',
    snapshotResultRow(ramiTerminalResultSchema),
    recoveredRamiMatch,
  ),
}
