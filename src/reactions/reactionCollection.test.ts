/*
 * Checks the pure helpers around reactions: reading a collection, mapping refusals to known
 * reasons and listing reactions whose seat has no place on the screen.
 */
import { expect, test, vi } from 'vitest'
import { parseReactionCollection, withReaction } from './reactionCollection'
import { purchaseRefusal, reactionRefusal } from './refusals'
import { unplacedReactions } from './unplacedSeats'

// Empty modules are enough here, since these tests neither call the backend nor read a user.
vi.mock('@/core/backendClient', () => ({ backendClient: {} }))
vi.mock('@/core/auth', () => ({}))

test('a collection is in the order of the catalogue, without what this version does not know', () => {
  // 'dragon' is not in the catalogue and falls out, and the second 'sahha' collapses into the
  // first.
  const owned = parseReactionCollection(['aslema', 'sahha', 'sahha', 'dragon'])
  expect(owned).toEqual(['sahha', 'aslema'])
  expect(withReaction(owned, 'yala')).toEqual(['sahha', 'yala', 'aslema'])
  expect(() => parseReactionCollection({ owned: true })).toThrow()
})

test('refusals that are new to this version read as unavailable', () => {
  expect(reactionRefusal({ kind: 'refused', reason: 'not_owned' })).toBe('not_owned')
  expect(reactionRefusal({ kind: 'refused' })).toBe('unavailable')
  expect(reactionRefusal({ kind: 'sent' })).toBeNull()
  // This passes only if normalizeError turns the message into the code INSUFFICIENT_GAME_POINTS.
  expect(purchaseRefusal({ message: 'insufficient_game_points' })).toBe('insufficient')
})

test('reactions of seats without a place, but never the viewer’s own', () => {
  const reaction = { emoji: 'laugh', id: 'a' } as const
  const seats = [{ seatIndex: 3, displayName: 'Nour' }]
  // Seat 0 is the viewer's and seat 1 is drawn, so both are left out. Nobody in the list holds
  // seat 7, hence its null name.
  const shown = { 0: reaction, 1: reaction, 3: reaction, 7: reaction }
  const places = unplacedReactions({ shown, seats, drawn: seat => seat === 1, viewerSeat: 0 })
  expect(places.map(({ seatIndex, name }) => [seatIndex, name])).toEqual([
    [3, 'Nour'],
    [7, null],
  ])
})
