import { useMyProfile } from '@/account/profile'
import { useAuth } from '@/core/auth'
import { t } from '@/messages'
import type { OnlineViewer } from './adapter'

/** The signed-in player, as the others at a table see them. */
export function useOnlineViewer() {
  const { status, user } = useAuth()
  const { data: profile } = useMyProfile()
  const displayName = profile?.displayName || user?.email?.split('@')[0] || t('nav.guest')
  const viewer: OnlineViewer | null = user && { id: user.id, displayName }
  return { status, viewer }
}
