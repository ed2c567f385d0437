import type { QueryKey } from '@tanstack/react-query'
import type { backendClient } from '@/core/backendClient'
import type { CallProcedure } from '@/core/procedures'
import type { GameKey } from '@/model/games'

/** What the online table reads of any game's match. The games' own types hold the rest. */
export type MatchSnapshot = {
  id: string
  roomId: string
  /** From 1 upwards; every step of the match has a higher one. */
  version: number
  updatedAt: string
  turnSeat: number | null
  turnExpiresAt: string | null
}

/** The player in front of the screen. */
export type OnlineViewer = { id: string; displayName: string }

export type Backend = typeof backendClient

type SnapshotSource = {
  roomId: string
  /** Given while the player only watches. */
  spectatorRequestId?: string
  viewerId: string
}

/** All that a game brings to be played online. The table core does the rest. */
export type OnlineAdapter<Snapshot extends MatchSnapshot> = {
  game: GameKey
  snapshotKey: (source: SnapshotSource) => QueryKey
  /** Null while there is no match. Fails for one that the game can't read. */
  fetchSnapshot: (
    source: SnapshotSource & { signal: AbortSignal; callProcedure: CallProcedure },
  ) => Promise<Snapshot | null>
  /** Checks a match that the server pushes or answers a move with; null when it can't be shown. */
  readSnapshot: (raw: unknown) => Snapshot | null
  /** A turn is running. */
  isPlaying: (snapshot: Snapshot) => boolean
  isFinished: (snapshot: Snapshot) => boolean
  /** Translates a refusal of the server into the text for players; null when there is none. */
  localizeMessage: (message: string) => string | null
  /** Finds the end of a match that finished while this phone still held an older snapshot. */
  recoverFinished: {
    key: (match: { snapshot: Snapshot; viewerId: string }) => QueryKey
    read: (match: { snapshot: Snapshot; signal: AbortSignal; backend: Backend }) => Promise<Snapshot | null>
  }
  /** For a game whose turns end at another time than `turnExpiresAt`. In milliseconds. */
  turnDueAt?: (snapshot: Snapshot) => number
}
