import { z } from 'zod'
import { AppError } from '@/core/errors'
import { callProcedure, firstRow } from '@/core/procedures'
import { normalizeRoomCode } from '@/model/rooms/roomCode'
import { roomRowSchema } from '@/model/rooms/roomRecord'
import type { QueueJoinInput } from './queueRules'

const instant = z.iso.datetime({ offset: true })
const { status } = roomRowSchema.shape

const joinRowSchema = z.object({
  code: z.string().min(1),
  /** When bots take the chairs that are still free. */
  fill_at: instant.nullable(),
  room_id: z.string().min(1),
  seat_index: z.int().min(0),
  server_now: instant,
  status,
})
export type MatchmakingJoinRow = z.infer<typeof joinRowSchema>

const pollRowSchema = z.object({
  code: z.string(),
  fill_at: instant.nullable(),
  room_id: z.string(),
  seated_players: z.int(),
  server_now: instant,
  status,
  target_players: z.int(),
})
export type MatchmakingPollRow = z.infer<typeof pollRowSchema>

export function parseJoinRow(answer: unknown): MatchmakingJoinRow {
  const row = joinRowSchema.safeParse(firstRow(answer))
  if (!row.success) throw new AppError('UNKNOWN', 'Could not find a table.', row.error)
  return row.data
}

export function parsePollRow(answer: unknown): MatchmakingPollRow {
  const row = firstRow(answer)
  if (!row) throw new AppError('ROOM_NOT_FOUND', 'That table is gone.')
  return pollRowSchema.parse(row)
}

/** Seats the player at a table that waits for others, and takes the stake. */
export async function joinMatchmaking({ game, players, stake }: QueueJoinInput): Promise<MatchmakingJoinRow> {
  const data = await callProcedure(
    'join_matchmaking',
    { p_game: game, p_players: players, p_stake: stake },
    { failure: 'Could not find a table.' },
  )
  return parseJoinRow(data)
}

/** Asks how the table fills. It is also a heartbeat: a player who stops polling loses the seat. */
export async function pollMatchmaking(code: string): Promise<MatchmakingPollRow> {
  const data = await callProcedure(
    'poll_matchmaking',
    { p_code: normalizeRoomCode(code) },
    { failure: 'Could not reach the table.' },
  )
  return parsePollRow(data)
}
