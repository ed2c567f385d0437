/*
 * Checks what a snapshot hides from another player and that it still suffices for the viewer's own
 * moves.
 */
import { expect, test } from 'vitest'
import { isUnoCardPlayable } from './legalCards'
import { toUnoPlayerSnapshot } from './playerSnapshot'
import { position } from './testPosition'

test('a player sees no card of the others, and nothing that tells of one', () => {
  const match = position({
    hands: ['red-5 blue-6', 'gold-1 gold-2'],
    top: 'red-9',
    turnStep: 'play_drawn_optional',
    drawnCardId: 'red-number-5-0',
    pendingDrawFour: { actorSeat: 1, challengerSeat: 0, wasLegal: true },
  })
  const other = toUnoPlayerSnapshot(match, 1)
  // 107 is the pack of 112 less four cards in hand and the top card.
  expect(other).toMatchObject({ handCounts: { 0: 2, 1: 2 }, drawCount: 107, drawnCardId: null })
  expect(other.hands[0]).toEqual([{ id: 'hidden' }, { id: 'hidden' }])
  // Without wasLegal, which would reveal whether seat 1 had held the active colour.
  expect(other.pendingDrawFour).toEqual({ actorSeat: 1, challengerSeat: 0 })
  expect(other).not.toHaveProperty('drawPile')

  const own = toUnoPlayerSnapshot(match, 0)
  expect(match.hands[0].map(card => isUnoCardPlayable(own, card, 0))).toEqual([true, false])
})
