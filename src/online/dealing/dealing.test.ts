/*
 * Checks who deals at a table without a match, and how often the two dealers send their request.
 * The dealers run on fake timers, which also stand in for `Date.now()`, so each wait is exact and
 * takes no real time.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { dealState } from '../dealState'
import { createAutoDeal, createSteadyDeal } from './autoDeal'

beforeEach(() => vi.useFakeTimers())
afterEach(() => vi.useRealTimers())

const guest = {
  hasMatch: false,
  settled: true,
  roomPlaying: true,
  seated: true,
  canControl: true,
  matchmade: false,
  isHost: false,
  hostName: 'Amira',
}
const host = { ...guest, isHost: true }
const stranger = { ...guest, matchmade: true }

const auto = { kind: 'auto' }
const button = { kind: 'button' }
const pressed = { kind: 'button', auto: true }
const waiting = { kind: 'button', auto: false }

// Each `deals` list follows the order of `games` in the test body: belote, chkobba, rami, w7ayda.
test.each([
  { at: 'a friends’ table, the host', table: host, deals: [auto, button, button, button] },
  {
    at: 'a friends’ table, a guest',
    table: guest,
    deals: [auto, button, button, { kind: 'host', hostName: 'Amira' }],
  },
  { at: 'a quick match', table: stranger, deals: [auto, pressed, pressed, pressed] },
  {
    at: 'a quick match, from a seat that a bot holds',
    table: { ...stranger, canControl: false },
    deals: [auto, waiting, waiting, waiting],
  },
])('$at: who deals', ({ table, deals }) => {
  const games = ['belote', 'chkobba', 'rami', 'w7ayda'] as const
  expect(games.map(game => dealState({ ...table, game }))).toEqual(deals)
  // Any one of these changes is enough to stop the dealing, even for belote, which otherwise gives
  // `auto`.
  for (const change of [{ hasMatch: true }, { settled: false }, { roomPlaying: false }, { seated: false }]) {
    expect(dealState({ ...table, game: 'belote', ...change })).toEqual({ kind: 'none' })
  }
})

test('the button is pressed three times in all, however often the table changes', () => {
  const deal = vi.fn()
  const dealer = createAutoDeal(deal)
  dealer.start()
  dealer.start()
  expect(deal).toHaveBeenCalledTimes(1)
  vi.advanceTimersByTime(4_000)
  dealer.stop()
  vi.advanceTimersByTime(20_000)
  // One request at the start and one at 4 s; the stopped timer adds none.
  expect(deal).toHaveBeenCalledTimes(2)
  dealer.start()
  vi.advanceTimersByTime(20_000)
  dealer.start()
  // The restart sends the third at once and uses up the attempts, so the last `start` does
  // nothing.
  expect(deal).toHaveBeenCalledTimes(3)
})

test('a table that deals by itself tries every five seconds, also when it was stopped in between', () => {
  const deal = vi.fn()
  const dealer = createSteadyDeal(deal)
  dealer.start()
  vi.advanceTimersByTime(3_000)
  dealer.stop()
  dealer.start()
  expect(deal).toHaveBeenCalledTimes(1)
  vi.advanceTimersByTime(12_000)
  dealer.stop()
  vi.advanceTimersByTime(60_000)
  // Requests go out at 0, 5, 10 and 15 s. The restart at 3 s sends nothing, as the pause is still
  // running.
  expect(deal).toHaveBeenCalledTimes(4)
})
