import { useEffect, useEffectEvent, useRef } from 'react'
import type { ReadyTable } from '@/online/onlineTable'
import { startBotCatch, w7aydaBotCatchRequest } from './botCatch'
import type { UnoOnlineMatch } from './liveMatch'

/** Bots have no phone, so the players' phones send the request with which a bot catches a missed call. */
export function useW7aydaBotCatch({ actions, room, seat, snapshot }: ReadyTable<UnoOnlineMatch>) {
  const request = snapshot && seat && w7aydaBotCatchRequest(snapshot, room)
  const key = request && `${snapshot?.id}:${snapshot?.version}`
  const sent = useRef<string | null>(null)

  const send = useEffectEvent(() => {
    if (!request) return true
    const started = actions.run(request, { lane: 'driver' })
    if (started) sent.current = key
    return started
  })
  useEffect(() => (key && key !== sent.current ? startBotCatch(() => send()) : undefined), [key])
}
