import { z } from 'zod'
import type { Friendship, SocialProfile } from './socialSnapshot'

export const USERNAME_MIN_LENGTH = 2
export const USERNAME_MAX_LENGTH = 32

/** Profiles write an @ before the name. */
export const typedUsername = (text: string) => text.trim().replace(/^@/, '')

export function canSearchUsername(text: string): boolean {
  const { length } = typedUsername(text)
  return length >= USERNAME_MIN_LENGTH && length <= USERNAME_MAX_LENGTH
}

const rowsSchema = z.array(
  z.object({
    id: z.string(),
    username: z.string().nullable(),
    display_name: z.string().nullable(),
    avatar_color: z.string().nullable(),
  }),
)

/** The player who goes by the typed name, or null. */
export function parseSearchResult(rows: unknown, typed: string): SocialProfile | null {
  const [found] = rowsSchema.parse(rows ?? [])
  if (!found) return null
  return {
    id: found.id,
    username: found.username ?? typedUsername(typed),
    displayName: found.display_name ?? found.username ?? 'Player',
    avatarColor: found.avatar_color ?? 'bg-red',
  }
}

export type FriendRelation = 'none' | 'pending' | 'friend'

/** A request that was declined still counts as one: nobody is asked twice in a row. */
export function searchRelation(profileId: string, friendships: readonly Friendship[]): FriendRelation {
  const known = friendships.find(({ friend }) => friend.id === profileId)
  if (!known) return 'none'
  return known.status === 'accepted' ? 'friend' : 'pending'
}
