import type { RealtimeStatus } from '@/core/topicRegistry'
import type { RoomSummary } from '@/model/roomSummary'
import { type AnswerReader, readActionState } from '@/online/actions/gameAction'
import type { MatchSnapshot } from '@/online/adapter'
import type { DealState } from '@/online/dealState'
import type { RoomSpectatorRequest, SpectateRequest } from '@/social/watchRequests'
import { leftToBot } from './previewRoom'

/** Builds a match for the room as it stands at `now`, in milliseconds. */
export type MatchFixture<Snapshot> = (room: RoomSummary, now: number) => Snapshot

/** One situation at a table. What it leaves out is as at a quiet, connected table of its game. */
export type TableScene<Snapshot> = {
  /** The `variant` in the preview's address. */
  id: string
  label: string
  room?: RoomSummary
  /** Null before the deal. */
  match: MatchFixture<Snapshot> | null
  /** Shown for a moment before `match`, for what the table only does after a change. */
  prelude?: { match: MatchFixture<Snapshot>; lastsMs: number }
  /** Who deals while there is no match; the viewer, unless given. */
  deal?: DealState
  loadFailed?: boolean
  realtime?: RealtimeStatus
  /** The ticket of a viewer who only watches. */
  watch?: (now: number) => SpectateRequest
  spectators?: (now: number) => RoomSpectatorRequest[]
  /** An error that stays on the screen. */
  error?: (adapter: AnswerReader<MatchSnapshot>) => string | null
  /** The seat that keeps sending reactions and gifts. */
  otherSeat?: number
  tickMs?: number
}

/** The scenes of one game, and what they have in common. */
export type GameScenes<Snapshot> = {
  room: RoomSummary
  /** The match is built anew this often, so that no turn runs out. */
  tickMs: number
  /** The last error of a real request stays on the screen, to be looked at. */
  keepsErrors?: boolean
  scenes: TableScene<Snapshot>[]
}

// The scenes that the games share. Each game brings its own match.

export const waitingScene = <Snapshot>(match: MatchFixture<Snapshot>): TableScene<Snapshot> => ({
  id: 'waiting',
  label: 'Waiting for another player',
  match,
})

export const resultScene = <Snapshot>(match: MatchFixture<Snapshot>): TableScene<Snapshot> => ({
  id: 'result',
  label: 'Round result',
  match,
})

/** `refusal` is what the server would answer; the table finds the player's words for it. */
export const refusalScene = <Snapshot>(
  match: MatchFixture<Snapshot>,
  refusal: { message: string } | { messageKey: string },
): TableScene<Snapshot> => ({
  id: 'refusal',
  label: 'A refused move',
  match,
  error: adapter => {
    const outcome = readActionState({ kind: 'error', ...refusal }, adapter)
    return outcome.kind === 'refused' ? outcome.message : null
  },
})

export const botScene = <Snapshot>(
  match: MatchFixture<Snapshot>,
  room: RoomSummary,
): TableScene<Snapshot> => ({
  id: 'bot',
  label: 'A bot holds your seat',
  match,
  room: leftToBot(room, 0),
})

export const reactionsScene = <Snapshot>(
  match: MatchFixture<Snapshot>,
  otherSeat = 1,
): TableScene<Snapshot> => ({
  id: 'reactions',
  label: 'Table reactions',
  match,
  otherSeat,
})

export const dealScene: TableScene<never> = { id: 'deal', label: 'No match yet', match: null }
