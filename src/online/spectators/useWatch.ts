/*
 * Picks the viewer's approved request for a room code out of their request list, remembers its id
 * and sends heartbeats for it until it ends. Data runs from the query to the remembered id, from
 * there to the matching row, and then to both the heartbeat and the returned state. Neither the id
 * nor the `ended` flag is ever reset.
 */
import { useQuery } from '@tanstack/react-query'
import { useEffect, useState } from 'react'
import { onForeground } from '@/core/foreground'
import { useLatest } from '@/core/hooks/useLatest'
import { socialKeys } from '@/social/socialKeys'
import { fetchSpectateRequests } from '@/social/watchRequestReads'
import { keepWatching } from './heartbeat'
import { heartbeatSpectator } from './spectatorRequests'
import { findApprovedWatch } from './watchers'

export const useWatchRequests = (viewerId: string, enabled: boolean) =>
  useQuery({
    queryKey: socialKeys.spectate(viewerId),
    queryFn: ({ signal }) => fetchSpectateRequests(signal),
    enabled,
  })

export type WatchState = 'none' | 'loading' | 'approved'

type Options = { code: string; viewerId: string; spectating: boolean }

/**
 * The viewer's approved watch request, kept alive by a heartbeat. One that has ended is not replaced: the viewer has
 * to ask again.
 */
export function useWatch({ code, viewerId, spectating }: Options) {
  const { data: requests } = useWatchRequests(viewerId, spectating)
  const [watchId, setWatchId] = useState<string | null>(null)
  const [ended, setEnded] = useState(false)

  // Only looked for while no id is held, so setting state during render settles after one more
  // pass.
  const found = spectating && watchId === null && requests ? findApprovedWatch(requests, code) : null
  if (found) setWatchId(found.id)

  // Looked up again in each new list: once this request loses its approval there is no watch, even
  // if another for the same code is approved.
  const held = requests?.find(({ id, status }) => id === watchId && status === 'approved') ?? null
  const watch = spectating && !ended ? held : null
  useSpectatorHeartbeat(watch?.id, () => setEnded(true))

  const loading = spectating && !ended && requests === undefined
  const state: WatchState = watch ? 'approved' : loading ? 'loading' : 'none'
  return { watch, state }
}

function useSpectatorHeartbeat(requestId: string | undefined, ended: () => void) {
  // The callback is a new arrow at every render, so the effect depends on what `useLatest` returns
  // instead of on the callback itself.
  const onEnded = useLatest(ended)
  useEffect(() => {
    if (!requestId) return
    return keepWatching({ beat: () => heartbeatSpectator(requestId), onEnded, onForeground })
  }, [requestId, onEnded])
}
