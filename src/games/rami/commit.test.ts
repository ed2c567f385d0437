/*
 * Plays Rami turns through the public steps: dealing, drawing, committing a plan, and closing a
 * round. Most tests build a position, commit one plan for seat 0 and compare the resulting match
 * or the refusal. Seeds and the clock are fixed, so each run gives the same cards and deadlines.
 */
import { expect, test } from 'vitest'
import { seededRandom } from '../seededRandom'
import { commitRamiTurn } from './commit'
import { canDrawRamiStock, drawRamiCard } from './draw'
import type { RamiMatch, RamiStepResult } from './match'
import { createNextRamiRound, createRamiMatch } from './rounds'
import { cards, idsOf, namesOf, noon, plan, position, ramiRoom } from './testPosition'

/**
 * Unwraps a step that should succeed; a refusal fails the test with its own message.
 */
const matchOf = (step: RamiStepResult): RamiMatch => {
  if (!step.ok) throw new Error(step.message)
  return step.match
}

const step = (match: RamiMatch) => ({ match, seatIndex: 0, random: seededRandom(5), now: noon })
const commit = (match: RamiMatch, turn: Parameters<typeof plan>[0]) =>
  commitRamiTurn({ ...step(match), plan: plan(turn) })

/** Seat 0 holds its last card from the discard pile, where this seat had thrown it. */
const pickedFrom = (discardSeat: number, id: string) => ({
  turnDraw: { cardId: id, source: 'discard' as const, discardSeat },
})

test('a deal gives fourteen cards each and a fifteenth to the seat after the dealer', () => {
  // The seats are out of order and do not start at 0, so the deal can not rely on list positions.
  const room = { ...ramiRoom(2), seats: [{ seatIndex: 3 }, { seatIndex: 1 }] }
  const match = matchOf(createRamiMatch(room, seededRandom(2), noon))
  expect(match).toMatchObject({
    dealerSeat: 1,
    turnSeat: 3,
    turnStep: 'arrange',
    version: 0,
    discardPile: [],
  })
  // Two decks of 54 make 108 cards; 14 and 15 are dealt, which leaves 79.
  expect(match).toMatchObject({ hands: { 1: { length: 14 }, 3: { length: 15 } }, drawPile: { length: 79 } })
  // The fifteenth card counts as the one drawn, so the first player starts by arranging and not by
  // drawing.
  expect(match.turnDraw?.cardId).toBe(match.hands[3][14].id)

  const closed: RamiMatch = { ...match, status: 'round_complete', scores: { 1: 40, 3: 0 } }
  const next = matchOf(createNextRamiRound(closed, room, seededRandom(3), noon))
  // The deal moves on to seat 3, which gives seat 1 the first turn, and the scores carry over.
  expect(next).toMatchObject({ roundNumber: 2, dealerSeat: 3, turnSeat: 1, scores: { 1: 40 } })
  expect(createNextRamiRound(match, room, seededRandom(3), noon)).toMatchObject({
    message: 'This Rami round is not ready to reset.',
  })
})

// The first room wants four players but has three seats. In the second, four players need 57
// cards, more than the 54 of one deck.
test.each([
  [{ ...ramiRoom(3), targetPlayers: 4 }, 'Rami needs every seat filled by two to four players.'],
  [ramiRoom(4, { decks: 1 }), 'Four-player Rami requires two decks.'],
])('a table that can not be dealt: %#', (room, message) => {
  expect(createRamiMatch(room, seededRandom(1), noon)).toEqual({ ok: false, message })
})

test('an empty stock takes the discard pile but for its top card', () => {
  const waiting = { turnStep: 'draw' as const, turnDraw: null, stock: '' }
  const match = position({ hands: ['2d', ''], discards: '3d 4d 5d', ...waiting })
  const drawn = matchOf(drawRamiCard({ ...step(match), source: 'stock' }))
  expect(namesOf(drawn.discardPile)).toBe('5d')
  // Either card may be the one drawn, so stock and drawn card are compared together, in order of
  // id.
  expect(namesOf([...drawn.drawPile, drawn.hands[0][1]].toSorted((a, b) => (a.id < b.id ? -1 : 1)))).toBe(
    '3d 4d',
  )

  // The top discard alone can not become a stock, so there is nothing to draw.
  const bare = position({ hands: ['2d', ''], discards: '5d', ...waiting })
  expect(canDrawRamiStock(bare)).toBe(false)
  expect(drawRamiCard({ ...step(bare), source: 'stock' })).toMatchObject({ message: 'The stock is empty.' })
  // The first draw already moved the turn on to arranging, so a second one is refused.
  expect(drawRamiCard({ ...step(drawn), source: 'stock' })).toMatchObject({
    message: 'It is not time to draw a card.',
  })
})

test('a thrown card passes the turn, and what did not change is shared', () => {
  const match = position({ hands: ['2d 3d', '', ''], rules: { turnSeconds: 30 } })
  const next = matchOf(commit(match, { discard: '3d' }))
  expect(next).toMatchObject({ turnSeat: 1, turnStep: 'draw', turnDraw: null, lastDiscardSeat: 0 })
  expect(next).toMatchObject({ turnExpiresAt: '2026-03-20T12:00:30.000Z', hands: { 0: cards('2d') } })
  expect(namesOf(next.discardPile)).toBe("2c' 3d")
  // `toBe` checks for the very same array, not just for equal contents.
  expect(next.melds).toBe(match.melds)
  expect(next.drawPile).toBe(match.drawPile)
})

/**
 * Seat 0 took the 7d that seat 1 had thrown, and is now bound to use it in a meld.
 */
const tookSeven = { hands: ['7h 7s 2d 3d 7d', ''], ...pickedFrom(1, '0-d-7') }

// In the second case the three sevens count 21, short of the 51 needed to open.
test.each([
  { how: 'stays unused', given: {}, turn: { discard: '2d' } },
  {
    how: 'does not open',
    given: { openedSeats: [], rules: { firstMeld: 51 as const } },
    turn: { lay: ['7h 7s 7d'], discard: '2d' },
  },
])('a picked discard that $how goes back for a stock card', ({ given, turn }) => {
  const match = position({ ...tookSeven, ...given })
  const swapped = commit(match, turn)
  // The swap does not end the turn: seat 0 arranges again, and neither the melds nor the discard
  // of its plan are carried out.
  expect(swapped).toMatchObject({
    notice: 'discard_replaced',
    match: { turnSeat: 0, turnStep: 'arrange', melds: [] },
  })
  // 4c' comes from the stock in place of 7d, which lies on top of the discard pile again.
  expect(namesOf(matchOf(swapped).hands[0])).toBe("7h 7s 2d 3d 4c'")
  expect(namesOf(matchOf(swapped).discardPile)).toBe("2c' 7d")
})

test('a picked discard does not go back for a plan that is wrong otherwise, nor for an empty stock', () => {
  const match = position({ ...tookSeven, openedSeats: [], rules: { firstMeld: 51 } })
  // The invalid meld is reported first, so a faulty plan can not be used to get a stock card.
  expect(commit(match, { lay: ['7h 2d 7d'], discard: '3d' })).toEqual({
    ok: false,
    message: 'Those cards do not make a valid meld.',
  })
  const bare = { ...match, drawPile: [], discardPile: [] }
  expect(commit(bare, { discard: '2d' })).toEqual({
    ok: false,
    message: 'The discard must be used in a meld, but no stock card is available.',
  })
  // With `allowExhaustedStockDiscardSwap` the plan that was just refused goes through, and the
  // turn passes to seat 1.
  const timedOut = { ...step(bare), plan: plan({ discard: '2d' }), allowExhaustedStockDiscardSwap: true }
  expect(matchOf(commitRamiTurn(timedOut)).turnSeat).toBe(1)
})

/**
 * Lays three sevens and throws 2d, so any card still held after this plan must be a Joker.
 */
const closing = { lay: ['7h 7s 7d'], discard: '2d', finish: true }

test('at the close everyone pays for its hand, for never opening and for the zal3a', () => {
  const match = position({
    hands: ['7h 7s 2d 7d', 'Ac 5c 10c Kc 2c 9c', '3h'],
    openedSeats: [0, 1],
    rules: { rest: 'local', zal3a: true },
    ...pickedFrom(1, '0-d-7'),
  })
  const closed = matchOf(commit(match, closing))
  // Seat 1 pays 40 for its hand plus 50 because the closing player had picked up its discard. Seat
  // 2 holds only a 3 but never opened, and pays 100.
  expect(closed).toMatchObject({ status: 'round_complete', turnSeat: null, scores: { 0: 0, 1: 90, 2: 100 } })
  expect(closed.roundResult).toMatchObject({
    winnerSeat: 0,
    zal3aSeat: 1,
    players: [
      { roundPenalty: 0 },
      { basePenalty: 40, zal3aPenalty: 50 },
      { basePenalty: 100, opened: false },
    ],
  })
  // With the same 7d drawn from the stock nobody had thrown it, so seat 1 pays only the 40.
  const fromStock = { ...match, turnDraw: { cardId: '0-d-7', source: 'stock' as const, discardSeat: null } }
  expect(matchOf(commit(fromStock, closing)).scores[1]).toBe(40)
})

test('a kept Joker must be given under tafdhil and is dropped otherwise', () => {
  // After the sevens are laid and 2d is thrown, the Joker is the one card left.
  const hands = ['7h 7s * 2d 7d', '']
  const [jokerId] = idsOf('*')
  const generous = position({ hands, openedSeats: [0, 1], rules: { tafdhil: true, target: 'round' } })
  expect(commit(generous, closing)).toMatchObject({ message: 'Give every Joker you keep to an opponent.' })
  const given = matchOf(commit(generous, { ...closing, jokerGifts: { [jokerId]: 1 } }))
  // Seat 1 has an empty hand, so its 100 points come from the Joker it was given.
  expect(given).toMatchObject({ status: 'finished', winnerSeat: 0, scores: { 0: 0, 1: 100 } })
  expect(given.lastMove).toMatchObject({ kind: 'finish', jokerGifts: { [jokerId]: 1 } })

  const plain = position({ hands, openedSeats: [0, 1], rules: { tafdhil: false } })
  // Without tafdhil the same close needs no recipient: the Joker is listed as dropped and seat 1
  // pays nothing.
  expect(matchOf(commit(plain, closing))).toMatchObject({
    scores: { 1: 0 },
    roundResult: { players: [{ jokersDropped: cards('*'), jokersGiven: [] }, {}] },
  })
})
