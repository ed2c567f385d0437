import { z } from 'zod'
import { backendClient } from '@/core/backendClient'
import { throwIfError } from '@/core/errors'
import { getPlayerCountOptions } from '../launchDefaults'
import type { RoomSummary } from '../roomSummary'
import { normalizeRoomCode } from './roomCode'
import {
  buildRoomSummary,
  ROOM_COLUMNS,
  ROOM_PLAYER_COLUMNS,
  roomRowSchema,
  SEAT_PROFILE_COLUMNS,
  seatProfileSchema,
  type SeatRow,
  seatRowSchema,
  seatUserIds,
} from './roomRecord'

/** A table can only be laid for the sizes that its game has. */
const playableRoomSchema = roomRowSchema.refine(room =>
  getPlayerCountOptions(room.game_key).includes(room.target_players),
)

/** The room behind a code with everybody at it, or null when there is none. */
export async function fetchRoomByCode(code: string, signal: AbortSignal): Promise<RoomSummary | null> {
  const found = await backendClient
    .from('rooms')
    .select(ROOM_COLUMNS)
    .eq('code', normalizeRoomCode(code))
    .abortSignal(signal)
    .maybeSingle()
  throwIfError(found.error)
  if (!found.data) return null
  const room = playableRoomSchema.parse(found.data)

  const seated = await backendClient
    .from('room_players')
    .select(ROOM_PLAYER_COLUMNS)
    .eq('room_id', room.id)
    .order('seat_index', { ascending: true })
    .abortSignal(signal)
  throwIfError(seated.error)
  const seats = z.array(seatRowSchema).parse(seated.data)

  return buildRoomSummary(room, seats, await fetchSeatProfiles(seats, signal))
}

/** A table can be played at without knowing the others' names, so a failure gives none. */
async function fetchSeatProfiles(seats: SeatRow[], signal: AbortSignal) {
  const ids = seatUserIds(seats)
  if (ids.length === 0) return []
  const { data } = await backendClient
    .from('profiles')
    .select(SEAT_PROFILE_COLUMNS)
    .in('id', ids)
    .abortSignal(signal)
  return z.array(seatProfileSchema).catch([]).parse(data)
}
