/*
 * Checks when a phone asks for a bot's catch and how that request is timed. The first test covers
 * who is there to catch; the second drives the retry loop with fake timers through refusals, a
 * success and a stop.
 */
import { afterEach, expect, test, vi } from 'vitest'
import { createPracticeRoom } from '@/practice/practiceRoom'
import { toUnoPlayerSnapshot } from '../playerSnapshot'
import { after, position } from '../testPosition'
import { startBotCatch, w7aydaBotCatchRequest } from './botCatch'

afterEach(() => vi.useRealTimers())

const player = { id: 'me', displayName: 'Amira', avatarColor: 'bg-red', avatarUrl: null }

test.each([
  { exposed: 0, players: 2, asks: true },
  // The only bot can't catch itself.
  { exposed: 1, players: 2, asks: false },
  { exposed: 1, players: 3, asks: true },
])('of $players players, seat $exposed missed the call', ({ asks, exposed, players }) => {
  // Seat 0 is the player and bots fill the other seats, so with three players and seat 1 exposed,
  // seat 2 is left to catch.
  const room = createPracticeRoom({ game: 'w7ayda', player, players, rules: {} })
  const unoWindow = { playerSeat: exposed, nextSeat: 0, nextStep: 'act', expiresAt: after(3000) } as const
  const hands = Array.from({ length: players }, () => '')
  const open = position({ hands, top: 'red-9', version: 12, turnStep: 'w7ayda_window', unoWindow })
  const request = { action: 'catch-as-bot', body: { matchVersion: 12 } }
  expect(w7aydaBotCatchRequest(toUnoPlayerSnapshot(open, 0), room)).toEqual(asks ? request : null)
})

test('a catch waits a moment, and then for its turn to be sent', () => {
  vi.useFakeTimers()
  const send = vi.fn().mockReturnValueOnce(false).mockReturnValueOnce(false).mockReturnValue(true)
  startBotCatch(send)
  vi.advanceTimersByTime(699)
  expect(send).not.toHaveBeenCalled()
  // By 1000 ms the first try at 700 and the retry 300 later have both been refused. The try at
  // 1300 succeeds, and no timer follows it.
  vi.advanceTimersByTime(301)
  expect(send).toHaveBeenCalledTimes(2)
  vi.advanceTimersByTime(10_000)
  expect(send).toHaveBeenCalledTimes(3)

  const stop = startBotCatch(send)
  stop()
  vi.advanceTimersByTime(10_000)
  expect(send).toHaveBeenCalledTimes(3)
})
