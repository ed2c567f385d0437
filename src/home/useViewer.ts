import type { PlayerProfile } from '@/account/playerProfile'
import { useMyProfile } from '@/account/profile'
import { useAuth } from '@/core/auth'
import { t } from '@/messages'

/** The signed-in player or the guest, as the tabs' felt headers show them. */
export type Viewer = { signedIn: boolean; name: string; avatarColor: string | null; avatarUrl: string | null }

/** A café's owner has no game points. Until the profile says so, everybody counts as a player. */
export const hasGamePoints = (profile: PlayerProfile | null | undefined) =>
  !profile || profile.role === 'player'

export function useViewer(): Viewer & { viewerId: string | null; isPlayer: boolean } {
  const { user } = useAuth()
  const { data: profile } = useMyProfile()
  return {
    signedIn: user !== null,
    viewerId: user?.id ?? null,
    isPlayer: user !== null && hasGamePoints(profile),
    name: profile?.displayName || user?.email?.split('@')[0] || t('nav.guest'),
    avatarColor: profile?.avatarColor ?? null,
    avatarUrl: profile?.avatarUrl ?? null,
  }
}
