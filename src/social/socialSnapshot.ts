import { z } from 'zod'
import { readableItems } from '@/core/readableItems'
import { roomRowSchema } from '@/model/rooms/roomRecord'
import { hasExpired } from './expiry'

export const socialProfileSchema = z.object({
  id: z.guid(),
  username: z.string(),
  displayName: z.string(),
  avatarColor: z.string(),
})

const roomSchema = z.object({
  id: z.guid(),
  code: z.string(),
  name: roomRowSchema.shape.name,
  game: roomRowSchema.shape.game_key,
  status: roomRowSchema.shape.status,
})

/** "incoming" when the other player asked. */
const directionSchema = z.enum(['incoming', 'outgoing'])

const friendshipSchema = z.object({
  id: z.guid(),
  status: z.enum(['pending', 'accepted', 'declined']),
  direction: directionSchema,
  createdAt: z.string(),
  friend: socialProfileSchema,
  /** Where the friend sits right now. Null also at a game that this version does not know. */
  room: roomSchema.nullable().catch(null),
})

const invitationFields = z.object({
  id: z.guid(),
  status: z.enum(['pending', 'accepted', 'declined', 'expired']),
  direction: directionSchema,
  createdAt: z.string(),
  expiresAt: z.string(),
  /** The table still waits and has a chair. */
  actionable: z.boolean(),
  /** The player has the points for the stake. */
  affordable: z.boolean().catch(true),
  inviter: socialProfileSchema,
  room: roomSchema.extend({ stakePoints: z.int().min(0).catch(0), targetPlayers: z.number() }),
})

/** The server may leave an invitation as it was when its time is over. */
const invitationSchema = invitationFields.transform(({ actionable, ...invitation }) => ({
  ...invitation,
  actionable: actionable && !hasExpired(invitation.expiresAt),
}))

const snapshotSchema = z.object({
  friendships: z.array(friendshipSchema),
  invitations: readableItems(invitationSchema),
  /** The player's own table. */
  activeRoom: roomSchema
    .extend({ targetPlayers: z.number(), seatedPlayers: z.number() })
    .nullable()
    .catch(null),
})

export type SocialProfile = z.infer<typeof socialProfileSchema>
export type Friendship = z.infer<typeof friendshipSchema>
export type RoomInvitation = z.infer<typeof invitationSchema>
export type SocialSnapshot = z.infer<typeof snapshotSchema>
export type SocialActiveRoom = NonNullable<SocialSnapshot['activeRoom']>

export const parseSocialSnapshot = (payload: unknown): SocialSnapshot => snapshotSchema.parse(payload)
