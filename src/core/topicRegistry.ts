import type { RealtimeChannel, SupabaseClient } from '@supabase/supabase-js'

/** "connecting": a join is under way. "offline": not joined, and perhaps waiting to try again. */
export type RealtimeStatus = 'connecting' | 'live' | 'offline'

export type PresenceState = ReturnType<RealtimeChannel['presenceState']>

export type TopicSubscriber = {
  onEvent?: (payload: unknown, event: string) => void
  onPresence?: (state: PresenceState) => void
  onStatus?: (status: RealtimeStatus) => void
}

export type TopicOptions = {
  /** Turns presence on, under this key. It is fixed when the topic is first opened. */
  presenceKey?: string
  /** What the others see of this player. */
  track?: Record<string, unknown>
}

const JOIN_TIMEOUT_MS = 10_000
const LONGEST_PAUSE_MS = 30_000
const RELEASE_DELAY_MS = 2_000

const retryPause = (attempt: number) => Math.min(LONGEST_PAUSE_MS, 1_000 * 2 ** attempt)

type Timer = ReturnType<typeof setTimeout>

type Topic = TopicOptions & {
  name: string
  subscribers: Set<TopicSubscriber>
  status: RealtimeStatus
  channel?: RealtimeChannel
  /** From the start of a join until the channel is made. */
  joining: boolean
  /** Failed joins since the last good one. */
  attempt: number
  watchdog?: Timer
  retry?: Timer
  release?: Timer
}

type Parts = {
  client: Pick<SupabaseClient, 'channel' | 'getChannels' | 'removeChannel' | 'realtime'>
  /** Sees to it that the connection holds the right token. */
  prepareAuth: () => Promise<void>
}

/** Opens every realtime topic once, shares it among all who ask, and joins it again whenever it is lost. */
export function createTopicRegistry({ client, prepareAuth }: Parts) {
  const topics = new Map<string, Topic>()
  let suspended = false
  /** Until a connection that hung is let go, the client begins no new one. */
  let lettingGo: Promise<unknown> | undefined

  const setStatus = (topic: Topic, status: RealtimeStatus) => {
    if (topic.status === status) return
    topic.status = status
    for (const { onStatus } of topic.subscribers) onStatus?.(status)
  }

  const dropChannel = (topic: Topic) => {
    clearTimeout(topic.watchdog)
    const { channel } = topic
    topic.channel = undefined
    if (channel) client.removeChannel(channel).catch(() => {})
  }

  const stopRetry = (topic: Topic) => {
    clearTimeout(topic.retry)
    topic.retry = undefined
  }

  const connect = async (topic: Topic) => {
    if (suspended) return setStatus(topic, 'offline')
    topic.joining = true
    setStatus(topic, 'connecting')
    const leftover = client.getChannels().find(channel => channel.topic === `realtime:${topic.name}`)
    if (leftover) await client.removeChannel(leftover).catch(() => {})
    await prepareAuth().catch(() => {})
    await lettingGo
    topic.joining = false
    // Much can have happened while the join was waiting.
    if (suspended) return setStatus(topic, 'offline')
    if (topics.get(topic.name) === topic && topic.subscribers.size > 0 && !topic.channel) join(topic)
  }

  const join = (topic: Topic) => {
    const presence = topic.presenceKey ? { presence: { key: topic.presenceKey } } : {}
    const channel = client.channel(topic.name, { config: { private: true, ...presence } })
    topic.channel = channel
    setStatus(topic, 'connecting')

    channel.on('broadcast', { event: '*' }, ({ payload, event }) => {
      for (const { onEvent } of topic.subscribers) onEvent?.(payload, event)
    })
    if (topic.presenceKey) {
      channel.on('presence', { event: 'sync' }, () => {
        for (const { onPresence } of topic.subscribers) onPresence?.(channel.presenceState())
      })
    }

    // A channel that was dropped or replaced still reports its end.
    const isCurrent = () => topic.channel === channel
    // The client has the same time limit, and on Android either may run out first.
    const giveUp = () => {
      const wasLive = topic.status === 'live'
      fail(topic)
      if (wasLive) topic.attempt = 0
      else if (topic.attempt > 1 && client.realtime.isConnecting()) letGo()
    }
    topic.watchdog = setTimeout(() => {
      if (isCurrent() && topic.status !== 'live') giveUp()
    }, JOIN_TIMEOUT_MS)
    channel.subscribe(report => {
      if (!isCurrent()) return
      if (report === 'SUBSCRIBED') goLive(topic, channel)
      else giveUp()
    })
  }

  const goLive = (topic: Topic, channel: RealtimeChannel) => {
    topic.attempt = 0
    clearTimeout(topic.watchdog)
    setStatus(topic, 'live')
    if (topic.track) void channel.track(topic.track)
  }

  const fail = (topic: Topic) => {
    setStatus(topic, 'offline')
    dropChannel(topic)
    // Of an hour without a network, the client would otherwise send every join.
    const othersJoin = [...topics.values()].some(({ status }) => status === 'connecting')
    if (!othersJoin) client.realtime.sendBuffer.length = 0
    stopRetry(topic)
    topic.retry = setTimeout(
      () => {
        topic.retry = undefined
        if (topic.subscribers.size > 0) void connect(topic)
      },
      retryPause(topic.attempt++),
    )
  }

  /** On Android a handshake can hang for good. Whoever waits for it joins again on the next connection. */
  const letGo = () => {
    lettingGo = client.realtime.disconnect()
    for (const topic of topics.values()) if (topic.channel) fail(topic)
  }

  const connectAfresh = (topic: Topic) => {
    stopRetry(topic)
    topic.attempt = 0
    void connect(topic)
  }

  const openTopic = (name: string, options: TopicOptions) => {
    const topic: Topic = {
      ...options,
      name,
      subscribers: new Set(),
      status: suspended ? 'offline' : 'connecting',
      joining: false,
      attempt: 0,
    }
    topics.set(name, topic)
    return topic
  }

  const release = (topic: Topic) => {
    if (topic.subscribers.size > 0) return
    stopRetry(topic)
    dropChannel(topic)
    topics.delete(topic.name)
  }

  return {
    /** Tells the subscriber the status at once. Returns the function that unsubscribes. */
    subscribe: (name: string, subscriber: TopicSubscriber, options: TopicOptions = {}) => {
      const topic = topics.get(name) ?? openTopic(name, options)
      if (options.track && options.track !== topic.track) {
        topic.track = options.track
        if (topic.status === 'live') void topic.channel?.track(options.track)
      }
      clearTimeout(topic.release)
      topic.subscribers.add(subscriber)
      subscriber.onStatus?.(topic.status)
      if (!topic.channel && !topic.retry && !topic.joining) void connect(topic)
      return () => {
        topic.subscribers.delete(subscriber)
        clearTimeout(topic.release)
        // The next screen often wants the same topic.
        if (topic.subscribers.size === 0) topic.release = setTimeout(() => release(topic), RELEASE_DELAY_MS)
      }
    },

    /** While suspended, topics keep their subscribers but no channel. */
    setSuspended: (next: boolean) => {
      if (next === suspended) return
      suspended = next
      for (const topic of topics.values()) {
        if (suspended) {
          stopRetry(topic)
          dropChannel(topic)
          setStatus(topic, 'offline')
        } else if (topic.subscribers.size > 0 && !topic.channel && !topic.joining) {
          connectAfresh(topic)
        }
      }
    },

    /** Retries every lost topic now, without waiting out its backoff. */
    reconnect: () => {
      if (suspended) return
      for (const topic of topics.values()) {
        if (topic.subscribers.size > 0 && topic.retry) connectAfresh(topic)
      }
    },
  }
}
