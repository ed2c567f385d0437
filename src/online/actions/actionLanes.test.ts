/*
 * Exercises the lanes that send a player's moves and the automatic ones, from the request to the
 * cached match, the error text and the final callback. A table is set up with a real query cache
 * and a fake `post` whose answers the test releases by hand, so that a newer match or a timeout
 * can come before an answer. Fake timers drive the waits. The last cases check the helpers that
 * read answers, word failures and build a timeout request.
 */
import { QueryClient } from '@tanstack/react-query'
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { ApiError } from '@/core/apiError'
import { createActionLanes } from './actionLanes'
import { actionErrorMessage, readActionState, timeoutRequest } from './gameAction'

// Installed before each test, so the timers that a move starts are under its control.
beforeEach(() => vi.useFakeTimers())
afterEach(() => vi.useRealTimers())

const key = ['match']
/**
 * The room code in the body is wrong on purpose: the request must carry the code of the table
 * instead.
 */
const move = { action: 'move', body: { cardId: '7d', roomCode: 'ELSE' } }
/**
 * `turnSeat` is 0, so a table opened with seat 0 is on turn and one with seat 1 is not.
 */
const match = (version: number) => ({
  id: 'match',
  roomId: 'room',
  version,
  updatedAt: '2026-03-20T12:00:00.000Z',
  turnSeat: 0,
  turnExpiresAt: null,
})

const adapter = {
  game: 'chkobba',
  localizeMessage: (message: string) => (message === 'Hands off!' ? 'Mine.' : null),
  // A raw match without an id reads as null, which stands for an answer that cannot be understood.
  readSnapshot: (raw: any) => (raw.id ? match(raw.version) : null),
} as const

/** A table at version 4, whose server answers when the test says so. */
function openTable({ online = true, roomCode = 'KAHWA', seatIndex = 0 } = {}) {
  const cache = new QueryClient()
  cache.setQueryData(key, match(4))
  const answers: ((answer: unknown) => void)[] = []
  // The promise does not react to the abort signal. A request that is given up therefore stays
  // unanswered until `answer` is called, which lets a late answer be tested.
  const post = vi.fn((_path: string, _body: object, _options: { signal: AbortSignal }) => {
    const { promise, resolve } = Promise.withResolvers<unknown>()
    answers.push(resolve)
    return promise
  })
  const onPending = vi.fn()
  const onError = vi.fn()
  const onDone = vi.fn()
  const run = createActionLanes({ post, cache, isOnline: () => online, onPending, onError })
  const table = { adapter, roomCode, snapshotKey: key, seatIndex }
  return {
    act: (lane?: 'player' | 'driver') => run(table, move, { lane, onDone }),
    // Answers the oldest open request first. Advancing by 0 ms lets the promise callbacks run
    // before the test goes on.
    answer: async (answer: unknown) => {
      answers.shift()!(answer)
      await vi.advanceTimersByTimeAsync(0)
    },
    held: () => cache.getQueryData<{ version: number }>(key)!.version,
    push: (version: number) => cache.setQueryData(key, match(version)),
    // Invalidated means marked to be read again; no query is mounted here that would do so at
    // once.
    isStale: () => cache.getQueryState(key)!.isInvalidated,
    post,
    onPending,
    onError,
    onDone,
  }
}

test('a move goes to its table, one at a time, and its answer is shown', async () => {
  const table = openTable()
  // The result says whether the move was taken on. The second is turned away because the first
  // still holds the player lane.
  expect([table.act(), table.act()]).toEqual([true, false])
  expect(table.post).toHaveBeenCalledExactlyOnceWith(
    '/games/chkobba/move',
    { cardId: '7d', roomCode: 'KAHWA' },
    expect.anything(),
  )
  // A turn that has run out doesn't wait for the player.
  expect(table.act('driver')).toBe(true)
  // The driver's move is under way too, but just the player's is reported as pending.
  expect(table.onPending.mock.calls).toEqual([['move']])

  await table.answer({ snapshot: match(5) })
  expect(table.held()).toBe(5)
  expect(table.onDone).toHaveBeenCalledExactlyOnceWith({ kind: 'applied', snapshot: match(5) })
  expect(table.onPending).toHaveBeenLastCalledWith(null)
  expect(table.act()).toBe(true)

  // Version 3 is older than the 5 in the cache, so it must not replace it.
  await table.answer({ snapshot: match(3) })
  expect(table.held()).toBe(5)
})

test('an answer whose match can’t be read is no failure: the match is read again', async () => {
  const table = openTable()
  table.act()
  // The snapshot has no id, so it reads as null. Version 4 stays in place and is marked stale. The
  // single null passed to `onError` clears the error and reports none.
  await table.answer({ snapshot: { version: 5 } })
  expect([table.held(), table.isStale()]).toEqual([4, true])
  expect(table.onError.mock.calls).toEqual([[null]])
})

test.each([
  { lane: 'player', told: [['Wait for your turn.']] },
  { lane: 'driver', told: [] },
] as const)('a refusal on the $lane lane', async ({ lane, told }) => {
  // Both lanes mark the match stale after a refusal, but only the player is told why.
  const table = openTable()
  table.act(lane)
  await table.answer({ kind: 'error', message: 'Wait for your turn.' })
  expect(table.onError.mock.calls).toEqual(told)
  expect(table.isStale()).toBe(true)
})

test('a refusal after a newer match is not told: the move has arrived twice', async () => {
  const table = openTable()
  table.act()
  // At version 4 the turn was with seat 0, this player. Version 5 arriving before the refusal is
  // taken as proof that the move was applied.
  table.push(5)
  await table.answer({ kind: 'error', message: 'Wait for your turn.' })
  expect(table.onError.mock.calls).toEqual([[null]])
  expect(table.onDone).toHaveBeenCalledExactlyOnceWith({ kind: 'applied', snapshot: match(5) })
})

test('out of turn it is told, for the newer match may be another player’s move', async () => {
  // Same course of events, but seat 1 was not on turn at version 4, so version 5 proves nothing
  // about its move.
  const table = openTable({ seatIndex: 1 })
  table.act()
  table.push(5)
  await table.answer({ kind: 'error', message: 'Wait for your turn.' })
  expect(table.onError.mock.calls).toEqual([['Wait for your turn.']])
})

test('a move without an answer is given up after twelve seconds, and can be played again', async () => {
  const table = openTable()
  table.act()
  // One millisecond short of 12,000 the lane is still taken; the next one aborts the request and
  // frees it.
  await vi.advanceTimersByTimeAsync(11_999)
  expect(table.act()).toBe(false)
  await vi.advanceTimersByTimeAsync(1)
  expect(table.post.mock.calls[0][2].signal.aborted).toBe(true)
  expect(table.onError.mock.calls).toEqual([['Your move did not go through. Play it again.']])
  // Null tells the caller that the move ended without being applied.
  expect(table.onDone).toHaveBeenCalledExactlyOnceWith(null)
  expect(table.isStale()).toBe(true)
  expect(table.act()).toBe(true)
})

test.each(['player', 'driver'] as const)(
  'on the %s lane a newer match ends a request whose answer is missing, and nobody is told',
  async lane => {
    const table = openTable()
    table.act(lane)
    // Version 5 arrives at 3,000 ms and starts a wait of 1,500 ms. Version 6 at 4,000 ms does not
    // restart it: the lane is still taken at 4,499 ms and free at 4,500 ms.
    await vi.advanceTimersByTimeAsync(3_000)
    table.push(5)
    await vi.advanceTimersByTimeAsync(1_000)
    table.push(6)
    await vi.advanceTimersByTimeAsync(499)
    expect(table.act(lane)).toBe(false)
    await vi.advanceTimersByTimeAsync(1)
    expect(table.act(lane)).toBe(true)
    // This answers the first request, which the lane had already let go. Its newer match still
    // reaches the cache, but `onDone` is not called a second time.
    await table.answer({ snapshot: match(7) })
    expect(table.held()).toBe(7)
    // The second request goes on, and so does its own time.
    expect(table.act(lane)).toBe(false)
    // Version 6 is what the cache held when the wait ended, not the version 5 that started it.
    expect(table.onDone).toHaveBeenCalledExactlyOnceWith({ kind: 'applied', snapshot: match(6) })
    expect(table.onError.mock.calls.flat().filter(Boolean)).toEqual([])
  },
)

test('without a network or a table nothing is sent', () => {
  // Two calls but one message: the driver's attempt fails silently, the player's is explained.
  const offline = openTable({ online: false })
  expect([offline.act('driver'), offline.act()]).toEqual([false, false])
  expect(offline.onError.mock.calls).toEqual([
    ['You are offline. Play your move once you are connected again.'],
  ])
  const nowhere = openTable({ roomCode: '' })
  expect(nowhere.act()).toBe(false)
  expect([offline.post, nowhere.post].flatMap(post => post.mock.calls)).toEqual([])
})

test.each([
  [null, { kind: 'refetch' }],
  [{ serverNow: '12' }, { kind: 'refetch' }],
  [{ serverNow: 12 }, { kind: 'refetch', serverNow: 12 }],
  [{ kind: 'error' }, { kind: 'refused', message: 'Could not play that move. Try again.' }],
  [
    { kind: 'error', messageKey: 'error.sitFirst', message: 'Sit.' },
    { kind: 'refused', message: 'Sit at the table first.' },
  ],
  [
    { kind: 'error', messageKey: 'no.such', message: 'Hands off!' },
    { kind: 'refused', message: 'Mine.' },
  ],
  [
    { kind: 'error', message: 'As it came.' },
    { kind: 'refused', message: 'As it came.' },
  ],
])('the answer %j', (answer, state) => {
  // A `serverNow` counts when it is a number, so the text '12' is dropped. For a refusal a known
  // message key comes first, then the game's own wording, then the message as it came, and last a
  // general text.
  expect(readActionState(answer, adapter)).toEqual(state)
})

test.each([
  [new DOMException('Called off.', 'AbortError'), null],
  [new TypeError('undefined is not a function'), 'Something went wrong. Try again.'],
  [{ code: 'NOT_FOUND' }, 'Online play needs the next Tarvelo server update. Try again later.'],
  [{ code: 'NETWORK', messageKey: 'common.signInToContinue' }, 'Sign in to continue'],
])('a request that fails with %o', (failure, message) => {
  // Plain objects are laid over a bare `ApiError`, so a case names just the fields it is about. In
  // the last one the message key wins over the code.
  const error = failure instanceof Error ? failure : new ApiError({ status: 400, message: '', ...failure })
  expect(actionErrorMessage(error)).toBe(message)
})

test('chkobba names the version in a text, the other games in a number', () => {
  expect(timeoutRequest('chkobba', match(12)).body).toEqual({ matchVersion: '12' })
  expect(timeoutRequest('rami', match(12)).body).toEqual({ matchVersion: 12 })
})
