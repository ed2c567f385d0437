/*
 * Builds a three-seat table where a Wild +4 lies on a draw two, with six cards pending, and runs
 * both answers to it through respondUnoDrawFour. A challenge settles the cards at once, against
 * whichever side was wrong. Accepting settles them only when the seat holds nothing to stack.
 */
import { expect, test } from 'vitest'
import { drawUnoTurn } from './draw'
import { respondUnoDrawFour } from './drawFour'
import { playUnoCard } from './play'
import { noon, position, steady } from './testPosition'

const chance = { random: steady, now: noon }

/** Seat 0 plays a draw two, and seat 1 puts a Wild +4 on it. */
function stackDrawFour(secondHand: string, thirdHand = 'blue-1 blue-2 blue-3') {
  const hands = ['red-draw2 red-1 red-2', secondHand, thirdHand]
  const match = position({ hands, top: 'red-9', rules: { stacking: 'mixed' } })
  const pending = playUnoCard(match, { seat: 0, cardId: 'red-draw2-0', ...chance })
  expect(pending).toMatchObject({ turnSeat: 1, turnStep: 'act', pendingDraw: 2 })
  return playUnoCard(pending, { seat: 1, cardId: 'wild-wild4-0', chosenColor: 'green', ...chance })
}

test.each([
  {
    second: 'wild4 blue-5 gold-5',
    legal: true,
    sizes: [2, 2, 11],
    turnSeat: 0,
    outcome: 'challenge_failed',
    loser: 2,
    drawCount: 8,
  },
  {
    second: 'wild4 red-5 gold-5',
    legal: false,
    sizes: [2, 8, 3],
    turnSeat: 2,
    outcome: 'challenge_success',
    loser: 1,
    drawCount: 6,
  },
])('a Wild +4 on a draw two, challenged, legal $legal: seat $loser draws $drawCount', row => {
  const { drawCount, loser, outcome, second, sizes, turnSeat } = row
  // Red was active when the +4 was laid, so red-5 in seat 1's hand makes it illegal: seat 1 goes
  // from 2 to 2 + 6 = 8 cards and seat 2 keeps the turn. Without a red card there, seat 2 goes
  // from 3 to 3 + 6 + 2 = 11 and the turn moves to seat 0.
  const next = respondUnoDrawFour(stackDrawFour(second), 2, true, steady, noon)
  expect(Object.values(next.hands).map(hand => hand.length)).toEqual(sizes)
  expect(next).toMatchObject({
    turnSeat,
    turnStep: 'act',
    pendingDraw: 0,
    pendingDrawFour: null,
    activeColor: 'green',
  })
  expect(next.lastAction).toMatchObject({
    kind: 'challenge',
    effects: [outcome, 'penalty'],
    targetSeat: loser,
    drawCount,
  })
})

test('accepting means drawing, unless the seat has a draw card to put on top', () => {
  const taken = respondUnoDrawFour(stackDrawFour('wild4 blue-5 gold-5'), 2, false, steady, noon)
  expect(taken).toMatchObject({
    turnSeat: 0,
    pendingDraw: 0,
    lastAction: { kind: 'draw', drawCount: 6, effects: ['penalty'] },
  })
  expect(taken.hands[2]).toHaveLength(9)

  const answered = stackDrawFour('wild4 blue-5 gold-5', 'blue-draw2 blue-2 blue-3')
  // The refusal comes before the match is copied, so the same position can serve the next call.
  expect(() => respondUnoDrawFour(answered, 1, false, steady, noon)).toThrow(
    'There is no Draw Four response for you.',
  )
  const held = respondUnoDrawFour(answered, 2, false, steady, noon)
  expect(held).toMatchObject({
    turnSeat: 2,
    turnStep: 'act',
    pendingDraw: 6,
    lastAction: { kind: 'challenge', effects: [] },
  })
  // Mixed stacking lets blue-draw2 go on the +4, so accepting left the six pending. Drawing
  // instead of stacking takes them now: 3 + 6 = 9.
  expect(drawUnoTurn(held, 2, steady, noon).hands[2]).toHaveLength(9)
})
