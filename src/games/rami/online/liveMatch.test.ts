/*
 * Checks how a raw server row becomes a match: which fields are translated, which gaps get a
 * default, and which faults make the whole row unreadable. Each case starts from one sample match,
 * rewritten with the server's key style and then altered.
 */
import { expect, test } from 'vitest'
import { position } from '../testPosition'
import { mapRamiSnapshot } from './liveMatch'

const match = position({ hands: ['5h 6h 7h Kd 2s', '4c'], melds: ['7c 8c *=9c'], id: 'm1', version: 7 })
/**
 * Only the top-level keys are rewritten, `handCounts` to `hand_counts`; nested values keep theirs.
 */
const snakeCase = (key: string) => key.replace(/[A-Z]/g, letter => `_${letter.toLowerCase()}`)
const row = Object.fromEntries(Object.entries(match).map(([key, value]) => [snakeCase(key), value]))

test('a snapshot is the match that the server holds, with the sizes of what it hides', () => {
  // Opened seats come in two forms: a bare seat number, which gets the value 0 here, and a seat
  // with its value.
  const opened = [0, { seat: 1, value: 63 }]
  expect(mapRamiSnapshot({ ...row, opened_seats: opened, hand_counts: { 1: 9 }, draw_count: 40 })).toEqual({
    ...match,
    openedSeats: [0, 1],
    openingValues: { 0: 0, 1: 63 },
    handCounts: { 1: 9 },
    drawCount: 40,
  })
})

test('a snapshot that tells no more than cards, scores and its number can be shown', () => {
  const told = /^(version|rules|hands|.*_pile|melds|.*_seats|scores|round_number|dealer_seat)$/
  // `draw_count` is not among the told keys, so the expected `drawCount` of 2 comes from the
  // length of the draw pile.
  const bare = Object.fromEntries(Object.entries(row).filter(([key]) => told.test(key)))
  expect(mapRamiSnapshot(bare)).toMatchObject({
    id: '',
    status: 'playing',
    turnSeat: null,
    turnStep: 'draw',
    turnDraw: null,
    lastMove: null,
    drawCount: 2,
  })
})

test.each([
  [{ status: 'abandoned' }, { status: 'playing' }],
  [{ version: '3' }, { version: 3 }],
  [{ hand_counts: { 0: -1 } }, { id: 'm1' }],
  [{ rules: {} }, { rules: { firstMeld: 51, tafdhil: false } }],
  [{ version: 0 }, null],
  [{ version: 2.5 }, null],
  [{ last_move: { kind: 'shuffle' } }, null],
  [{ discard_pile: [{ ...match.discardPile[0], suit: 'j' }] }, null],
])('a row with %j reads as %j', (odd, read) => {
  const snapshot = mapRamiSnapshot({ ...row, ...odd })
  if (read) expect(snapshot).toMatchObject(read)
  else expect(snapshot).toBeNull()
})
