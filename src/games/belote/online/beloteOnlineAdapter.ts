/*
 * Tells the shared online table how to fetch, read and judge a Belote match. Fetched rows and
 * those given to readSnapshot pass through the same mapper, so both are accepted or rejected by
 * the same rules.
 */
import type { OnlineAdapter } from '@/online/adapter'
import { recoverFromResults, teamResultRow } from '@/online/snapshot/finalResult'
import { fetchLiveMatch } from '@/online/snapshot/liveMatch'
import { isBeloteTurnPhase } from '../match'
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

  // The viewer is part of the key, so two viewers of one room don't share a cached snapshot.
  snapshotKey: ({ roomId, viewerId }) => ['belote', 'live', roomId, viewerId],
  fetchSnapshot: source => fetchLiveMatch(source, asPlayer(source.roomId), mapBeloteSnapshot),
  readSnapshot: mapBeloteSnapshot,

  // False between rounds as well as at the end, so it is not the opposite of isFinished.
  isPlaying: match => isBeloteTurnPhase(match.phase),
  isFinished: match => match.phase === 'finished',
  localizeMessage: beloteRefusal,

  recoverFinished: recoverFromResults('belote', teamResultRow, recoveredBeloteMatch),
}
