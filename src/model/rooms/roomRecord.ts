/*
 * Validates raw room, seat and profile rows and joins them into one camel-case room summary. Rows
 * are meant to pass their schema first, since the builder relies on the nulls and defaults that
 * parsing fills in. The builder then picks the seats of its room, gives a seat with a user the
 * matching profile and one without a user its persona, and sorts by seat index. Columns that the
 * summary can do without fall back when they are malformed, while a bad id, status or seat index
 * makes the parse fail.
 */
import { z } from 'zod'
import { gameCatalog } from '../games'
import type { RoomSeat, RoomSummary } from '../roomSummary'
import { teamForSeat, teams } from '../teams'

/**
 * Names the same columns as `roomRowSchema`. A required column such as `created_at` that is
 * missing from a row fails the parse, so list and schema have to change together.
 */
export const ROOM_COLUMNS =
  'id, code, name, host_id, game_key, status, mode, visibility, target_players, rules, stake_points, fill_at, created_at, updated_at, end_reason'
export const ROOM_PLAYER_COLUMNS =
  'id, room_id, user_id, seat_index, team, ready, joined_at, control_mode, bot_reason, control_changed_at, persona_name, persona_avatar_color, stake_points'
export const SEAT_PROFILE_COLUMNS = 'id, username, display_name, avatar_color, avatar_url'

/**
 * A missing value or one of another type becomes null here instead of failing the whole row.
 */
const optionalText = z.string().nullable().catch(null)
/**
 * Null becomes an empty text, but there is no `catch`: a missing column or a number still fails
 * the row.
 */
const textOrEmpty = z
  .string()
  .nullable()
  .transform(text => text ?? '')

/**
 * The accepted games come from the catalog, so a row whose `game_key` is not listed there does not
 * parse.
 */
export const roomRowSchema = z.object({
  id: z.string(),
  code: z.string(),
  name: textOrEmpty,
  host_id: textOrEmpty,
  game_key: z.enum(gameCatalog.map(({ id }) => id)),
  status: z.enum(['waiting', 'matchmaking', 'playing', 'finished', 'cancelled']),
  mode: textOrEmpty,
  visibility: textOrEmpty,
  target_players: z.int(),
  rules: z.record(z.string(), z.any()).catch({}),
  stake_points: z.number().catch(0),
  fill_at: optionalText,
  created_at: z.string(),
  updated_at: z.string(),
  end_reason: z.enum(['host_closed', 'player_left', 'abandoned', 'completed']).nullable().catch(null),
})
export type RoomRow = z.infer<typeof roomRowSchema>

/**
 * `team` may end up null; `buildSeat` then derives it from the seat index.
 */
export const seatRowSchema = z.object({
  id: z.string(),
  room_id: z.string(),
  user_id: z.string().nullable(),
  seat_index: z.int(),
  team: z.enum(teams).nullable().catch(null),
  ready: z.boolean().catch(false),
  joined_at: optionalText,
  control_mode: z.enum(['human', 'bot', 'bot_pending']),
  bot_reason: z.enum(['fill', 'left']).nullable().catch(null),
  control_changed_at: optionalText,
  persona_name: optionalText,
  persona_avatar_color: optionalText,
  stake_points: z.number().nullable().catch(null),
})
export type SeatRow = z.infer<typeof seatRowSchema>

export const seatProfileSchema = z.object({
  id: z.string(),
  username: optionalText,
  display_name: optionalText,
  avatar_color: optionalText,
  avatar_url: optionalText,
})
export type SeatProfile = z.infer<typeof seatProfileSchema>

/** The players whose profiles the seats need. */
export const seatUserIds = (seats: readonly { user_id: unknown }[]): string[] => [
  ...new Set(seats.map(seat => seat.user_id).filter(id => typeof id === 'string')),
]

export function buildRoomSummary(room: RoomRow, seats: SeatRow[], profiles: SeatProfile[]): RoomSummary {
  // Indexed by id so that each seat finds its profile in one lookup. If an id occurs twice, the
  // later profile wins.
  const profileOf = new Map(profiles.map(profile => [profile.id, profile]))
  return {
    id: room.id,
    code: room.code,
    name: room.name,
    game: room.game_key,
    hostId: room.host_id,
    status: room.status,
    endReason: room.end_reason,
    mode: room.mode,
    visibility: room.visibility,
    minPlayers: room.target_players,
    maxPlayers: room.target_players,
    targetPlayers: room.target_players,
    rules: room.rules,
    stakePoints: room.stake_points,
    fillAt: room.fill_at,
    createdAt: room.created_at,
    updatedAt: room.updated_at,
    seats: seats
      .filter(seat => seat.room_id === room.id)
      .map(seat => buildSeat(seat, seat.user_id === null ? undefined : profileOf.get(seat.user_id)))
      .toSorted((a, b) => a.seatIndex - b.seatIndex),
  }
}

/**
 * A stake of null or 0 spreads nothing, so the `stakePoints` key is absent rather than 0.
 */
function buildSeat(seat: SeatRow, profile?: SeatProfile): RoomSeat {
  return {
    id: seat.id,
    roomId: seat.room_id,
    userId: seat.user_id,
    seatIndex: seat.seat_index,
    team: seat.team ?? teamForSeat(seat.seat_index),
    ready: seat.ready,
    joinedAt: seat.joined_at,
    controlMode: seat.control_mode,
    botReason: seat.bot_reason,
    controlChangedAt: seat.control_changed_at,
    ...(seat.stake_points && { stakePoints: seat.stake_points }),
    ...(seat.user_id === null ? personaIdentity(seat) : playerIdentity(seat.user_id, profile)),
  }
}

const FALLBACK_COLOR = 'bg-red'

/**
 * `??` skips null but keeps an empty display name, while `||` also replaces an empty colour. A
 * missing profile leads to the name made from the user id.
 */
const playerIdentity = (userId: string, profile?: SeatProfile) => ({
  displayName: profile?.display_name ?? profile?.username ?? namelessPlayer(userId),
  username: profile?.username ?? null,
  avatarColor: profile?.avatar_color || FALLBACK_COLOR,
  avatarUrl: profile?.avatar_url ?? null,
})

const personaIdentity = (seat: SeatRow) => ({
  displayName: seat.persona_name ?? namelessPlayer(seat.id),
  username: null,
  avatarColor: seat.persona_avatar_color ?? FALLBACK_COLOR,
  avatarUrl: null,
})

/**
 * The id 'a1b2c3' gives 'Player A1B2'.
 */
const namelessPlayer = (id: string) => `Player ${id.slice(0, 4).toUpperCase()}`
