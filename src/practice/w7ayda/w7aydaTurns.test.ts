/*
 * Checks the practice table around the bots: who acts in a call window, what happens when a turn
 * runs out, how the clock restarts and how a match is dealt. The rules module plays the cards, and
 * the turn functions get the resulting match with an explicit time, so no test waits for a real
 * clock. A null result means that there is nothing to do yet.
 */
import { expect, test } from 'vitest'
import { seededRandom } from '@/games/seededRandom'
import { playUnoCard } from '@/games/w7ayda/play'
import { after, noon, position } from '@/games/w7ayda/testPosition'
import { createPracticeRoom } from '../practiceRoom'
import {
  createW7aydaPracticeMatch,
  playW7aydaBotStep,
  playW7aydaTimedOutTurn,
  refreshW7aydaClock,
  w7aydaBotTurnKey,
  w7aydaTimeoutNotice,
} from './w7aydaTurns'

const player = { id: 'me', displayName: 'Amira', avatarColor: 'bg-red', avatarUrl: null }
const roomWith = (rules: object) =>
  createPracticeRoom({ game: 'w7ayda', player, players: 3, rules: { ...rules } })
const room = roomWith({})
/**
 * One random source is shared by the tests, so they check kinds of action and hand sizes and not
 * which cards are drawn.
 */
const bot = { difficulty: 'hard', random: seededRandom(1) } as const

test('a player who forgets the call is caught by the first bot', () => {
  const match = position({ hands: ['red-5 blue-6', 'gold-1 gold-2', 'gold-3 gold-4'], top: 'red-9' })
  const played = playUnoCard(match, { seat: 0, cardId: 'red-number-5-0', random: bot.random, now: noon })
  // The turn has already moved to seat 1 while the window is open, and the key shows that seat
  // with the move count of 12.
  expect(w7aydaBotTurnKey(played, 12, room)).toBe('12:1:w7ayda_window')

  const caught = playW7aydaBotStep({ ...bot, match: played, now: after(2000), room })
  expect(caught?.lastAction).toMatchObject({ kind: 'catch', actorSeat: 1, targetSeat: 0 })
  expect(caught?.hands[0]).toHaveLength(3)

  // The window ends at exactly 3000 ms: at 2999 the others may still catch, so the timeout does
  // nothing.
  expect(playW7aydaTimedOutTurn({ ...bot, match: played, now: after(2999) }, 0)).toBeNull()
  const over = playW7aydaTimedOutTurn({ ...bot, match: played, now: after(3000) }, 0)!
  expect(over).toMatchObject({ turnStep: 'act', unoWindow: null })
  // Nobody's turn was played here, so the player gets no notice.
  expect(w7aydaTimeoutNotice(over, played)).toBe('')
})

test('the player is played for once the time is up, and never before their turn', () => {
  const match = position({ hands: ['red-5 red-6 red-7', 'gold-1', 'gold-2'], top: 'red-9' })
  // An ordinary turn is played whatever the time given, even at noon. Deciding that time is up is
  // the caller's job.
  const next = playW7aydaTimedOutTurn({ ...bot, match, now: noon }, 0)!
  expect(next.lastAction).toMatchObject({ kind: 'play', actorSeat: 0 })
  expect(w7aydaTimeoutNotice(next, match)).toBe('Time ran out, so your turn was played for you.')
  expect(playW7aydaTimedOutTurn({ ...bot, match: { ...match, turnSeat: 1 }, now: noon }, 0)).toBeNull()
})

test('a game that goes on has a whole turn ahead, or the rest of its call window', () => {
  const unoWindow = { playerSeat: 0, nextSeat: 1, nextStep: 'act', expiresAt: after(3000) } as const
  const match = position({ hands: ['red-5', 'gold-1', ''], top: 'red-9', rules: { turnSeconds: 15 } })
  const later = Date.parse(noon) + 60_000
  // The full turn counts from the later time: 60 s + 15 s = 75 s after noon.
  expect(refreshW7aydaClock(match, later).turnExpiresAt).toBe(after(75_000))
  const open = { ...match, turnStep: 'w7ayda_window', unoWindow } as const
  // The window keeps its end at 3 s although the clock restarts at 60 s, so nobody gains time to
  // catch.
  expect(refreshW7aydaClock(open, later).turnExpiresAt).toBe(after(3000))
})

test('a table with senseless rules is dealt with the café cards and no clock', () => {
  // One bad value makes the whole rule set fail its check, and the fallback replaces all of it.
  // Its zero turn seconds leave the match without an expiry.
  const { rules, turnExpiresAt } = createW7aydaPracticeMatch(roomWith({ target: 'moon' }), bot.random, noon)
  expect(rules).toMatchObject({ specialPack: true, turnSeconds: 0, target: 'round' })
  expect(turnExpiresAt).toBeNull()
})
