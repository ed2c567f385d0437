/*
 * Drives the bot turn scheduler with fake timers to pin down when a bot moves, which callback it
 * uses and when its timer restarts or ends. The last cases cover the key that identifies a turn.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { createBotTurnScheduler, PRACTICE_BOT_DELAY_MS, practiceBotTurnKey } from './botTurns'

beforeEach(() => void vi.useFakeTimers())
afterEach(() => void vi.useRealTimers())

test('every bot move comes a full beat after the position before it, by the newest play', () => {
  const bots = createBotTurnScheduler()
  const [first, second, third] = [vi.fn(), vi.fn(), vi.fn()]
  bots.update('4:1', first)
  vi.advanceTimersByTime(PRACTICE_BOT_DELAY_MS - 1)
  // The same key keeps the running timer but swaps the callback, so 1 ms later the 2000 ms are up
  // and second runs, not first.
  bots.update('4:1', second)
  vi.advanceTimersByTime(1)
  expect([first.mock.calls.length, second.mock.calls.length]).toEqual([0, 1])

  vi.advanceTimersByTime(500)
  // A new key restarts the wait. The old timer was already 500 ms into its next interval and would
  // have fired after 1500 ms more.
  bots.update('5:1', third)
  vi.advanceTimersByTime(PRACTICE_BOT_DELAY_MS - 1)
  expect(third).not.toHaveBeenCalled()
  // This span reaches the beats at 2000 and 4000 ms; the key has not changed, so the scheduler
  // tries again.
  vi.advanceTimersByTime(1 + PRACTICE_BOT_DELAY_MS)
  // The second beat found the same turn still to be played.
  expect(third).toHaveBeenCalledTimes(2)
  expect(second).toHaveBeenCalledOnce()
})

test('a bot whose table was hidden takes a full beat again when it is back', () => {
  const bots = createBotTurnScheduler()
  const play = vi.fn()
  bots.update('4:1', play)
  vi.advanceTimersByTime(1500)
  // A null key clears the timer, and the 1500 ms already waited do not count when the same key
  // returns.
  bots.update(null, play)
  vi.advanceTimersByTime(10_000)
  bots.update('4:1', play)
  vi.advanceTimersByTime(PRACTICE_BOT_DELAY_MS - 1)
  expect(play).not.toHaveBeenCalled()
  vi.advanceTimersByTime(1)
  expect(play).toHaveBeenCalledOnce()

  bots.stop()
  expect(vi.getTimerCount()).toBe(0)
})

// Seat 0 is a real seat, so the key has to compare with null; a truthiness test would lose 12:0.
test.each([
  { isBotTurn: true, turnSeat: 3, turn: '12:3' },
  { isBotTurn: true, turnSeat: 0, turn: '12:0' },
  { isBotTurn: false, turnSeat: 0, turn: null },
  { isBotTurn: true, turnSeat: null, turn: null },
])('seat $turnSeat to play, a bot there: $isBotTurn', ({ turn, ...position }) => {
  expect(practiceBotTurnKey({ ...position, moveCount: 12 })).toBe(turn)
})
