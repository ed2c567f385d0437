/*
 * Checks how the answers of the queue are parsed and how the rules turn them into a destination, a
 * refusal message or another search. Only the backend client is mocked, so the polling test runs
 * through the real procedure call and code normalization.
 */
import { expect, test, vi } from 'vitest'
import { parseJoinRow, parsePollRow, pollMatchmaking } from './queueRequests'
import { playAgainInput, queueRefusalKey, queueTarget } from './queueRules'

/**
 * `vi.mock` is moved above the imports, so the mock function it uses has to be hoisted as well.
 */
const rpc = vi.hoisted(() => vi.fn())
vi.mock('@/core/backendClient', () => ({ backendClient: { rpc } }))

const now = '2026-11-13T20:00:00.000Z'
const joined = {
  code: 'ABCDE',
  fill_at: now,
  room_id: 'r',
  seat_index: 0,
  server_now: now,
  status: 'matchmaking',
}
const polled = { ...joined, seated_players: 1, target_players: 4 }

// No row, a row outside an array, then three rows with one bad field each.
test.each([
  { answer: [] },
  { answer: joined },
  { answer: [{ ...joined, code: '' }] },
  { answer: [{ ...joined, seat_index: -1 }] },
  { answer: [{ ...joined, server_now: 'now' }] },
])('a join without a proper seat has failed: $answer', ({ answer }) => {
  // Proves that the base row is valid, so the changed field alone explains the failure below.
  expect(parseJoinRow([joined])).toEqual(joined)
  expect(() => parseJoinRow(answer)).toThrow(expect.objectContaining({ code: 'UNKNOWN' }))
})

test('a room that is gone is told from an answer that makes no sense', async () => {
  expect(() => parsePollRow([])).toThrow(expect.objectContaining({ code: 'ROOM_NOT_FOUND' }))
  // A row of the wrong shape throws the schema's own error, not `ROOM_NOT_FOUND`.
  expect(() => parsePollRow([{ ...polled, seated_players: '1' }])).toThrow('expected number')
  rpc.mockResolvedValue({ data: [polled], error: null })
  expect(await pollMatchmaking(' ab cde')).toMatchObject({ seated_players: 1 })
  // The typed ' ab cde' has lost its spaces and become upper case before it is sent.
  expect(rpc).toHaveBeenCalledWith('poll_matchmaking', { p_code: 'ABCDE' })
})

test('a table in play opens, any other is searched for', () => {
  expect(queueTarget({ code: 'A', status: 'playing' }, 'rami')).toEqual({
    kind: 'table',
    code: 'A',
    game: 'rami',
  })
  expect(queueTarget({ code: 'A', status: 'waiting' }, 'rami')).toEqual({ kind: 'search', code: 'A' })
  // `ROOM_FULL` has no entry among the refusals, so the general message is used.
  expect(queueRefusalKey({ message: 'ROOM_FULL' })).toBe('matchmaking.failed')
  expect(queueRefusalKey({ message: 'INVALID_STAKE' })).toBe('points.invalidStake')
})

test('a quick match can be played again at the same stake, a table of friends cannot', () => {
  // The two calls differ only in `fillAt`, which alone marks a table as coming from the queue.
  const room = { game: 'belote', targetPlayers: 4, stakePoints: 500, seats: [], fillAt: now } as const
  expect(playAgainInput({ ...room, seats: [] }, 'amira')).toEqual({ game: 'belote', players: 4, stake: 500 })
  expect(playAgainInput({ ...room, seats: [], fillAt: null }, 'amira')).toBeNull()
})
