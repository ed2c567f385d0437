/*
 * Plays single cards on small made-up positions and checks the match that playUnoCard returns, or
 * the refusal it throws. Hands are written as short card names, and the play helper lays the first
 * card of a hand for the seat whose turn it is unless a test names another seat or card. Clock and
 * randomness are fixed, so deadlines and action records can be compared exactly. The tables cover
 * refusals, turn order and jumping in; the single tests cover swaps, the last card and the call
 * window.
 */
import { expect, test } from 'vitest'
import type { UnoMatch } from './match'
import { playUnoCard, type UnoPlayInput } from './play'
import { after, names, noon, position, steady } from './testPosition'

const chance = { random: steady, now: noon }

/** Plays the first card of the hand. */
const play = (match: UnoMatch, choices: Partial<UnoPlayInput> = {}, seat = match.turnSeat) =>
  playUnoCard(match, { seat, cardId: match.hands[seat][0].id, ...choices, ...chance })

const pendingTwo = { pendingDraw: 2, pendingDrawKind: 'draw2' } as const
/**
 * The id is that of the second card in the refusal table's hand, so laying the first one, red-5,
 * is refused although it matches the top card.
 */
const drewSix = { turnStep: 'play_drawn_optional', drawnCardId: 'red-number-6-0' } as const

// The rows follow the order of the checks in findPlayableCard: card in hand, turn, open response,
// playable, colour, target. Two cards are held throughout, because a last card is let through
// before the colour and target checks.
test.each<{ card: string; message: string; given?: Partial<UnoMatch>; choices?: Partial<UnoPlayInput> }>([
  { card: 'red-5', choices: { cardId: 'red-skip-0' }, message: 'That card is not in your hand.' },
  { card: 'red-5', given: { turnSeat: 1 }, message: 'It is not your turn.' },
  { card: 'red-5', given: { turnStep: 'draw4_response' }, message: 'Resolve the current response first.' },
  { card: 'blue-5', message: 'That card cannot be played now.' },
  { card: 'red-5', given: pendingTwo, message: 'That card cannot be played now.' },
  { card: 'wild4', given: pendingTwo, message: 'That card cannot be played now.' },
  { card: 'red-5', given: drewSix, message: 'That card cannot be played now.' },
  { card: 'red-5', given: { status: 'round_complete' }, message: 'That card cannot be played now.' },
  { card: 'wild', message: 'Choose a color.' },
  { card: 'red-7', message: 'Choose another player.' },
  { card: 'red-7', choices: { targetSeat: 0 }, message: 'Choose another player.' },
  { card: 'baddel', choices: { chosenColor: 'red', targetSeat: 2 }, message: 'Choose another player.' },
])('$card with $given $choices is refused: $message', ({ card, choices, given, message }) => {
  // With sevenZero a 7 swaps hands and so needs a target. Stacking 'same' is why even a wild4
  // cannot answer a pending draw2.
  const rules = { stacking: 'same', sevenZero: true } as const
  const match = position({ ...given, hands: [`${card} red-6`, 'red-8'], top: 'red-1', rules })
  // A deep copy, since comparing the match with itself would pass even if a refused play had
  // changed it.
  const before = structuredClone(match)
  expect(() => play(match, choices, 0)).toThrow(expect.objectContaining({ name: 'UnoRuleError', message }))
  expect(match).toEqual(before)
})

// Three cards are held before the play, so two remain and neither a call effect nor a window gets
// in the way. With two players both reverse and skip bring the turn straight back to seat 0.
test.each([
  { card: 'red-reverse', players: 3, turnSeat: 2, effects: ['reverse'] },
  { card: 'red-reverse', players: 2, turnSeat: 0, effects: ['reverse'] },
  { card: 'red-skip', players: 3, turnSeat: 2, effects: ['skip'] },
  { card: 'red-skip', players: 2, turnSeat: 0, effects: ['skip'] },
  { card: 'red-draw2', players: 3, turnSeat: 2, effects: ['penalty'], sizes: [2, 5, 3] },
  { card: 'kahwa', players: 3, turnSeat: 0, effects: ['extra_turn'] },
  { card: 'lamma', players: 3, turnSeat: 1, effects: ['everyone_draws'], sizes: [2, 4, 4] },
  { card: 'red-7', players: 3, turnSeat: 1, effects: [] },
])(
  '$card among $players players gives seat $turnSeat the turn',
  ({ card, players, turnSeat, effects, sizes }) => {
    const others = ['gold-1 gold-2 gold-3', 'blue-1 blue-2 blue-3'].slice(0, players - 1)
    // Every row passes a colour, but it counts just for colourless cards: a card's own colour
    // comes first.
    const next = play(position({ hands: [`${card} red-1 red-2`, ...others], top: 'red-9' }), {
      chosenColor: 'green',
    })
    expect(next).toMatchObject({ turnSeat, turnStep: 'act', pendingDraw: 0, lastAction: { effects } })
    // For red-draw2 seat 1 goes from 3 cards to 5 and loses its turn to seat 2; for lamma both
    // others draw one, 3 to 4.
    expect(Object.values(next.hands).map(hand => hand.length)).toEqual(sizes ?? [2, 3, 3].slice(0, players))
  },
)

test('an extra turn after a drawn card is a turn like any other', () => {
  const drawn = { turnStep: 'play_drawn_required', drawnCardId: 'wild-kahwa-0' } as const
  const next = play(position({ hands: ['kahwa red-1 red-2', 'blue-1'], top: 'red-9', ...drawn }), {
    chosenColor: 'red',
  })
  expect(next).toMatchObject({ turnSeat: 0, turnStep: 'act', drawnCardId: null })
})

const held = ({ hands }: UnoMatch) => Object.values(hands).map(names)

test('hands change places as they are after the card was laid', () => {
  const hands = ['red-7 red-1 red-2', 'blue-1 blue-2 blue-3', 'gold-1 gold-2']
  const rules = { sevenZero: true }
  // Seat 0 lays the 7 first and hands over the two cards left, so the 7 itself does not travel to
  // seat 2.
  const swapped = play(position({ hands, top: 'red-9', rules }), { targetSeat: 2 })
  expect(held(swapped)).toEqual(['gold-1 gold-2', 'blue-1 blue-2 blue-3', 'red-1 red-2'])

  const zero = ['red-0 red-1 red-2', ...hands.slice(1)]
  expect(held(play(position({ hands: zero, top: 'red-9', rules })))).toEqual([
    'gold-1 gold-2',
    'red-1 red-2',
    'blue-1 blue-2 blue-3',
  ])
  // Against the seat order seat 0's cards go to seat 2, seat 1's to seat 0 and seat 2's to seat 1.
  expect(held(play(position({ hands: zero, top: 'red-9', rules, direction: -1 })))).toEqual([
    'blue-1 blue-2 blue-3',
    'gold-1 gold-2',
    'red-1 red-2',
  ])
})

test('the last card wins before it does anything, and needs no colour', () => {
  const match = position({ hands: ['wild4', 'blue-1 blue-2'], top: 'red-9' })
  const end = play(match)
  // No colour was chosen, so the active colour stays as it was. The round ends before the effect
  // is applied, which is why nothing is pending and the turn has not moved.
  expect(end).toMatchObject({ status: 'finished', activeColor: 'red', pendingDraw: 0, turnSeat: 0 })
  expect(end.lastAction).toEqual({
    id: 'match:1:play',
    kind: 'play',
    actorSeat: 0,
    effects: ['round_won'],
    cardId: 'wild-wild4-0',
    at: noon,
  })
  // The very same array: drawing would have put a new one in its place.
  expect(end.hands[1]).toBe(match.hands[1])
})

test.each([
  { card: 'red-5', top: 'red-5', jumps: true },
  { card: 'blue-5', top: 'red-5', jumps: false },
  { card: 'red-skip', top: 'red-skip', jumps: true },
  { card: 'wild', top: 'wild', jumps: false },
  { card: 'red-draw2', top: 'red-draw2', pendingDraw: 2, jumps: false },
  { card: 'red-5', top: 'red-5', rules: { jumpIn: false }, jumps: false },
])('$card on $top out of turn: $jumps', ({ card, jumps, ...given }) => {
  const hands = ['gold-1 gold-2', 'blue-1 blue-2', `${card} red-1 red-2`, 'green-1 green-2']
  // The rules come before the spread, so that the last row can replace them and switch jumping in
  // off.
  const match = position({ rules: { jumpIn: true }, ...given, hands })
  // Play goes on from the seat that jumped in, not from the one whose turn it was: after seat 2
  // comes seat 3, and a skip passes over that one to seat 0.
  if (jumps) expect(play(match, {}, 2).turnSeat).toBe(card === 'red-skip' ? 0 : 3)
  else expect(() => play(match, { chosenColor: 'red' }, 2)).toThrow('It is not your turn.')
})

test('who forgets the call can be caught; the turn waits meanwhile', () => {
  const match = position({ hands: ['red-draw2 red-1', 'blue-1', 'gold-1'], top: 'red-9' })
  expect(play(match, { declaredUno: true })).toMatchObject({
    turnStep: 'act',
    lastAction: { effects: ['penalty', 'w7ayda_called'] },
  })
  // Seat 1 has already drawn its two cards when the window opens. Seat 2 is next, but its turn is
  // kept in nextSeat and nextStep.
  const missed = play(match)
  expect(missed).toMatchObject({
    turnStep: 'w7ayda_window',
    turnExpiresAt: after(3000),
    unoWindow: { playerSeat: 0, nextSeat: 2, nextStep: 'act', expiresAt: after(3000) },
    lastAction: { effects: ['penalty', 'w7ayda_missed'], drawCount: 2 },
  })
})

test('the window judges the hand after a swap, the record the two cards before it', () => {
  const rules = { sevenZero: true }
  // Seat 0 had three cards, so no missed call is recorded, yet the swap leaves it with seat 1's
  // single card and the window opens.
  const gained = play(position({ hands: ['red-7 red-1 red-2', 'blue-1'], top: 'red-9', rules }), {
    targetSeat: 1,
  })
  expect(gained).toMatchObject({ unoWindow: { playerSeat: 0 }, lastAction: { effects: ['swap'] } })
  // The reverse case: one of two cards is laid without a call, which is recorded, but the swap
  // brings two cards and there is nothing to catch.
  const lost = play(position({ hands: ['red-7 red-1', 'blue-1 blue-2'], top: 'red-9', rules }), {
    targetSeat: 1,
  })
  expect(lost).toMatchObject({ unoWindow: null, lastAction: { effects: ['swap', 'w7ayda_missed'] } })
})
