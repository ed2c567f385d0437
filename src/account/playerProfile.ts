/*
 * Checks a profile row and fills its gaps, so that screens get a name and a colour without asking
 * for null themselves.
 */
import { z } from 'zod'

const rowSchema = z.object({
  id: z.string(),
  username: z.string().nullable(),
  display_name: z.string().nullable(),
  avatar_color: z.string().nullable(),
  avatar_url: z.string().nullable(),
  role: z.string(),
})

export type PlayerProfile = {
  id: string
  username: string
  displayName: string
  avatarColor: string
  avatarUrl: string | null
  role: string
}

/** What a player without a name is called. */
export const profileFallbackName = (email?: string | null) => email?.split('@')[0] || 'Player'

export function parseProfile(payload: unknown, fallbackName: string): PlayerProfile {
  // Throws when a column is absent or has the wrong type; null is accepted for all but `id` and
  // `role`.
  const row = rowSchema.parse(payload)
  const username = row.username ?? fallbackName
  return {
    id: row.id,
    username,
    displayName: row.display_name ?? username,
    avatarColor: row.avatar_color || 'bg-red',
    avatarUrl: row.avatar_url,
    role: row.role,
  }
}
