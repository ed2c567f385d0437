/*
 * Checks what a draw leaves behind: whose turn it is, which step follows and what is recorded,
 * under both draw rules, with a pending penalty and with piles running out. Stock strings are
 * drawn from their right end, so "gold-4 red-3" gives red-3 first.
 */
import { expect, test } from 'vitest'
import { drawUnoTurn, passUnoDrawnCard } from './draw'
import { names, noon, position, steady } from './testPosition'

const hands = ['blue-1 blue-2', 'gold-1 gold-2']

test.each([
  {
    stock: 'red-3 gold-4',
    drawRule: 'one',
    turnSeat: 1,
    turnStep: 'act',
    drawCount: 1,
    why: 'it does not match',
  },
  {
    stock: 'gold-4 red-3',
    drawRule: 'one',
    turnSeat: 0,
    turnStep: 'play_drawn_optional',
    drawCount: 1,
    why: 'it may be played',
  },
  {
    stock: 'red-3 gold-4 gold-5',
    drawRule: 'untilPlayable',
    turnSeat: 0,
    turnStep: 'play_drawn_required',
    drawCount: 3,
    why: 'the third matches',
  },
  {
    stock: 'gold-3 gold-4',
    drawRule: 'untilPlayable',
    turnSeat: 1,
    turnStep: 'act',
    drawCount: 2,
    why: 'the piles are empty',
  },
] as const)('a draw by the rule "$drawRule", $why', ({ drawCount, drawRule, stock, turnSeat, turnStep }) => {
  const next = drawUnoTurn(position({ hands, top: 'red-9', stock, rules: { drawRule } }), 0, steady, noon)
  // The turn stays with seat 0 only if the drawn card can be played; otherwise the draw itself
  // passes.
  const effects = turnSeat === 0 ? [] : ['auto_pass']
  expect(next).toMatchObject({ turnSeat, turnStep, lastAction: { kind: 'draw', drawCount, effects } })
  expect(next.drawnCardId).toBe(turnSeat === 0 ? 'red-number-3-0' : null)
  // After a playable draw the seat is still right but the step is not, hence the different
  // message.
  expect(() => drawUnoTurn(next, 0, steady, noon)).toThrow(
    turnSeat === 0 ? 'You cannot draw now.' : 'It is not your turn.',
  )
  if (turnStep === 'play_drawn_required') {
    expect(() => passUnoDrawnCard(next, 0, noon)).toThrow('This drawn card must be played.')
  }
})

test('a drawn card may be kept', () => {
  const drawn = drawUnoTurn(position({ hands, top: 'red-9', stock: 'red-3' }), 0, steady, noon)
  expect(passUnoDrawnCard(drawn, 0, noon)).toMatchObject({
    turnSeat: 1,
    turnStep: 'act',
    drawnCardId: null,
    version: 2,
  })
})

test('an empty draw pile is made of the discard pile, whose top card stays', () => {
  const pending = { pendingDraw: 4, pendingDrawKind: 'draw2' } as const
  const match = position({ hands, top: 'red-4 red-5 red-6 red-draw2', stock: 'gold-9', ...pending })
  const next = drawUnoTurn(match, 0, steady, noon)
  // One card comes from the stock and three from the reshuffled discards, making the four owed;
  // the pattern leaves the order of those three open.
  expect(names(next.hands[0])).toMatch(/^blue-1 blue-2 gold-9( red-[456]){3}$/)
  expect(names(next.discardPile)).toBe('red-draw2')
  expect(next).toMatchObject({ turnSeat: 1, pendingDraw: 0, drawPile: [] })
})

test.each(['one', 'untilPlayable'] as const)(
  'the last two cards do not go round for ever by "%s"',
  drawRule => {
    // The gold reverse would match the red one, yet it is kept, because with an empty stock and
    // two discards the drawn card counts as unplayable. Under "untilPlayable" the next draw finds
    // nothing and ends the loop.
    const match = position({ hands, top: 'gold-reverse red-reverse', stock: '', rules: { drawRule } })
    const next = drawUnoTurn(match, 0, steady, noon)
    expect(names(next.hands[0])).toBe('blue-1 blue-2 gold-reverse')
    expect(next).toMatchObject({ turnSeat: 1, turnStep: 'act', lastAction: { effects: ['auto_pass'] } })
  },
)
