/*
 * Defines the kinds of notification and reads the data they carry. The `channels` map is the
 * source from which the type, the list and the schema's enum of kinds are derived, so a new kind
 * starts there.
 */
import { z } from 'zod'
import type { Channel } from '@/platform/notifications'

/**
 * `as const` keeps the ids as literals for `PushChannel`, while `satisfies` still checks each
 * entry against `Channel`.
 */
export const NOTIFICATION_CHANNELS = [
  {
    id: 'games',
    name: 'Games',
    description: 'Your table is ready, a bot is playing your seat, how a table ended.',
    importance: 'high',
  },
  {
    id: 'social',
    name: 'Friends',
    description: "Friend requests and invitations to a friend's table.",
    importance: 'high',
  },
  {
    id: 'points',
    name: 'Points',
    description: 'Your daily points are ready to claim.',
    importance: 'default',
  },
  {
    id: 'cafe',
    name: 'Café orders',
    description: 'When a café confirms, readies or cancels your order.',
    importance: 'default',
  },
  {
    id: 'updates',
    name: 'App updates',
    description: 'A new version of Tarvelo is out.',
    importance: 'default',
  },
] as const satisfies Channel[]

export type PushChannel = (typeof NOTIFICATION_CHANNELS)[number]['id']

/**
 * A kind that points to an id missing from the list above does not compile.
 */
const channels = {
  friend_request: 'social',
  friend_accepted: 'social',
  room_invite: 'social',
  match_ready: 'games',
  seat_taken: 'games',
  match_won: 'games',
  match_lost: 'games',
  daily_ready: 'points',
  order_status: 'cafe',
  app_update: 'updates',
  weekly_award: 'points',
} as const satisfies Record<string, PushChannel>

export type PushKind = keyof typeof channels

export const PUSH_KINDS = Object.keys(channels) as PushKind[]

export const pushChannel = (kind: PushKind): PushChannel => channels[kind]

/** Time to live of notifications about a table, which are soon out of date. */
const shortLives: Partial<Record<PushKind, number>> = { match_ready: 90, seat_taken: 180 }

/**
 * 'match_ready' gives 90 seconds; 'daily_ready' has no entry and gets the full hour, 3600.
 */
export const pushTtlSeconds = (kind: PushKind) => shortLives[kind] ?? 3600

/**
 * A value of another type becomes undefined instead of failing the object: 7 is dropped, and ' ab
 * ' reads as 'ab'.
 */
const text = z.string().trim().optional().catch(undefined)

/**
 * Each field falls back by itself, so an unknown kind does not cost the order id beside it. The
 * outer catch is for data that is no object at all, such as null or a string, which reads as `{}`.
 */
const pushDataSchema = z
  .object({
    kind: z.enum(PUSH_KINDS).optional().catch(undefined),
    roomCode: text,
    game: z.string().optional().catch(undefined),
    orderId: text,
  })
  .catch({})

/** What a notification carries besides its texts. */
export type PushData = z.infer<typeof pushDataSchema>

export const readPushData = (data: unknown): PushData => pushDataSchema.parse(data)
