/*
 * Checks how server rows become a player's snapshot and how a stored result completes a snapshot
 * that missed the end. A match is cut down to what seat 0 may know, renamed to the server's field
 * names and read back, first unchanged and then with odd fields put over it.
 */
import { expect, test } from 'vitest'
import { toUnoPlayerSnapshot } from '../playerSnapshot'
import { after, noon, position } from '../testPosition'
import { mapUnoSnapshot, recoveredW7aydaSnapshot, unoFinalResultSchema } from './liveMatch'

const match = position({
  hands: ['red-5 wild', 'blue-6'],
  top: 'red-9',
  roomId: 'room',
  version: 7,
  pendingDrawFour: { actorSeat: 1, challengerSeat: 0, wasLegal: true },
})
const { hands, ...open } = toUnoPlayerSnapshot(match, 0)
/**
 * Only seat 0's hand goes into the row; the complete hands are kept for the case that imitates the
 * answer to a move.
 */
const snapshot = { ...open, hands: { 0: hands[0] } }

/**
 * The window is taken out first because the plain renaming, which turns drawCount into draw_count,
 * would give uno_window instead of the name that reads and pushes use.
 */
const inSnakeCase = ({ unoWindow, ...fields }: typeof snapshot) => ({
  ...Object.fromEntries(
    Object.entries(fields).map(([name, value]) => [
      name.replace(/[A-Z]/g, letter => `_${letter.toLowerCase()}`),
      value,
    ]),
  ),
  w7ayda_window: unoWindow,
})
const row = inSnakeCase(snapshot)

test('a snapshot is what the server lets the player know', () => {
  expect(mapUnoSnapshot(row)).toEqual(snapshot)
})

const window = { playerSeat: 1, nextSeat: 0, nextStep: 'act', expiresAt: after(3000) }

// A null in the last column means that the whole row is refused; otherwise it holds the fields to
// find in the result. A direction of -2 or a null stock count falls back to a default, but a
// malformed window or last action sinks the row.
test.each([
  ['without hand counts', { hand_counts: undefined }, null],
  ['with a strange effect', { last_action: { ...open.lastAction, effects: ['dance'] } }, null],
  ['with a card of no known colour', { discard_pile: [{ id: 'x', kind: 'wild' }] }, null],
  ['with a window that opens a window', { w7ayda_window: { ...window, nextStep: 'w7ayda_window' } }, null],
  ['with a number card without color', { discard_pile: [{ ...hands[0][0], color: null }] }, null],
  ['with a number card without number', { discard_pile: [{ ...hands[0][0], number: undefined }] }, null],
  ['with a round that is no number', { round_number: null }, null],
  ['with a window, in the answer to a move', { unoWindow: window }, { unoWindow: window }],
  ['with the other hands face down, in the answer to a move', { hands }, { hands }],
  ['with one seat', { seats: [0] }, null],
  ['with a window', { w7ayda_window: window }, { unoWindow: window }],
  ['with the direction "-1"', { direction: '-1' }, { direction: -1 }],
  ['with the direction -2', { direction: -2 }, { direction: 1 }],
  ['with no stock', { draw_count: null }, { drawCount: 0 }],
  ['with numbers for texts', { drawn_card_id: 4, winner_seat: '2' }, { drawnCardId: null, winnerSeat: null }],
])('a row %s', (_, odd, read) => {
  const result = mapUnoSnapshot({ ...row, ...odd })
  if (read) expect(result).toMatchObject(read)
  else expect(result).toBeNull()
})

test('a missed end is put over the last cards that were seen', () => {
  const stored = {
    matchId: '0b5c1f0e-6f4e-4d0c-9a43-0d8a1c3f5b11',
    finishedAt: noon,
    result: { winnerSeat: 1, points: 30, scores: { 0: 0, 1: 510 } },
    roundNumber: 4,
    scores: { 0: 0, 1: 510 },
    winnerSeat: 1,
  }
  const result = unoFinalResultSchema.parse(stored)
  // The hands must still be those last seen, since a stored result holds no cards.
  expect(recoveredW7aydaSnapshot({ ...snapshot, roomId: 'room' }, result)).toMatchObject({
    hands: snapshot.hands,
    roundResult: stored.result,
    status: 'finished',
    turnExpiresAt: null,
    winnerSeat: 1,
  })
  expect(unoFinalResultSchema.safeParse({ ...stored, roundNumber: 0 }).success).toBe(false)
})
