/*
 * Checks which gate a table's state resolves to, when the end of a match must be looked for, and
 * when a viewer still counts as seated. The gate cases share one base state, a seated player in a
 * running game, and each overrides only what its situation changes. The other two tests call their
 * helpers directly in the same way, with small variations on one fixture.
 */
import { expect, test } from 'vitest'
import { recoversFinished, resolveTableGate, viewerSeat } from './tableGate'

/**
 * Taken from the function's parameter because tableGate.ts doesn't export its state type. A field
 * added there makes the fixtures below fail to type-check until they supply it.
 */
type TableState = Parameters<typeof resolveTableGate>[0]
type Room = NonNullable<TableState['room']>

/**
 * `fillAt: null` marks a friends' table: the resolver reports `matchmade` as true only when
 * `fillAt` is set.
 */
const room: Room = { game: 'chkobba', status: 'playing', endReason: null, fillAt: null }
const completed: Room = { ...room, status: 'finished', endReason: 'completed' }

/** A player at a chkobba table in play. */
const seated: TableState = {
  game: 'chkobba',
  room,
  roomLoading: false,
  roomFailed: false,
  roomVanished: false,
  ended: null,
  seated: true,
  spectate: false,
  spectateSupported: true,
  watch: 'none',
  seenPlaying: true,
  matchLoading: false,
  matchFailed: false,
  matchFinished: false,
  recovering: false,
}
/**
 * `watch` stays at the base's `none`, so this change alone ends in `spectate-ended`. Cases that
 * should get further set `watch` as well.
 */
const watcher: Partial<TableState> = { seated: false, spectate: true }
/**
 * Turns an end that would be `forced-exit` into `over`, since the viewer was not there when it
 * happened.
 */
const unseen: Partial<TableState> = { seenPlaying: false }

// Several rows pin the order of the checks. An unsupported game wins over a loading room, and a
// player who left wins over `recovering`. In the vanished quick match neither the event nor the
// room gives a reason, so it is null. The viewer saw play and nothing is being recovered, which
// leaves `forced-exit` with `abandoned`.
test.each<{ when: string; change: Partial<TableState>; gate: object }>([
  { when: 'the player sits down', change: {}, gate: { kind: 'ready' } },
  { when: 'the room loads', change: { room: null, roomLoading: true }, gate: { kind: 'loading' } },
  { when: 'the room can’t be read', change: { room: null, roomFailed: true }, gate: { kind: 'error' } },
  { when: 'there is no such room', change: { room: null }, gate: { kind: 'gone' } },
  { when: 'nothing is left to watch', change: { ...watcher, room: null }, gate: { kind: 'spectate-ended' } },
  { when: 'the link names another game', change: { game: 'rami' }, gate: { kind: 'wrong-game' } },
  { when: 'the player has no seat', change: { seated: false }, gate: { kind: 'gone' } },
  {
    when: 'the players still gather',
    change: { room: { ...room, status: 'matchmaking' } },
    gate: { kind: 'waiting-room' },
  },
  {
    when: 'a watcher is too early',
    change: { ...watcher, watch: 'approved', room: { ...room, status: 'waiting' } },
    gate: { kind: 'spectate-ended' },
  },
  {
    when: 'the game can’t be watched',
    change: { ...watcher, spectateSupported: false, room: null, roomLoading: true },
    gate: { kind: 'spectate-unsupported' },
  },
  { when: 'the ticket loads', change: { ...watcher, watch: 'loading' }, gate: { kind: 'loading' } },
  { when: 'the friend said yes', change: { ...watcher, watch: 'approved' }, gate: { kind: 'ready' } },
  { when: 'the ticket ran out', change: watcher, gate: { kind: 'spectate-ended' } },
  {
    when: 'the match is over and its end on screen',
    change: { room: completed, matchFinished: true },
    gate: { kind: 'ready' },
  },
  {
    when: 'a finished match is opened, and not read yet',
    change: { ...unseen, room: completed, matchLoading: true },
    gate: { kind: 'loading' },
  },
  {
    when: 'a finished match is opened, and can’t be read',
    change: { ...unseen, room: completed, matchFailed: true },
    gate: { kind: 'error' },
  },
  {
    when: 'the end of the match is being looked for',
    change: { room: completed, recovering: true },
    gate: { kind: 'ready' },
  },
  {
    when: 'the end of the match was not found',
    change: { room: completed },
    gate: { kind: 'over', matchmade: false, reason: 'completed' },
  },
  {
    when: 'the host closed before the player came',
    change: { ...unseen, room: { ...room, status: 'cancelled', endReason: 'host_closed' } },
    gate: { kind: 'over', matchmade: false, reason: 'host_closed' },
  },
  {
    when: 'the topic tells that a player left',
    change: { ended: { endReason: 'player_left', status: 'finished' }, recovering: true },
    gate: { kind: 'forced-exit', matchmade: false, reason: 'player_left' },
  },
  {
    when: 'a quick match vanishes',
    change: { roomVanished: true, room: { ...room, fillAt: '2026-03-20T12:00:00Z' } },
    gate: { kind: 'forced-exit', matchmade: true, reason: 'abandoned' },
  },
])('$when', ({ change, gate }) => {
  // The merge is shallow: a `room` in the change replaces the whole room, which is why the rows
  // spread `room` themselves.
  expect(resolveTableGate({ ...seated, ...change })).toEqual(gate)
})

test('the end of a match is looked for when it was played out, and missed here', () => {
  // The room says `completed` and no event contradicts it, so all conditions for looking up the
  // result hold.
  const missed = { ...seated, room: completed, hasUnfinishedMatch: true }
  expect(recoversFinished(missed)).toBe(true)
  // The event's reason takes precedence over the room's `completed`, and a forced end has no
  // played-out result to find.
  expect(recoversFinished({ ...missed, ended: { endReason: 'player_left', status: 'finished' } })).toBe(false)
  // Each change breaks one condition alone: the room is still in play, the viewer has no seat,
  // they never saw play, or no unfinished match is held.
  for (const change of [{ room }, { seated: false }, unseen, { hasUnfinishedMatch: false }]) {
    expect(recoversFinished({ ...missed, ...change })).toBe(false)
  }
})

test('who gave the seat up for good has none', () => {
  const held = { userId: 'amira', botReason: null }
  const seats = [held, { userId: 'nour', botReason: 'left' }]
  // The cast lets the seats carry only `userId` and `botReason`, the two fields that `viewerSeat`
  // reads.
  const room = { seats } as Parameters<typeof viewerSeat>[0]
  expect([viewerSeat(room, 'amira'), viewerSeat(room, 'nour')]).toEqual([held, null])
})
