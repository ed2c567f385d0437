import { useAuth } from '@/core/auth'
import { HomeRedirect } from '@/ui/shell/HomeRedirect'
import { LoadingScreen } from '@/ui/shell/LoadingScreen'
import { SearchTable } from './SearchTable'
import { useJoinedRoom } from './useJoinedRoom'

/** A search that was begun elsewhere, such as at the end of a match. */
export function QueuedRoom({ code }: { code: string }) {
  const { status, user } = useAuth()
  const { room, missing, refresh } = useJoinedRoom(code, user?.id ?? '')
  if (status === 'signedOut' || missing) return <HomeRedirect />
  if (!user || !room) return <LoadingScreen />
  return <SearchTable key={room.id} room={room} userId={user.id} onRefresh={refresh} />
}
