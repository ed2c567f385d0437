import { type ReactNode, useEffect, useState } from 'react'
import { useAuth } from '@/core/auth'
import { useTimeOfChange } from '@/core/hooks/useTimeOfChange'
import { queryClient } from '@/core/queryClient'
import { SocialRealtimeStatusContext, useRealtimeTopic } from '@/core/realtime'
import { rereadAfterFirst } from '@/core/rereadAfterFirst'
import { parseAppRealtimeEvent } from '@/model/appRealtimeEvent'
import {
  invalidationsForEvent,
  type InvalidationTarget,
  queryKeyFor,
  RECONNECT_INVALIDATIONS,
} from './invalidations'
import { createRefreshBatch } from './refreshBatch'
import { useSocialWatchers } from './useSocialWatchers'

/** Keeps everything about friends fresh while the application runs, and shows them that the player is here. */
export function SocialRealtimeProvider({ children }: { children: ReactNode }) {
  const userId = useAuth().user?.id
  useAnnouncedPresence(userId)
  return (
    <SocialRealtimeStatusContext value={useNotifications(userId)}>
      <SocialWatchers userId={userId} />
      {children}
    </SocialRealtimeStatusContext>
  )
}

/** A component of its own: what it follows changes often, and the screens need not re-render for it. */
function SocialWatchers({ userId }: { userId?: string }) {
  useSocialWatchers(userId)
  return null
}

/** Waits for any fetch: if each event of a busy circle cut it off, none would end on a slow line. */
const refreshAfterEvent = (queryKey: readonly unknown[]) =>
  void queryClient
    .refetchQueries({ queryKey, fetchStatus: 'fetching' }, { cancelRefetch: false })
    .then(() => queryClient.invalidateQueries({ queryKey }, { cancelRefetch: false }))

function useNotifications(userId?: string) {
  const [batch] = useState(() => createRefreshBatch(refreshAfterEvent))
  useEffect(() => batch.drop, [batch])

  const keysOf = (targets: InvalidationTarget[]) => targets.map(target => queryKeyFor(target, userId!))
  return useRealtimeTopic(userId && `notifications:${userId}`, {
    onEvent: (payload, name) => {
      const event = name === 'app' && parseAppRealtimeEvent(payload)
      if (event) batch.add(keysOf(invalidationsForEvent(event)))
    },
    onStatus: status => {
      // The first join too: no event told of what changed between the first reads and now.
      if (status === 'live') keysOf(RECONNECT_INVALIDATIONS).forEach(key => void rereadAfterFirst(key))
    },
  })
}

function useAnnouncedPresence(userId?: string) {
  const onlineAt = new Date(useTimeOfChange(userId)).toISOString()
  useRealtimeTopic(
    userId && `user:${userId}`,
    {},
    userId ? { presenceKey: userId, track: { userId, onlineAt } } : {},
  )
}
