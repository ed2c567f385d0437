/*
 * Checks how raw server data becomes a match and how a held match is ended by a result that
 * arrives later. The tests start from one raw match and change a few fields, so each shows which
 * flaws are filled in with a default and which make the whole match unreadable. The last test
 * works on an already mapped match instead.
 */
import { expect, test } from 'vitest'
import { cards, noon, position } from '../testPosition'
import { mapChkobbaSnapshot, recoveredChkobbaMatch } from './liveMatch'

/**
 * Seat 1 is the viewer here: only its hand is sent, while hand_counts covers both seats. The deck,
 * point_events and last_move are absent, so reading this object as it stands also tests their
 * defaults.
 */
const raw = {
  id: 'match',
  room_id: 'room',
  status: 'playing',
  round_number: 2,
  dealer_seat: 0,
  hands: { 1: cards('Ks 3h') },
  hand_counts: { 0: 3, 1: 2 },
  deckCount: 24,
  table_cards: cards('7d 2c'),
  captured: { houma: [], nous: [] },
  scores: { houma: 1, nous: 0 },
  stats: {},
  target_score: 11,
  turn_duration_seconds: 15,
  turn_seat: 1,
  turn_expires_at: noon,
  created_at: noon,
  updated_at: noon,
  version: 7,
  winner_team: null,
}

test('a match reads as the server sends it, and its table is laid', () => {
  expect(mapChkobbaSnapshot(raw)).toMatchObject({
    roomId: 'room',
    roundNumber: 2,
    deck: [],
    deckCount: 24,
    handCounts: { 0: 3, 1: 2 },
    pointEvents: [],
    lastMove: null,
    turnSeat: 1,
    version: 7,
    stats: { el7aya: null, presentation: { slotCapacity: 12, tableSlots: { '7d': 5, '2c': 6 } } },
  })
})

test('a list that may be left out may be null', () => {
  const move = { kind: 'drop', cardId: '2c', captureIds: [], seatIndex: 0, team: 'nous', timestamp: noon }
  const read = mapChkobbaSnapshot({
    ...raw,
    deck: null,
    point_events: null,
    last_move: { ...move, events: null },
  })
  // Null gives the same empty list as a missing field, also one level down in the events of the
  // last move.
  expect(read).toMatchObject({ deck: [], pointEvents: [], lastMove: { events: [] } })
})

test('older names and unknown words are understood', () => {
  const event = { id: 'point', kind: 'sab3a', team: 'nous', scorerSeat: 0, timestamp: noon }
  const read = mapChkobbaSnapshot({
    ...raw,
    status: 'abandoned',
    stats: { sab3a: 'nous' },
    point_events: [event],
  })
  // A status outside the known three falls back to playing instead of failing the match. The older
  // sab3a is read as el7aya both as a key in stats and as the kind of an event, and the missing
  // cardIds become an empty list.
  expect(read).toMatchObject({
    status: 'playing',
    stats: { el7aya: 'nous' },
    pointEvents: [{ kind: 'el7aya', cardIds: [] }],
  })
})

test.each([
  ['a queen that counts nine', { table_cards: [{ id: 'Qd', rank: 'Q', suit: 'd', value: 9 }] }],
  ['no table', { table_cards: undefined }],
  ['a score below zero', { scores: { houma: -1, nous: 0 } }],
])('a match with %s is not shown', (_, change) => {
  // Cards, table and scores have no fallback, so one bad value among them turns the whole match
  // into null.
  expect(mapChkobbaSnapshot({ ...raw, ...change })).toBeNull()
})

test('a result ends the match that the phone still holds, if it can have ended it', () => {
  const held = {
    ...position({ hands: ['7d', 'Kc'], table: '2s' }),
    deckCount: 0,
    version: 30,
    targetScore: 21,
  }
  const recover = (nous: number, houma: number) =>
    recoveredChkobbaMatch(held, { finishedAt: noon, scores: { nous, houma } })
  // With a target of 21, houma's 21 against 15 wins. The version stays at 30 because the result
  // replaces only the fields that end the match.
  expect(recover(15, 21)).toMatchObject({
    scores: { houma: 21, nous: 15 },
    status: 'finished',
    turnSeat: null,
    version: 30,
    winnerTeam: 'houma',
  })
  // Neither a tie at the target nor a lead of 20 that falls short of 21 names a winner, so the
  // held match is not ended.
  expect(recover(21, 21)).toBeNull()
  expect(recover(15, 20)).toBeNull()
})
