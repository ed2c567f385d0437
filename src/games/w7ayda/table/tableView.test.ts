/*
 * Runs whole positions through the real snapshot and the real view builder, then checks what the
 * viewer in seat 0 would see. Each test names only what matters to it: the position helper takes
 * the cards and the state of the match, and the local helper fills in the inputs that belong to
 * the screen, such as a pending move or an open choice.
 */
import { expect, test } from 'vitest'
import { createPracticeRoom } from '@/practice/practiceRoom'
import type { UnoMatch } from '../match'
import { toUnoPlayerSnapshot } from '../playerSnapshot'
import { after, noon, position } from '../testPosition'
import { w7aydaSeatsAround } from './seatView'
import { buildW7aydaTableView } from './tableView'

const player = { id: 'me', displayName: 'Amira', avatarColor: 'bg-red', avatarUrl: null }

type Asked = Partial<Parameters<typeof buildW7aydaTableView>[0]>

/**
 * The snapshot is taken for seat 0, and the room gets as many seats as the match so that each seat
 * index finds its player. Whatever is asked for is spread last and overrides the defaults.
 */
function view(match: UnoMatch, asked: Asked = {}) {
  const room = createPracticeRoom({ game: 'w7ayda', player, players: match.seats.length, rules: {} })
  // Seat 1 gets a fixed name because the coach, the prompt and the result all print it.
  room.seats[1].displayName = 'Sami'
  return buildW7aydaTableView({
    armed: false,
    busy: false,
    celebrating: false,
    choice: null,
    localUserId: 'me',
    notice: null,
    room,
    snapshot: toUnoPlayerSnapshot(match, 0),
    subtitle: '',
    ...asked,
  })
}

const owed = { pendingDraw: 4, pendingDrawKind: 'wild4' } as const
/**
 * The id is that of the blue-5 in the row which uses it, so only that card may be played.
 */
const drawn = { turnStep: 'play_drawn_optional', drawnCardId: 'blue-number-5-0' } as const

// States are listed in the order of the hand. The top card is a red 9 throughout, so red-1 fits by
// colour, blue-9 by number and wild4 without either.
test.each([
  {
    why: 'colour, number or no colour',
    hand: 'red-1 blue-9 blue-5 wild4',
    states: 'playable playable unavailable playable',
    coach: 'Choose one of the highlighted cards, or draw.',
  },
  { why: 'nothing fits', hand: 'blue-5', states: 'unavailable', coach: 'No card fits. Draw from the stock.' },
  {
    why: 'only the same draw card is stacked',
    hand: 'wild4 red-draw2 red-1',
    rules: { stacking: 'same' } as const,
    table: owed,
    states: 'stack unavailable unavailable',
    coach: 'Take 4 cards or stack a highlighted penalty card.',
  },
  {
    why: 'any draw card is stacked',
    hand: 'wild4 red-draw2 red-1',
    rules: { stacking: 'mixed' } as const,
    table: owed,
    states: 'stack stack unavailable',
  },
  {
    why: 'only the drawn card',
    hand: 'red-1 blue-5 red-2',
    table: drawn,
    states: 'unavailable required unavailable',
    coach: 'Play the marked card, or pass.',
  },
  {
    why: 'the top card over again jumps in',
    hand: 'red-9 blue-9 red-2',
    rules: { jumpIn: true },
    table: { turnSeat: 1 },
    states: 'jump unavailable unavailable',
    coach: 'Jump in with a highlighted card, or wait for your turn.',
  },
  {
    why: 'with two cards, the call comes first',
    hand: 'red-9 blue-9',
    rules: { jumpIn: true },
    table: { turnSeat: 1 },
    states: 'jump unavailable',
    coach: 'Arm W7ayda, then play a highlighted card.',
  },
  {
    why: 'the others play',
    hand: 'red-1 red-2',
    table: { turnSeat: 1 },
    states: 'unavailable unavailable',
    coach: 'Watch the table, Sami is playing.',
  },
])('the hand: $why', ({ hand, rules, states, coach, table }) => {
  const match = position({ hands: [hand, 'gold-1 gold-2'], top: 'red-9', rules, ...table })
  const { hand: cards, coach: shown } = view(match)
  expect(cards.map(({ state }) => state).join(' ')).toBe(states)
  // A row without a coach text checks the card states alone.
  if (coach) expect(shown?.text).toBe(coach)
})

test('a player whose seat a bot holds can do nothing', () => {
  const match = position({ hands: ['red-1 red-2', 'gold-1'], top: 'red-9' })
  const { call, stock } = view(match)
  expect([call.enabled, stock.enabled]).toEqual([true, true])
  // Busy also puts out a call that was armed beforehand.
  const held = view(match, { armed: true, busy: true })
  expect([held.call.enabled, held.call.armed, held.stock.enabled]).toEqual([false, false, false])
})

test('a missed call: the others are asked to catch, and who missed it is warned', () => {
  const unoWindow = { playerSeat: 1, nextSeat: 0, nextStep: 'act', expiresAt: after(3000) } as const
  const open = { turnStep: 'w7ayda_window', turnExpiresAt: after(3000) } as const
  const match = position({ hands: ['red-1', 'gold-1', ''], top: 'red-9', ...open, unoWindow })
  const seen = view(match)
  expect(seen.prompt).toMatchObject({ kind: 'catch', title: 'Sami missed W7ayda. Catch them now!' })
  // The opponents are seats 1 and 2, in that order, and only seat 1 missed the call.
  expect(seen.opponents.map(seat => seat.exposed)).toEqual([true, false])
  // The clock names the seat whose turn it is, not the one that can be caught, and lasts for the
  // call window instead of a turn.
  expect(seen.timer).toEqual({ seatIndex: 0, durationSeconds: 3, expiresAt: after(3000) })

  // With the window turned on the viewer, the same position warns instead of asking for a catch.
  const own = view({ ...match, unoWindow: { ...unoWindow, playerSeat: 0, nextSeat: 1 } })
  expect(own.prompt?.kind).toBe('exposed')
})

test('without a turn timer only a bot that took a seat over seems to have a clock', () => {
  const clock = { turnExpiresAt: after(1000), updatedAt: noon, turnSeat: 1 }
  const match = position({ hands: ['red-1', 'gold-1'], top: 'red-9', rules: { turnSeconds: 0 }, ...clock })
  // A turn length of 0 means no timer, so the 20 seconds are the stand-by length for a bot's seat.
  expect(view(match).timer).toMatchObject({ durationSeconds: 20, seatIndex: 1 })
  // Seat 0 is the viewer, who does not show as a bot, so the same expiry yields no clock.
  expect(view({ ...match, turnSeat: 0 }).timer).toBeNull()
})

test('a café card asks for a colour and a player before it can be played', () => {
  const match = position({ hands: ['baddel red-1', 'gold-1', 'gold-2'], top: 'red-9' })
  const asked = { cardId: match.hands[0][0].id, color: 'blue', targetSeat: null } as const
  // A colour alone is not enough; the choice is ready only once a player is picked too.
  expect(view(match, { choice: asked }).choice).toMatchObject({ needsColor: true, ready: false })
  const whole = view(match, { choice: { ...asked, targetSeat: 2 } }).choice
  expect(whole?.ready).toBe(true)
  // The targets are seats 1 and 2, without the viewer.
  expect(whole?.targets.map(seat => seat.selected)).toEqual([false, true])
})

test('the result ranks by score, then by seat, and waits for the cheer', () => {
  const match = position({
    hands: ['red-1', '', 'gold-2'],
    top: 'red-9',
    status: 'round_complete',
    rules: { target: 250 },
    scores: { 0: 40, 1: 40, 2: 90 },
    roundResult: { winnerSeat: 1, points: 1, scores: {} },
  })
  // The round is over, yet the result is held back as long as the cheer lasts.
  expect(view(match, { celebrating: true }).result).toBeNull()
  const { result } = view(match)
  expect(result).toMatchObject({
    title: 'Sami',
    description: '+1 point this round',
  })
  // Seats 0 and 1 tie on 40, and the lower seat comes first even though seat 1 won the round.
  expect(result?.standings.map(({ score, seat }) => [seat.seatIndex, score])).toEqual([
    [2, '90/250'],
    [0, '40/250'],
    [1, '40/250'],
  ])
})

test('the top bar counts the viewer’s own score towards the target', () => {
  const match = position({
    hands: ['red-1', 'red-2'],
    top: 'red-9',
    rules: { target: 250 },
    scores: { 0: 40, 1: 90 },
  })
  // Only the end is matched: 40 is the viewer's score, and 90 would be the opponent's.
  expect(view(match).targetLabel).toMatch(/ 40\/250$/)
})

test('the others sit clockwise from the left of the viewer', () => {
  // From seat 2 the count goes up to 3 and then starts again at 0. A watcher gets plain seat
  // order.
  expect(w7aydaSeatsAround([0, 1, 2, 3], 2)).toEqual([3, 0, 1])
  expect(w7aydaSeatsAround([3, 1, 0], null)).toEqual([0, 1, 3])
})
