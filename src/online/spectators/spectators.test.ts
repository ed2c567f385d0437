/*
 * Covers the people who watch a table: how they are named, which requests a player sees, which
 * seat names a watcher gets and when a watch ends. Time is faked, so the heartbeats of minutes run
 * at once.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { keepWatching } from './heartbeat'
import { tableSpectators, watchersLabel, withWatcherSeats } from './watchers'

beforeEach(() => vi.useFakeTimers())
afterEach(() => vi.useRealTimers())

const player = (name: string) => ({ id: name, username: name, displayName: name, avatarColor: 'bg-red' })
/**
 * The name also serves as the id, so two rows for Nour stand for the same watcher. `change` comes
 * last and can override any field.
 */
const row = (spectator: string, change = {}) => ({
  id: spectator,
  roomId: 'room',
  status: 'approved' as const,
  expiresAt: '2026-03-20T13:00:00Z',
  spectator: player(spectator),
  target: player('Amira'),
  ...change,
})

test('each watcher is named once', () => {
  expect(watchersLabel([row('Nour'), row('Nour')])).toBe('Nour is watching')
  expect(watchersLabel([row('Nour'), row('Ines')])).toBe('Nour and Ines are watching')
  // Two names are spelled out and the rest are counted, so three watchers leave "1 more".
  expect(watchersLabel([row('Nour'), row('Ines'), row('Mehdi')])).toBe('Nour, Ines and 1 more are watching')
  expect(watchersLabel([])).toBe('')
})

test('a player answers the requests that are theirs and still open', () => {
  const pending = { status: 'pending' as const }
  const mine = row('Nour', pending)
  const watching = row('Hatem')
  const rows = [
    mine,
    row('Ines', { ...pending, target: player('Youssef') }),
    row('Mehdi', { ...pending, expiresAt: '2026-03-20T12:00:00Z' }),
    row('Salma', { expired: true }),
    watching,
  ]
  // Exactly the moment at which Mehdi's request expires, so it already counts as closed. Ines asks
  // another player and Salma's row is marked as expired, which leaves one pending request and one
  // watcher.
  const now = Date.parse('2026-03-20T12:00:00Z')
  expect(tableSpectators(rows, 'Amira', now)).toEqual({ pending: [mine], watching: [watching] })
})

const seat = (seatIndex: number, userId: string | null, displayName: string) => ({
  seatIndex,
  userId,
  displayName,
  avatarColor: 'bg-red',
  avatarUrl: null,
})

test('a watcher learns the players’ names, and an unchanged room stays the same', () => {
  type Room = Parameters<typeof withWatcherSeats>[0]
  const room = { seats: [seat(0, 'a', 'Player A1'), seat(1, null, 'Bot Sami')] } as unknown as Room
  // Seat 1 has no user in the room, so its name there stays although the request offers
  // "Somebody".
  const seats = [seat(0, null, 'Amira'), seat(1, null, 'Somebody')]
  const seen = withWatcherSeats(room, [row('Ines'), row('Nour', { seats })])
  expect(seen.seats.map(({ displayName }) => displayName)).toEqual(['Amira', 'Bot Sami'])
  // The names are already filled in, so the second pass has to return the very same object.
  expect(withWatcherSeats(seen, [row('Nour', { seats })])).toBe(seen)
})

test('a watch ends when the server says so, not when the network fails', async () => {
  const beat = vi.fn<() => Promise<boolean>>().mockRejectedValue(new Error('No connection.'))
  const onEnded = vi.fn()
  const stop = keepWatching({ beat, onEnded, onForeground: () => () => {} })
  // One heartbeat goes out at once and three more after 20, 40 and 60 seconds, which makes 4. All
  // are rejected, and a rejection counts as still alive.
  await vi.advanceTimersByTimeAsync(60_000)
  expect(beat).toHaveBeenCalledTimes(4)
  expect(onEnded).not.toHaveBeenCalled()
  beat.mockResolvedValue(false)
  // The fifth heartbeat, at 80 seconds, is the first one answered with false.
  await vi.advanceTimersByTimeAsync(20_000)
  expect(onEnded).toHaveBeenCalledTimes(1)
  // onEnded does not stop the timer by itself. Only this call does, so another minute leaves the
  // count at 5.
  stop()
  await vi.advanceTimersByTimeAsync(60_000)
  expect(beat).toHaveBeenCalledTimes(5)
})
