import { useMyProfile } from '@/account/profile'
import { useAuth } from '@/core/auth'
import { t } from '@/messages'
import type { PracticePlayer } from './practiceRoom'

export const PRACTICE_GUEST_ID = 'practice-guest'

/** The player as practice tables show them; nobody needs an account to play against bots. */
export function usePracticePlayer(): PracticePlayer {
  const { user } = useAuth()
  const { data: profile } = useMyProfile()
  return {
    id: user?.id ?? PRACTICE_GUEST_ID,
    displayName: profile?.displayName || user?.email?.split('@')[0] || t('nav.guest'),
    avatarColor: profile?.avatarColor ?? 'bg-red',
    avatarUrl: profile?.avatarUrl ?? null,
  }
}
