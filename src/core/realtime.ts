/*
 * Joins the React screens to one topic registry made over the shared backend client. The hook
 * subscribes in an effect, gives the registry's unsubscribe function back as the cleanup, and
 * passes events, presence and statuses on to the handlers of the latest render. Code outside React
 * can suspend the registry or make it reconnect, and the return of the network does the latter
 * too.
 */
import { onlineManager } from '@tanstack/react-query'
import { createContext, useContext, useEffect, useEffectEvent, useState } from 'react'
import { backendClient, clientKey } from './backendClient'
import { prepareRealtimeAuth } from './realtimeAuth'
import {
  createTopicRegistry,
  type RealtimeStatus,
  type TopicOptions,
  type TopicSubscriber,
} from './topicRegistry'

export type { PresenceState, RealtimeStatus, TopicOptions, TopicSubscriber } from './topicRegistry'

const registry = createTopicRegistry({
  client: backendClient,
  prepareAuth: () => prepareRealtimeAuth(backendClient, clientKey),
})

export const subscribeTopic = registry.subscribe
export const setRealtimeSuspended = registry.setSuspended
export const reconnectRealtime = registry.reconnect

onlineManager.subscribe(online => {
  if (online) reconnectRealtime()
})

/** Follows a topic while the screen shows. Without a topic nothing is opened. */
export function useRealtimeTopic(
  topic: string | null | undefined,
  handlers: TopicSubscriber,
  { presenceKey, track }: TopicOptions = {},
): RealtimeStatus {
  const [status, setStatus] = useState<RealtimeStatus>('connecting')
  // Effect events read the handlers of the latest render, so a caller may pass new functions each
  // time without leaving and joining the topic again.
  const onEvent = useEffectEvent((payload: unknown, event: string) => handlers.onEvent?.(payload, event))
  const onPresence = useEffectEvent<NonNullable<TopicSubscriber['onPresence']>>(state =>
    handlers.onPresence?.(state),
  )
  const onStatus = useEffectEvent((next: RealtimeStatus) => {
    setStatus(next)
    handlers.onStatus?.(next)
  })
  // The effect depends on this text and not on the object: an equal `track` that is built anew at
  // each render changes nothing.
  const trackText = track && JSON.stringify(track)

  useEffect(() => {
    if (!topic) return
    return subscribeTopic(
      topic,
      {
        onEvent: (payload, event) => onEvent(payload, event),
        onPresence: state => onPresence(state),
        onStatus: next => onStatus(next),
      },
      { presenceKey, track: trackText && JSON.parse(trackText) },
    )
  }, [topic, presenceKey, trackText])

  // Without a topic the effect ends early, and the state alone would still say 'connecting' on a
  // first render.
  return topic ? status : 'offline'
}

/** The status of the player's own notifications topic. Features poll by it. */
export const SocialRealtimeStatusContext = createContext<RealtimeStatus>('offline')

export const useSocialRealtimeStatus = () => useContext(SocialRealtimeStatusContext)
