import { useAuth } from '@/core/auth'

/** The signed-in player, once the backend has confirmed the session. */
export function useLiveUserId(): string | null {
  const { status, user, offline } = useAuth()
  return status === 'signedIn' && user && !offline ? user.id : null
}
