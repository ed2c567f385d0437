import { createClient } from '@supabase/supabase-js'
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { createTopicRegistry, type RealtimeStatus, type TopicOptions } from './topicRegistry'

type Report = 'SUBSCRIBED' | 'CHANNEL_ERROR' | 'TIMED_OUT' | 'CLOSED'
type Broadcast = (message: { event: string; payload: unknown }) => void

/** A realtime client whose server answers each join with the given report, or not at all. */
function createServer(answer: Report | null) {
  // The tests change `answer` on this object while the registry runs, and the next join gets the
  // new one.
  const server = {
    answer,
    joins: [] as number[],
    open: [] as ReturnType<typeof createChannel>[],
    tracked: [] as unknown[],
  }
  const createChannel = (name: string) => {
    const handlers: { report?: (status: Report) => void; broadcast?: Broadcast } = {}
    const channel = {
      topic: `realtime:${name}`,
      on: (type: string, _filter: object, handler: Broadcast) => {
        if (type === 'broadcast') handlers.broadcast = handler
      },
      subscribe: (handler: (status: Report) => void) => {
        handlers.report = handler
        server.joins.push(Date.now())
        // The answer comes inside the call to subscribe, before it returns. With null the join
        // stays open until a time-out ends it.
        if (server.answer) handler(server.answer)
      },
      track: async (payload: unknown) => void server.tracked.push(payload),
      presenceState: () => ({}),
      report: (status: Report) => handlers.report?.(status),
      broadcast: (event: string, payload: unknown) => handlers.broadcast?.({ event, payload }),
    }
    server.open.push(channel)
    return channel
  }
  const client = {
    channel: createChannel,
    getChannels: () => server.open,
    realtime: { isConnecting: () => false, sendBuffer: [] },
    removeChannel: async (channel: (typeof server.open)[number]) => {
      server.open = server.open.filter(open => open !== channel)
      // Leaving a channel gives the same report as losing one, so the registry has to cope with a
      // CLOSED that it caused itself.
      channel.report('CLOSED')
    },
  }
  return { server, client }
}

function createTestRegistry(answer: Report | null, prepareAuth = async () => {}) {
  const { server, client } = createServer(answer)
  const registry = createTopicRegistry({ client: client as never, prepareAuth })
  const follow = (topic = 'room:1', options?: TopicOptions) => {
    const statuses: RealtimeStatus[] = []
    const events: string[] = []
    const leave = registry.subscribe(
      topic,
      {
        onStatus: status => statuses.push(status),
        onEvent: (payload, event) => events.push(`${event} ${payload}`),
      },
      options,
    )
    return { statuses, events, leave }
  }
  return { server, registry, follow }
}

/**
 * Advancing by 0 ms still lets waiting promises go on, which a join needs because the token is
 * prepared before it.
 */
const wait = (ms = 0) => vi.advanceTimersByTimeAsync(ms)

beforeEach(() => void vi.useFakeTimers({ now: 0 }))
afterEach(() => vi.useRealTimers())

test('a refused topic is joined again after 1, 2, 4, 8, 16 and then every 30 s', async () => {
  const { server, follow } = createTestRegistry('CHANNEL_ERROR')
  const { statuses } = follow()
  // The joins fall at 0, 1, 3, 7, 15, 31, 61 and 91 s, so 92 s shows seven pauses.
  await wait(92_000)
  const pauses = server.joins.slice(1).map((time, index) => (time - server.joins[index]) / 1_000)
  expect(pauses).toEqual([1, 2, 4, 8, 16, 30, 30])
  expect(statuses.slice(0, 4)).toEqual(['connecting', 'offline', 'connecting', 'offline'])
})

test('the return of the network cuts the pause short, and a good join starts the pauses over', async () => {
  const { server, registry, follow } = createTestRegistry('TIMED_OUT')
  const { statuses } = follow()
  await wait(20_000)
  server.answer = 'SUBSCRIBED'
  // After the joins at 0, 1, 3, 7 and 15 s the next would be due at 31 s. This one must come at 20
  // s.
  registry.reconnect()
  await wait()
  expect(statuses.at(-1)).toBe('live')
  expect(server.joins.at(-1)).toBe(20_000)
  server.open[0].report('CLOSED')
  expect(statuses.at(-1)).toBe('offline')
  // The good join has set the pause back to 1 s. Without that, the wait would go on from the
  // longer pauses reached before.
  await wait(1_000)
  expect(statuses.at(-1)).toBe('live')
})

test('a join without an answer fails after 10 s', async () => {
  const { statuses, leave } = createTestRegistry(null).follow()
  await wait(9_999)
  expect(statuses).toEqual(['connecting'])
  await wait(1)
  expect(statuses.at(-1)).toBe('offline')
  leave()
})

/** The real client on Android, where a socket that is connecting can't be closed. Without a time, handshakes hang. */
function createPhoneRegistry(handshakeMs?: number, timeout?: number) {
  const line = { handshakeMs }
  const joined: string[] = []
  class PhoneSocket {
    readyState = 0
    onopen?: () => void
    onmessage?: (event: { data: string }) => void
    constructor() {
      // The time is read when a socket is made. A socket that began without one hangs for good,
      // even if the test sets a time later.
      if (line.handshakeMs === undefined) return
      setTimeout(() => {
        this.readyState = 1
        this.onopen?.()
      }, line.handshakeMs)
    }
    /**
     * 2 is the closing state. No close event follows, so the client is never told that the socket
     * has ended.
     */
    close = () => void (this.readyState = 2)
    send(text: string) {
      const [joinRef, ref, topic, event] = JSON.parse(text)
      if (event === 'phx_join') joined.push(topic)
      // The reply repeats the references and the topic of the message, by which the client finds
      // the request that it answers. Every message is accepted, but only joins are recorded.
      const reply = [joinRef, ref, topic, 'phx_reply', { status: 'ok', response: {} }]
      this.onmessage?.({ data: JSON.stringify(reply) })
    }
  }
  const client = createClient('https://tarvelo.test', 'key', {
    realtime: { transport: PhoneSocket as never, timeout },
  })
  const registry = createTopicRegistry({ client, prepareAuth: async () => {} })
  const statuses: Record<string, RealtimeStatus> = {}
  const follow = (topic: string) =>
    registry.subscribe(topic, { onStatus: status => (statuses[topic] = status) })
  return { line, joined, statuses, follow }
}

// The registry gives up an unanswered join after 10 s. The second case lets the client's own
// time-out pass 1 ms earlier, so that either of the two can come first.
test.each([
  { runsOut: 'its own time', timeout: 10_000 },
  { runsOut: "the client's", timeout: 9_999 },
])('a hanging handshake is given up when $runsOut runs out; no old joins follow', async ({ timeout }) => {
  const { line, joined, statuses, follow } = createPhoneRegistry(undefined, timeout)
  follow('user:amel')
  await wait(4_000)
  follow('room:1')
  await wait(60_000)
  line.handshakeMs = 0
  // At worst a hanging join still has 10 s to run and the longest pause of 30 s follows, which
  // makes 40 s.
  await wait(40_000)
  expect(statuses).toEqual({ 'user:amel': 'live', 'room:1': 'live' })
  // Each topic is joined once. A join left over from a hanging attempt would show up here as a
  // second entry.
  expect(joined.toSorted()).toEqual(['realtime:room:1', 'realtime:user:amel'])
})

test('live updates come up where a handshake takes 15 s', async () => {
  const { statuses, follow } = createPhoneRegistry(15_000)
  follow('user:amel')
  await wait(4_000)
  follow('room:1')
  // This makes 16 s in all, just past the handshake. An unanswered join fails after 10 s, so
  // dropping the socket at each failure would never let it open.
  await wait(12_000)
  expect(statuses).toEqual({ 'user:amel': 'live', 'room:1': 'live' })
})

test('screens share one channel, which outlives a change of screens by 2 s', async () => {
  const { server, follow } = createTestRegistry('SUBSCRIBED')
  const waitingRoom = follow()
  await wait()
  const table = follow()
  server.open[0].broadcast('app', 'room')
  expect([waitingRoom.events, table.events]).toEqual([['app room'], ['app room']])
  // The second screen finds the channel already joined and is told 'live' at once, without
  // 'connecting' before it.
  expect(table.statuses).toEqual(['live'])

  waitingRoom.leave()
  table.leave()
  await wait(1_999)
  // A new follower 1 ms before the end of the 2 s keeps the channel, so there is still only one
  // join 10 s later.
  const next = follow()
  await wait(10_000)
  expect(server.joins).toHaveLength(1)
  next.leave()
  await wait(2_000)
  expect(server.open).toEqual([])
})

test('while suspended no topic has a channel, not even one whose join was waiting', async () => {
  const { server, registry, follow } = createTestRegistry(
    'SUBSCRIBED',
    () => new Promise(r => setTimeout(r, 500)),
  )
  const { statuses } = follow()
  await wait(100)
  // Preparing the token takes 500 ms, so the suspension at 100 ms falls before the channel is
  // opened. The join must not go on once the token is ready.
  registry.setSuspended(true)
  await wait(60_000)
  expect(server.joins).toEqual([])
  expect(statuses.at(-1)).toBe('offline')
  registry.setSuspended(false)
  await wait(500)
  expect(statuses.at(-1)).toBe('live')
})

test('what others see of the player is announced after each join and at each change', async () => {
  const { server, follow } = createTestRegistry('SUBSCRIBED')
  follow('user:amel', { presenceKey: 'amel', track: { playing: false } })
  await wait()
  follow('user:amel', { track: { playing: true } })
  server.open[0].report('CHANNEL_ERROR')
  await wait(1_000)
  // The first entry follows the first join and the second the change by another follower. The
  // third follows the join after the failure, and carries the latest value, not the first.
  expect(server.tracked).toEqual([{ playing: false }, { playing: true }, { playing: true }])
})
