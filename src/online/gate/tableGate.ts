import type { GameKey } from '@/model/games'
import { isRoomOver } from '@/model/rooms/roomLife'
import type { RoomEndReason, RoomSeat, RoomSummary } from '@/model/roomSummary'
import type { RoomLifecycle } from '../snapshot/tableEvents'
import type { WatchState } from '../spectators/useWatch'

/** Why a room ended before its match was played out. */
export type ForcedExitReason = Exclude<RoomEndReason, 'completed'>

/** What an online table may show. */
export type TableGate =
  /** `wrong-game`: the link to the room named another game. `gone`: the viewer neither plays nor watches here. */
  | { kind: 'loading' | 'ready' | 'waiting-room' | 'wrong-game' | 'gone' | 'error' }
  | { kind: 'spectate-unsupported' | 'spectate-ended' }
  /** The table ended while the viewer played or watched. */
  | { kind: 'forced-exit'; matchmade: boolean; reason: ForcedExitReason }
  /** The table had ended before the viewer came, or its last cards are lost. */
  | { kind: 'over'; matchmade: boolean; reason: RoomEndReason | null }

export type RoomEnd = {
  room: Pick<RoomSummary, 'status' | 'endReason'> | null
  /** The room's end, as a realtime event told it. */
  ended: RoomLifecycle | null
  /** The room was there, and is no more. */
  roomVanished: boolean
}

export const roomOver = ({ ended, room, roomVanished }: RoomEnd): boolean =>
  ended !== null ||
  roomVanished ||
  (room !== null && (isRoomOver(room.status) || room.endReason === 'completed'))

const endReasonOf = ({ ended, room }: RoomEnd) => ended?.endReason ?? room?.endReason ?? null

const isForced = (reason: RoomEndReason | null): reason is ForcedExitReason =>
  reason !== null && reason !== 'completed'

type TableState = RoomEnd & {
  /** The game that the route names. */
  game: GameKey
  room: Pick<RoomSummary, 'game' | 'status' | 'endReason' | 'fillAt'> | null
  roomLoading: boolean
  roomFailed: boolean
  seated: boolean
  /** The viewer came to watch and has no seat. */
  spectate: boolean
  spectateSupported: boolean
  watch: WatchState
  /** The viewer was here while the table was in play. */
  seenPlaying: boolean
  /** The first read of the match is on its way. */
  matchLoading: boolean
  /** The match could not be read, and there is none to show. */
  matchFailed: boolean
  /** The end of the match is on screen. */
  matchFinished: boolean
  /** The end of the match is being looked for. */
  recovering: boolean
}

export function resolveTableGate(table: TableState): TableGate {
  const { game, matchFinished, room, seated, spectate, watch } = table
  if (spectate && !table.spectateSupported) return { kind: 'spectate-unsupported' }
  if (!room) {
    if (table.roomLoading) return { kind: 'loading' }
    if (table.roomFailed) return { kind: 'error' }
    return { kind: spectate ? 'spectate-ended' : 'gone' }
  }
  if (room.game !== game) return { kind: 'wrong-game' }

  const over = roomOver(table)
  if (over && !matchFinished) return resolveEnd(table, room.fillAt !== null)
  if (!over && (room.status === 'waiting' || room.status === 'matchmaking')) {
    return { kind: spectate ? 'spectate-ended' : 'waiting-room' }
  }
  if (seated) return { kind: 'ready' }
  if (!spectate) return { kind: 'gone' }
  if (watch === 'loading') return { kind: 'loading' }
  return { kind: watch === 'approved' ? 'ready' : 'spectate-ended' }
}

/** A table that is over without the end of its match on screen. */
function resolveEnd(table: TableState, matchmade: boolean): TableGate {
  const reason = endReasonOf(table)
  // A match that was played out has a result, which the player must not be sent home without.
  if (!isForced(reason) && table.matchLoading) return { kind: 'loading' }
  if (reason === 'completed' && table.matchFailed) return { kind: 'error' }
  if (!table.seenPlaying) return { kind: 'over', matchmade, reason }
  if (isForced(reason)) return { kind: 'forced-exit', matchmade, reason }
  if (table.recovering) return { kind: 'ready' }
  return reason === 'completed'
    ? { kind: 'over', matchmade, reason }
    : { kind: 'forced-exit', matchmade, reason: 'abandoned' }
}

type HeldMatch = RoomEnd & { seated: boolean; seenPlaying: boolean; hasUnfinishedMatch: boolean }

/** The match must have been played out, but this phone has not seen how. */
export const recoversFinished = (held: HeldMatch): boolean =>
  held.seated && held.seenPlaying && held.hasUnfinishedMatch && roomOver(held) && !isForced(endReasonOf(held))

/** The viewer's seat; null once they have left it to a bot for good. */
export const viewerSeat = (room: Pick<RoomSummary, 'seats'> | null, viewerId: string): RoomSeat | null =>
  room?.seats.find(seat => seat.userId === viewerId && seat.botReason !== 'left') ?? null
