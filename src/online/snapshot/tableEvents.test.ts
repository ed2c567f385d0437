/*
 * Checks the two ways in which a realtime event can bring news of a match. tableEventEffect turns
 * an application event into the step that the table has to take, while pushedSnapshot takes a
 * whole match out of a broadcast or refuses it. The second table starts from a push that is
 * accepted and changes one thing in each row.
 */
import { expect, test } from 'vitest'
import { pushedSnapshot } from './snapshotPush'
import { tableEventEffect } from './tableEvents'

/**
 * Version 4 is cached: an event about 5 asks for a refetch and one about 4 does not. One without a
 * version does too, since it may be newer.
 */
const here = { event: 'app', game: 'chkobba', roomId: 'room', snapshotVersion: 4 } as const

test.each([
  [{ entity: 'match', action: 'update', version: 5 }, { kind: 'refetch-snapshot' }],
  [{ entity: 'match', action: 'update', version: 4 }, null],
  [{ entity: 'match', action: 'update' }, { kind: 'refetch-snapshot' }],
  [{ entity: 'match', action: 'update', game: 'rami', version: 5 }, null],
  [{ entity: 'room', action: 'update', roomId: 'another' }, null],
  [{ entity: 'room', action: 'update', roomId: 'room' }, { kind: 'refetch-room' }],
  [
    { entity: 'room', action: 'delete', endReason: 'earthquake' },
    { kind: 'room-ended', lifecycle: { endReason: null, status: 'finished' } },
  ],
  [
    { entity: 'room', action: 'delete', endReason: 'host_closed', status: 'cancelled' },
    { kind: 'room-ended', lifecycle: { endReason: 'host_closed', status: 'cancelled' } },
  ],
  [{ entity: 'balance', action: 'update' }, { kind: 'refetch-points' }],
  [{ entity: 'ranking', action: 'update' }, null],
  [{ entity: 'weather', action: 'update' }, null],
])('%j asks for %j', (payload, effect) => {
  expect(tableEventEffect({ ...here, payload })).toEqual(effect)
})

const snapshot = {
  id: 'match',
  roomId: 'room',
  version: 5,
  updatedAt: '',
  turnSeat: 0,
  turnExpiresAt: null,
}
/**
 * The version stands both here and inside the snapshot, and the two must agree: raising only this
 * one to 6 gets the push refused.
 */
const payload = { game: 'chkobba', roomId: 'room', version: 5, snapshot }

test.each([
  { why: 'news', change: {}, taken: true },
  { why: 'another game', change: { payload: { ...payload, game: 'rami' } }, taken: false },
  { why: 'another room', change: { payload: { ...payload, roomId: 'another' } }, taken: false },
  {
    why: 'a version that is not the one announced',
    change: { payload: { ...payload, version: 6 } },
    taken: false,
  },
  { why: 'a match that does not read', change: { read: () => null }, taken: false },
  { why: 'a version already here', change: { cached: snapshot }, taken: false },
  { why: 'another event', change: { event: 'app' }, taken: false },
])('a pushed match: $why', ({ change, taken }) => {
  // `change` is spread last below, so a row can replace any of these arguments, `read` included.
  const push = { event: 'match_snapshot', payload, game: 'chkobba', roomId: 'room', cached: null } as const
  const read = (raw: unknown) => raw as typeof snapshot
  expect(pushedSnapshot({ ...push, read, ...change })).toBe(taken ? snapshot : null)
})
