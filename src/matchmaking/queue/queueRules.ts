import { normalizeError, type AppErrorCode } from '@/core/errors'
import type { MessageKey } from '@/messages'
import type { GameKey } from '@/model/games'
import { viewerStake } from '@/model/points/tableStake'
import type { ActiveRoom } from '@/model/rooms/activeRoom'
import type { RoomSummary } from '@/model/roomSummary'
import type { MatchmakingJoinRow } from './queueRequests'

/** What a player asks the queue for: a table of this game and size, at this stake. */
export type QueueJoinInput = { game: GameKey; players: number; stake: number }

/** The table sizes at which strangers are brought together. */
export const MATCHMAKING: { sizes: Record<GameKey, readonly number[]> } = {
  sizes: { belote: [4], chkobba: [2, 4], rami: [2, 3, 4], w7ayda: [2, 3, 4, 5, 6] },
}

/** The size that is offered first. */
export const QUICK_MATCH_SIZE: Record<GameKey, number> = { belote: 4, chkobba: 2, rami: 2, w7ayda: 4 }

export const matchmakingSizes = (game: GameKey): readonly number[] => MATCHMAKING.sizes[game]

export const queueSizes = (game: GameKey) => ({
  initial: QUICK_MATCH_SIZE[game],
  sizes: matchmakingSizes(game),
})

/** Where a player who joined the queue goes: to a table that plays already, or to the search. */
export type QueueTarget = { kind: 'table'; code: string; game: GameKey } | { kind: 'search'; code: string }

export const queueTarget = (
  { code, status }: Pick<MatchmakingJoinRow, 'code' | 'status'>,
  game: GameKey,
): QueueTarget => (status === 'playing' ? { kind: 'table', code, game } : { kind: 'search', code })

/** Whether a seat that the player holds may come from this join. */
export const isSeatOf = ({ game, stake }: QueueJoinInput, room: ActiveRoom): boolean =>
  room.matchmade && room.game === game && room.stakePoints === stake

const refusals: { [code in AppErrorCode]?: MessageKey } = {
  INSUFFICIENT_GAME_POINTS: 'points.launchInsufficient',
  ALREADY_IN_ROOM: 'matchmaking.alreadyInRoom',
  GAME_UNAVAILABLE: 'launch.gameUnavailable',
  INVALID_STAKE: 'points.invalidStake',
  INVALID_PLAYER_COUNT: 'launch.playersInvalid',
  UNAUTHORIZED: 'common.signInToContinue',
}

export const matchmakingRefusal = (code: AppErrorCode): MessageKey => refusals[code] ?? 'matchmaking.failed'

/** What to tell a player who did not get into the queue. */
export const queueRefusalKey = (error: unknown): MessageKey => matchmakingRefusal(normalizeError(error).code)

type PlayedRoom = Pick<RoomSummary, 'game' | 'targetPlayers'>

/** The same table once more, for a player who has lost the seat. */
export const searchAgainInput = (room: PlayedRoom, stake: number): QueueJoinInput => ({
  game: room.game,
  players: room.targetPlayers,
  stake,
})

/** The same table once more, after a match. Tables among friends have no queue to go back to. */
export const playAgainInput = (
  room: PlayedRoom & Pick<RoomSummary, 'fillAt' | 'seats' | 'stakePoints'>,
  userId: string,
): QueueJoinInput | null => (room.fillAt ? searchAgainInput(room, viewerStake(room, userId)) : null)
