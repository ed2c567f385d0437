import { z } from 'zod'
import { type GameKey, isGameKey } from './games'

const optionalText = z.string().optional()

const appRealtimeEventSchema = z.object({
  action: z.string(),
  endReason: z.string().nullable().optional(),
  entity: z.enum(['balance', 'match', 'ranking', 'room', 'social', 'spectate']),
  game: z.custom<GameKey>(value => typeof value === 'string' && isGameKey(value)).optional(),
  id: optionalText,
  matchId: optionalText,
  requestId: optionalText,
  roomCode: z.preprocess(code => code ?? undefined, optionalText),
  roomId: optionalText,
  status: optionalText,
  updatedAt: optionalText,
  userId: optionalText,
  version: z.int().positive().optional(),
})

/** Tells that something the player may see has changed. Whoever shows it reads it again. */
export type AppRealtimeEvent = z.infer<typeof appRealtimeEventSchema>

/** Reads the payload of a broadcast named "app", or gives null when it is none. */
export const parseAppRealtimeEvent = (payload: unknown): AppRealtimeEvent | null =>
  appRealtimeEventSchema.safeParse(payload).data ?? null
