/*
 * Checks when the poller asks, what it reports and when it stops, on fake timers. `startPolling`
 * runs a poller against a plain `server` object; a test changes that object midway, and the next
 * poll answers by it. The moments of the polls are kept in seconds since the start and compared
 * with exact lists. The last two tests call the time helpers directly.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { AppError } from '@/core/errors'
import type { MatchmakingPollRow } from '../queue/queueRequests'
import {
  atDeadline,
  createMatchmakingPoller,
  localFillAt,
  type MatchmakingPollState,
} from './matchmakingPoller'

const serverStart = Date.parse('2026-11-13T20:00:00Z')
const deviceStart = serverStart + 3_600_000
const serverTime = (seconds: number) => new Date(serverStart + seconds * 1000).toISOString()

beforeEach(() => void vi.useFakeTimers({ now: deviceStart }))
afterEach(() => void vi.useRealTimers())

/**
 * The async variant also lets promises settle between timers; without it the answers of the polls
 * would not arrive in step. `pass(0)` still does that.
 */
const pass = (seconds: number) => vi.advanceTimersByTimeAsync(seconds * 1000)

/** A room that fills after ten seconds, asked by a device whose clock is an hour ahead. */
function startPolling() {
  const polledAt: number[] = []
  const states: MatchmakingPollState[] = []
  // `fillAt` is in seconds after the start, `latency` in milliseconds.
  const server = { status: 'matchmaking', fillAt: 10, latency: 0, failure: null as Error | null }
  const poller = createMatchmakingPoller({
    code: 'ABCDE',
    onState: state => states.push(state),
    poll: async code => {
      const asked = (Date.now() - deviceStart) / 1000
      polledAt.push(asked)
      // Read before the wait, so a change during the latency only touches later polls.
      const { failure, fillAt, latency, status } = server
      if (latency) await new Promise(resolve => setTimeout(resolve, latency))
      if (failure) throw failure
      return {
        code,
        room_id: 'room',
        seated_players: 1,
        target_players: 2,
        fill_at: serverTime(fillAt),
        server_now: serverTime(asked),
        status,
      } as MatchmakingPollRow
    },
  })
  poller.resume()
  return { poller, polledAt, states, server }
}

test('asks every three seconds, and once more when the table is due to be filled', async () => {
  const { polledAt, states, server } = startPolling()
  await pass(13)
  // The extra poll comes a quarter of a second after the fill time and does not shift the rhythm:
  // the next is at 12, not at 13.25.
  expect(polledAt).toEqual([0, 3, 6, 9, 10.25, 12])
  expect(states[0].fillAtLocal).toBe(deviceStart + 10_000)
  server.fillAt = 16
  await pass(6)
  // The poll at 15 brings the new fill time of 16, hence the one at 16.25.
  expect(polledAt.slice(6)).toEqual([15, 16.25, 18])
})

test('the poll at the fill time waits for the one under way', async () => {
  const { polledAt, server } = startPolling()
  await pass(8)
  server.latency = 2_000
  await pass(4)
  // The poll of 9 is answered at 11, so the one due at 10.25 goes out then. It is itself under way
  // until 13, so none follows at 12.
  expect(polledAt).toEqual([0, 3, 6, 9, 11])
})

test('pauses in the background, and asks at once when the player is back', async () => {
  const { poller, polledAt } = startPolling()
  await pass(4)
  poller.pause()
  await pass(20)
  poller.resume()
  await pass(0)
  expect(polledAt).toEqual([0, 3, 24])
})

test.each([
  { what: 'the start', change: { status: 'playing' }, last: { evicted: false, poll: { status: 'playing' } } },
  {
    what: 'a lost seat',
    change: { failure: new AppError('NOT_ROOM_MEMBER', '') },
    last: { evicted: true, poll: { status: 'matchmaking' } },
  },
])('$what ends the search for good', async ({ change, last }) => {
  const { poller, polledAt, states, server } = startPolling()
  await pass(1)
  Object.assign(server, change)
  await pass(2)
  // A lost seat brings no new row, so the state keeps the one from the first poll, still
  // 'matchmaking'.
  expect(states.at(-1)).toMatchObject(last)
  poller.pause()
  poller.resume()
  await pass(30)
  expect(polledAt).toEqual([0, 3])
})

test('other failures are ignored', async () => {
  const { polledAt, states, server } = startPolling()
  await pass(1)
  server.failure = new Error('Network request failed')
  await pass(3)
  server.failure = null
  await pass(3)
  // Three polls but two states: the failure at 3 reports nothing, and the rhythm goes on.
  expect([polledAt, states.length]).toEqual([[0, 3, 6], 2])
})

test('a fill time is as sent when nobody knows how the clocks differ', () => {
  expect(localFillAt({ fill_at: serverTime(10), server_now: 'soon' }, deviceStart)).toBe(serverStart + 10_000)
  expect(localFillAt({ fill_at: null, server_now: serverTime(0) }, deviceStart)).toBeNull()
})

test('a deadline passes by the clock, also when its timer comes early', () => {
  const passed = vi.fn()
  atDeadline(deviceStart + 2000, passed)
  // The clock goes back by 5 ms after the timer was set, so after 2000 ms it reads 1995. The
  // callback must wait for the remaining 5.
  vi.setSystemTime(deviceStart - 5)
  vi.advanceTimersByTime(2000)
  expect(passed).not.toHaveBeenCalled()
  vi.advanceTimersByTime(5)
  expect(passed).toHaveBeenCalledOnce()
})
