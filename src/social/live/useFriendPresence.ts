import { useEffect, useState } from 'react'
import { subscribeTopic } from '@/core/realtime'
import { hasPresence, presenceWatchKey, withPresence } from './presence'

/** The friends who have the application open. Without a presence key nobody is followed, and the last set is kept. */
export function useFriendPresence(friendIds: readonly string[], presenceKey?: string): ReadonlySet<string> {
  const [online, setOnline] = useState<ReadonlySet<string>>(new Set())
  const watchKey = presenceWatchKey(friendIds)

  useEffect(() => {
    if (!presenceKey || !watchKey) return
    const leave = watchKey
      .split(',')
      .map(id =>
        subscribeTopic(
          `user:${id}`,
          { onPresence: state => setOnline(present => withPresence(present, id, hasPresence(state))) },
          { presenceKey },
        ),
      )
    return () => leave.forEach(leaveTopic => leaveTopic())
  }, [watchKey, presenceKey])

  return online
}
