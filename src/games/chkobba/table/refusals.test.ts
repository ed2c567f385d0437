/*
 * Plays refused moves through the real engine and checks the sentence the player gets to read. The
 * refusals are matched by their wording, so these tests break when an engine sentence changes and
 * its pattern doesn't. A step that unexpectedly succeeds yields false instead of a text, and fails
 * as well.
 */
import { expect, test } from 'vitest'
import { applyChkobbaMove } from '../moves'
import { applyChkobbaOpeningDecision } from '../opening'
import { createNextChkobbaRound } from '../rounds'
import { chkobbaRoom, noon, position } from '../testPosition'
import { chkobbaRefusal } from './refusals'

const room = chkobbaRoom(2)
/**
 * The table serves two refusals: 5d equals the rank of 5h, though 2 + 3 makes five too, and the
 * king counts ten, which is 5 + 2 + 3.
 */
const match = position({ hands: ['5h Kc', '4d'], table: '5d 2c 3s' })

test.each([
  { seatIndex: 1, play: ['4d'], says: 'Wait for your turn.' },
  { play: ['4d'], says: 'That card is no longer in your hand.' },
  { play: ['5h', 'Jd'], says: 'The table changed. Choose the cards again.' },
  { play: ['5h', '2c', '3s'], says: 'A matching rank is on the table; take it first.' },
  { play: ['Kc'], says: 'A capture is available; you must take it.' },
  { play: ['Kc', '2c'], says: 'That selection cannot make a valid capture.' },
])('playing $play: "$says"', ({ seatIndex = 0, play: [cardId, ...captureIds], says }) => {
  const step = applyChkobbaMove({ match, room, seatIndex, cardId, captureIds, now: noon })
  expect(!step.ok && chkobbaRefusal(step.message)).toBe(says)
})

// The engine's sentence also speaks of an opening card, but must not be caught by the pattern that
// tells a player to decide first.
test('a decision on the first card that comes too late is not asked for once more', () => {
  const decision = { match, room, seatIndex: 0, decision: 'keep', random: Math.random, now: noon } as const
  const step = applyChkobbaOpeningDecision(decision)
  expect(!step.ok && chkobbaRefusal(step.message)).toBe('There is no opening card to decide on.')
})

// No pattern fits this sentence, so it falls through unchanged.
test('a refusal that no player can bring about is shown as it comes', () => {
  const step = createNextChkobbaRound(match, room, Math.random, noon)
  expect(!step.ok && chkobbaRefusal(step.message)).toBe('This round is not ready to reset.')
})
