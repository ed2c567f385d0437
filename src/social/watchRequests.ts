import { z } from 'zod'
import { type MessageKey, t } from '@/messages'
import type { GameKey } from '@/model/games'
import { roomRowSchema } from '@/model/rooms/roomRecord'
import { hasExpired } from './expiry'
import { type Friendship, socialProfileSchema } from './socialSnapshot'

const requestFields = z.object({
  id: z.guid(),
  roomId: z.guid(),
  status: z.enum(['approved', 'declined', 'expired', 'pending']),
  expiresAt: z.string(),
  spectator: socialProfileSchema,
  /** The player at the table who is asked. */
  target: socialProfileSchema,
  /** Who sits there, for watchers, who can't read it elsewhere. */
  seats: z
    .array(
      z.object({
        seatIndex: z.int().min(0),
        displayName: z.string(),
        avatarColor: z.string(),
        avatarUrl: z.string().nullable(),
      }),
    )
    .optional(),
})

/** Marks what was over when it was read: the server may leave its status as it was. */
const markExpired = <Row extends { expiresAt: string }>(row: Row): Row & { expired?: boolean } => ({
  ...row,
  expired: hasExpired(row.expiresAt),
})

/** A request to watch a friend's table. Once approved, it grants access to that table. */
export const spectatorSchema = requestFields.transform(markExpired)
export type RoomSpectatorRequest = z.infer<typeof spectatorSchema>

export const participantSchema = requestFields
  .extend({
    /** "outgoing" when the signed-in player is the one who wants to watch. */
    direction: z.enum(['incoming', 'outgoing']),
    requestedAt: z.string(),
    roomCode: z.string(),
    roomName: roomRowSchema.shape.name,
  })
  .transform(markExpired)
export type SpectateRequest = z.infer<typeof participantSchema>

type Standing = Pick<RoomSpectatorRequest, 'status' | 'expired'>

export const isApprovedWatch = ({ status, expired }: Standing): boolean => status === 'approved' && !expired

export const isAwaitingAnswer = ({ status, expired }: Standing): boolean => status === 'pending' && !expired

/** How many requests to watch wait for the player's answer. */
export const incomingSpectateCount = (requests: readonly SpectateRequest[]): number =>
  requests.filter(request => request.direction === 'incoming' && isAwaitingAnswer(request)).length

/** The request to watch that a friend has approved since the previous fetch. */
export function newlyApprovedWatch(
  before: readonly SpectateRequest[] | undefined,
  requests: readonly SpectateRequest[] | undefined,
): SpectateRequest | null {
  if (!before || !requests) return null
  const known = new Set(before.filter(isOwnApproved).map(({ id }) => id))
  return (
    requests.find(request => isOwnApproved(request) && isApprovedWatch(request) && !known.has(request.id)) ??
    null
  )
}

const isOwnApproved = ({ direction, status }: SpectateRequest) =>
  direction === 'outgoing' && status === 'approved'

/** What the player has asked of a friend at this table, unless it is over: then the friend can be asked again. */
export const watchRequestFor = (
  { friend, room }: Pick<Friendship, 'friend' | 'room'>,
  requests: readonly SpectateRequest[],
) =>
  requests.find(
    request =>
      request.direction === 'outgoing' &&
      request.target.id === friend.id &&
      request.roomId === room?.id &&
      (isAwaitingAnswer(request) || isApprovedWatch(request)),
  )

/** Only chkobba has a view for watchers. */
export const canRequestWatch = ({ room }: Friendship): boolean =>
  room?.game === 'chkobba' && room.status === 'playing'

const statusKeys = {
  pending: 'friends.pending',
  approved: 'friends.approved',
  declined: 'friends.declined',
  expired: 'friends.expired',
} as const satisfies { [status in SpectateRequest['status']]: MessageKey }

export const spectateStatusLabel = ({ status, expired }: SpectateRequest): string =>
  t(expired ? 'friends.expired' : statusKeys[status])

/** The game at the watched table, as far as a friend's place there tells. */
export const spectateGame = ({ roomId }: SpectateRequest, friends: readonly Friendship[]): GameKey =>
  friends.find(({ room }) => room?.id === roomId)?.room?.game ?? 'chkobba'
