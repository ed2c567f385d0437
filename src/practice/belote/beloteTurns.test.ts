/*
 * Checks the automatic move for a player whose time has run out, in bidding, after a contre and in
 * card play, and the new expiry given to a resumed match.
 */
import { expect, test } from 'vitest'
import { dealt, inPlay, matchOf, noon, say } from '@/games/belote/testPosition'
import { playBeloteTimedOutTurn, refreshBeloteClock } from './beloteTurns'

const turn = { difficulty: 'easy', random: () => 0.99, now: noon } as const

test('a player whose time is up plays on like a bot, and only on their own turn', () => {
  const bidding = matchOf(say(dealt({}), '1 pass, 2 pass, 3 100h'))
  expect(playBeloteTimedOutTurn({ ...turn, match: bidding }, 1)).toBeNull()
  expect(matchOf(playBeloteTimedOutTurn({ ...turn, match: bidding }, 0)!).lastAction?.events).toEqual([
    'pass',
  ])

  // Seat 1's contre has already doubled seat 0's 100h; the automatic answer leaves the multiplier
  // at 2.
  const contred = matchOf(say(dealt({}), '1 pass, 2 pass, 3 pass, 0 100h, 1 contre'))
  expect(matchOf(playBeloteTimedOutTurn({ ...turn, match: contred }, 0)!).contract?.multiplier).toBe(2)

  // A spade was laid, so seat 0 has to follow with s-A and cannot throw h-7.
  const playing = inPlay({ hands: ['h-7 s-A', 's-7', 's-8', 's-9'], turn: 0, laid: 's-R' })
  expect(matchOf(playBeloteTimedOutTurn({ ...turn, match: playing }, 0)!).lastAction?.cardId).toBe('s-A')
})

test('a turn that is resumed has its whole time, where there is a clock', () => {
  const match = dealt({})
  const later = Date.parse(noon) + 60_000
  // Resuming at 12:01:00 with 30 seconds a turn gives 12:01:30, while updatedAt stays at noon.
  expect(refreshBeloteClock(match, later)).toMatchObject({
    turnExpiresAt: '2026-03-20T12:01:30.000Z',
    updatedAt: noon,
  })
  expect(refreshBeloteClock({ ...match, turnDurationSeconds: 0 }, later).turnExpiresAt).toBeNull()
})
