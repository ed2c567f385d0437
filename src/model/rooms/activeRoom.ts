/*
 * Finds the live room in which a player still holds a seat. fetchActiveRoom reads the player's
 * seats joined with their rooms, validates the rows, lets newestHeldRoom choose one and reshapes
 * it into an ActiveRoom. activeRoomQuery wraps that read for the query cache, keyed by player.
 */
import { z } from 'zod'
import { backendClient } from '@/core/backendClient'
import { throwIfError } from '@/core/errors'
import type { GameKey } from '../games'
import { activeRoomKeys } from './roomKeys'
import { isMatchmade, liveRoomStatuses } from './roomLife'
import { roomRowSchema, seatRowSchema } from './roomRecord'

/** The room in which the player holds a seat. */
export type ActiveRoom = {
  id: string
  code: string
  hostId: string
  name: string
  game: GameKey
  /** A quick-match table, which bots fill when its time has come. */
  matchmade: boolean
  /** What the player has put up there. */
  stakePoints: number
  status: (typeof liveRoomStatuses)[number]
}

/**
 * These fields mirror the column list in fetchActiveRoom's select, so change both together: a
 * required column that isn't selected makes the parse throw.
 */
const heldSeatSchema = seatRowSchema.pick({ room_id: true, bot_reason: true, stake_points: true }).extend({
  rooms: roomRowSchema.pick({
    id: true,
    code: true,
    host_id: true,
    name: true,
    game_key: true,
    status: true,
    fill_at: true,
    stake_points: true,
    updated_at: true,
  }),
})
export type HeldSeat = z.infer<typeof heldSeatSchema>

export async function fetchActiveRoom(userId: string, signal: AbortSignal): Promise<ActiveRoom | null> {
  // The inner join lets the status filter remove whole seat rows. With a plain join, seats in
  // finished rooms would come back with a null room and fail the schema.
  const { data, error } = await backendClient
    .from('room_players')
    .select(
      'room_id, bot_reason, stake_points, rooms!inner(id, code, host_id, name, game_key, status, fill_at, stake_points, updated_at)',
    )
    .eq('user_id', userId)
    .in('rooms.status', liveRoomStatuses)
    .abortSignal(signal)
  throwIfError(error)
  const held = newestHeldRoom(z.array(heldSeatSchema).parse(data))
  // The query has filtered by status already. Looking it up again narrows the type to a live
  // status and also covers the case of no held room.
  const status = liveRoomStatuses.find(live => live === held?.room.status)
  if (!held || !status) return null
  const { room, stakePoints } = held
  return {
    id: room.id,
    code: room.code,
    hostId: room.host_id,
    name: room.name,
    game: room.game_key,
    matchmade: isMatchmade({ status, fillAt: room.fill_at }),
    stakePoints,
    status,
  }
}

export const activeRoomQuery = (userId: string | undefined) => ({
  queryKey: activeRoomKeys.mine(userId),
  // The assertion relies on the caller not running this query without a user id.
  queryFn: ({ signal }: { signal: AbortSignal }) => fetchActiveRoom(userId!, signal),
})

/** The room that changed last among those whose seat the player has not given up. */
export function newestHeldRoom(rows: HeldSeat[]) {
  const held = rows.filter(row => row.bot_reason !== 'left')
  const [newest] = held.toSorted((a, b) => changedAt(b) - changedAt(a))
  // A seat's own stake wins even when it is 0; null falls back to the room's, such as 200.
  return newest && { room: newest.rooms, stakePoints: newest.stake_points ?? newest.rooms.stake_points }
}

/**
 * An unreadable time gives NaN, which would make the sort's comparisons meaningless, so it becomes
 * 0.
 */
const changedAt = ({ rooms }: HeldSeat) => Date.parse(rooms.updated_at) || 0
