/*
 * Checks that the four games turn down bad moves with the right message and without touching the
 * match. Each group prepares a position in which a move would be accepted but for one thing, then
 * runs a table of such single faults. Chkobba, Belote and Rami return a refusal as a value,
 * whereas W7ayda throws a rule error, so the last group asserts differently. The frozen input is
 * what proves that nothing was changed, since a write to a frozen object throws in a module.
 */
import { describe, expect, test } from 'vitest'
import * as belote from './belote/testPosition'
import { applyBeloteCardPlay } from './belote/tricks'
import { applyChkobbaMove } from './chkobba/moves'
import { createChkobbaMatch } from './chkobba/rounds'
import * as chkobba from './chkobba/testPosition'
import { deepFreeze } from './deepFreeze'
import { commitRamiTurn } from './rami/commit'
import { drawRamiCard } from './rami/draw'
import * as rami from './rami/testPosition'
import { seededRandom } from './seededRandom'
import { refused } from './stepResult'
import { drawUnoTurn } from './w7ayda/draw'
import { playUnoCard } from './w7ayda/play'
import * as w7ayda from './w7ayda/testPosition'

// Every match here is frozen through and through: a step that changed or replaced any part of it on the way
// to its refusal would throw instead.

const chance = { random: seededRandom(1), now: chkobba.noon }

describe('chkobba refuses, and leaves the match alone:', () => {
  const room = chkobba.chkobbaRoom(2)
  // Seat 0 can take the 5h with its 5d, which is the valid move that the rows below spoil.
  const match = chkobba.position({ hands: ['5d 4d', 'Kh'], table: '5h 2c' })
  const dealt = createChkobbaMatch(room, chance.random, chance.now)
  // Stops at once if the setup fails, and narrows the result so that `dealt.match` can be used.
  if (!dealt.ok) throw new Error(dealt.message)

  // A row lists only what differs from the valid move. The wrong seat also changes the card to Kh,
  // which seat 1 does hold, so the turn is the only thing left to refuse.
  test.each<[string, Partial<Parameters<typeof applyChkobbaMove>[0]>, string]>([
    ['the wrong seat', { seatIndex: 1, cardId: 'Kh' }, 'Wait for your turn.'],
    ['a card not held', { cardId: 'Kh' }, 'That card is not in your hand.'],
    ['a card before the opening', { match: dealt.match, seatIndex: 1 }, 'Decide on your opening card first.'],
    [
      'a card after the round',
      { match: { ...match, status: 'round_complete' } },
      'This round is not accepting moves.',
    ],
    ['no choice of what to take', { captureIds: [] }, 'A capture is available and must be taken.'],
    ["another game's table", { room: { ...room, game: 'rami' } }, 'This table is not Chkobba.'],
    [
      'a table of three',
      { room: chkobba.chkobbaRoom(3) },
      'Chkobba currently starts with 2 or 4 seated players.',
    ],
  ])('%s', (_what, change, message) => {
    // `change` comes last so that it overrides the defaults. The whole move is frozen below, which
    // covers the room and the list of captures as well as the match.
    const move = { match, room, seatIndex: 0, cardId: '5d', captureIds: ['5h'], now: chance.now, ...change }
    expect(applyChkobbaMove(deepFreeze(move))).toEqual(refused(message))
  })
})

describe('belote refuses, and leaves the match alone:', () => {
  // One card per seat, in seat order. Seat 2 holds d-9, so the same card tests the turn when seat
  // 2 plays it and the ownership when seat 1 does.
  const hands = ['d-8', 'd-7', 'd-9', 'd-A']
  const bidding = deepFreeze(belote.dealt({ hands }))
  // Seat 1's bid has been doubled by seat 2 and awaits an answer, the state in which a plain pass
  // is refused.
  const doubled = deepFreeze(belote.matchOf(belote.say(bidding, '1 90h, 2 contre')))
  const playing = deepFreeze(belote.inPlay({ hands }))
  const play = (seatIndex: number, cardId: string, match = playing) =>
    applyBeloteCardPlay({ match, seatIndex, cardId, now: chance.now })

  // The steps are functions, so they run inside their own test; an exception fails that row and
  // not the collection of the file.
  test.each([
    ['the wrong seat', () => play(2, 'd-9'), 'Wait for your card turn.'],
    ['a card not held', () => play(1, 'd-9'), 'That card is not in your hand.'],
    ['a card in the auction', () => play(1, 'd-7', bidding), 'This Belote round is not accepting cards.'],
    ['no answer to a Contré', () => belote.say(doubled, '1 pass'), 'Accept or announce Surcontré.'],
  ])('%s', (_what, step, message) => expect(step()).toEqual(refused(message)))
})

describe('rami refuses, and leaves the match alone:', () => {
  // Seat 0's hand divides into the run `5h 6h *`, the three sevens and 2d to discard. A complete
  // turn is thus possible, and each row leaves out or spoils one part of it.
  const match = deepFreeze(rami.position({ hands: ['5h 6h * 2d 7s 7c 7d', '3h'] }))
  // The base match is already past its draw, so the draw step is restored here, with an empty
  // discard pile to draw from. The copy is a new object and has to be frozen again.
  const undrawn = deepFreeze({ ...match, turnStep: 'draw' as const, turnDraw: null, discardPile: [] })
  const commit = (turn: Parameters<typeof rami.plan>[0], seatIndex = 0) =>
    commitRamiTurn({ match, seatIndex, plan: rami.plan(turn), ...chance })
  // A meld comes first, so that the refusal finds the turn half laid out.
  const sevens = '7s 7c 7d'

  // In the last row the Joker could stand for 4h or 7h beside 5h and 6h, so the plan is refused
  // until a position is given.
  test.each([
    ['the wrong seat', () => commit({ discard: '3h' }, 1), 'Draw a card before arranging your hand.'],
    ['a card not held', () => commit({ lay: [sevens], discard: '3h' }), 'That discard is not in your hand.'],
    [
      'a second draw',
      () => drawRamiCard({ match, seatIndex: 0, source: 'stock', ...chance }),
      'It is not time to draw a card.',
    ],
    [
      'a draw from no pile',
      () => drawRamiCard({ match: undrawn, seatIndex: 0, source: 'discard', ...chance }),
      'The discard pile is empty.',
    ],
    ['no choice of a discard', () => commit({ lay: [sevens] }), 'Choose one card to discard.'],
    [
      "no choice of a Joker's place",
      () => commit({ lay: [sevens, '5h 6h *'], discard: '2d' }),
      "Choose the Joker's position in this run.",
    ],
  ])('%s', (_what, step, message) => expect(step()).toEqual(refused(message)))
})

describe('w7ayda refuses, and leaves the match alone:', () => {
  // Hands are written in short form, but a play names the full card id: `red-8` becomes
  // `red-number-8-0`.
  const match = deepFreeze(w7ayda.position({ hands: ['wild baddel red-6', 'red-8'], top: 'red-1' }))
  const answering = deepFreeze({ ...match, turnStep: 'draw4_response' as const })
  // `choices` adds a colour or a player to the play. The `baddel` row gives the colour, so that
  // only the missing player is left to refuse.
  const play = (seat: number, cardId: string, choices = {}) =>
    playUnoCard(match, { seat, cardId, ...choices, ...chance })

  test.each([
    ['the wrong seat', () => play(1, 'red-number-8-0'), 'It is not your turn.'],
    ['a card not held', () => play(0, 'red-number-8-0'), 'That card is not in your hand.'],
    [
      'a draw for an answer',
      () => drawUnoTurn(answering, 0, chance.random, chance.now),
      'You cannot draw now.',
    ],
    ['no choice of a colour', () => play(0, 'wild-wild-0'), 'Choose a color.'],
    [
      'no choice of a player',
      () => play(0, 'wild-baddel-0', { chosenColor: 'red' }),
      'Choose another player.',
    ],
  ])('%s', (_what, step, message) => {
    // The step is passed uncalled, because `toThrow` has to call it. Checking the name as well as
    // the message keeps a TypeError from a write to the frozen match from passing as a refusal.
    expect(step).toThrow(expect.objectContaining({ name: 'UnoRuleError', message }))
  })
})
