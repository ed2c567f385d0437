import { profileFallbackName } from '@/account/playerProfile'
import { fetchMyProfile, profileKeys } from '@/account/profile'
import { queryClient } from '@/core/queryClient'
import { fetchGamePoints, pointsKeys } from '@/model/points/gamePoints'
import { activeRoomQuery } from '@/model/rooms/activeRoom'

/** Prefetches what the home tab shows as soon as the player is known, so that it opens filled. */
export function prefetchHome({ id, email }: { id: string; email?: string | null }) {
  void queryClient.prefetchQuery({
    queryKey: profileKeys.me(id),
    queryFn: ({ signal }) => fetchMyProfile(id, profileFallbackName(email), signal),
  })
  void queryClient.prefetchQuery({ queryKey: pointsKeys.summary(id), queryFn: fetchGamePoints })
  void queryClient.prefetchQuery(activeRoomQuery(id))
}
