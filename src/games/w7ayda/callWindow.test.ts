/*
 * Checks the time limits of the catch window from one shared position, in which seat 0 has played
 * down to a single card without a call. Catching and resolving work on clones, so both tests can
 * start from the same match.
 */
import { expect, test } from 'vitest'
import { catchUnoCall, resolveUnoWindow } from './callWindow'
import { unoTurnDueAt } from './match'
import { playUnoCard } from './play'
import { after, noon, position, steady } from './testPosition'

const match = position({ hands: ['red-5 red-1', 'blue-1', 'gold-1'], top: 'red-9' })
const missed = playUnoCard(match, { seat: 0, cardId: 'red-number-5-0', random: steady, now: noon })

test('a catch counts until a second after the window', () => {
  const caught = catchUnoCall(missed, 2, steady, after(4000))
  expect(caught).toMatchObject({
    turnSeat: 1,
    turnStep: 'act',
    unoWindow: null,
    turnExpiresAt: after(4000 + 15_000),
    lastAction: {
      kind: 'catch',
      actorSeat: 2,
      targetSeat: 0,
      drawCount: 2,
      effects: ['w7ayda_caught', 'penalty'],
    },
  })
  expect(caught.hands[0]).toHaveLength(3)
  // Three seconds of window and one of grace make 4000 ms, which still counts; one millisecond
  // more is too late.
  expect(() => catchUnoCall(missed, 2, steady, after(4001))).toThrow('The W7ayda catch window has closed.')
  expect(() => catchUnoCall(missed, 0, steady, noon)).toThrow('That W7ayda call cannot be caught.')
  // Seat 7 is not at this table, and the seat that missed its call cannot catch itself.
  expect(() => catchUnoCall(missed, 7, steady, noon)).toThrow('That W7ayda call cannot be caught.')
  expect(() => catchUnoCall(caught, 2, steady, noon)).toThrow('That W7ayda call cannot be caught.')
})

test('the window closes at its end, not before', () => {
  expect(unoTurnDueAt(missed)).toBe(Date.parse(after(3000)))
  expect(() => resolveUnoWindow(missed, after(2999))).toThrow('The W7ayda catch window is still open.')
  const closed = resolveUnoWindow(missed, after(3000))
  // Closing records no action of its own, so the last action is still the play.
  expect(closed).toMatchObject({ turnSeat: 1, turnStep: 'act', version: 2, lastAction: missed.lastAction })
  expect(() => resolveUnoWindow(closed, after(3000))).toThrow('There is no W7ayda call to resolve.')
})
