/*
 * Drives the reaction store with fake timers through showing, echoes, expiry, taking back and
 * switching off. `setUp` seats the viewer at 0 with countable ids, and `hear` plays a reaction
 * that comes in, from seat 1 unless told otherwise.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { createTableReactionsStore, reactionId } from './reactionStore'

beforeEach(() => void vi.useFakeTimers())
afterEach(() => void vi.useRealTimers())

function setUp(answer: () => Promise<unknown> = async () => ({ kind: 'sent' })) {
  let made = 0
  const post = vi.fn(answer)
  const onShown = vi.fn()
  const rights = { enabled: true, canSend: true, viewerSeat: 0 }
  const store = createTableReactionsStore({ ...rights, post, onShown, newId: () => `own-${++made}` })
  const hear = (id: string, seatIndex = 1) => store.receive({ emoji: 'laugh', id, seatIndex })
  return { store, post, onShown, hear, rights, shown: () => store.getState().shown }
}

test('the own reaction shows at once and once: the echo is dropped', async () => {
  const { store, post, onShown, shown } = setUp()
  expect(store.send('sahha')).toBe(true)
  expect(shown()).toEqual({ 0: { emoji: 'sahha', id: 'own-1' } })
  store.receive({ emoji: 'sahha', id: 'own-1', seatIndex: 0 })
  expect(onShown).toHaveBeenCalledOnce()

  // The cooldown still runs, so nothing is posted and no id is used up: the next reaction is
  // 'own-2'.
  expect(store.send('laugh')).toBe(false)
  await vi.advanceTimersByTimeAsync(1500)
  expect(store.send('laugh')).toBe(true)
  expect(post.mock.calls).toEqual([
    ['sahha', 'own-1'],
    ['laugh', 'own-2'],
  ])
})

test('a newer bubble has its whole time, and other seats are left alone', () => {
  const { hear, shown } = setUp()
  hear('neighbour', 2)
  const neighbour = shown()[2]
  hear('first')
  // 'second' arrives at 2000 and gets its own timer. At 4000 the neighbour's bubble from the start
  // has gone while 'second' remains; at 4800 it has gone too.
  vi.advanceTimersByTime(2000)
  hear('second')
  // The very same object, so whoever selects only that seat sees no change.
  expect(shown()[2]).toBe(neighbour)
  vi.advanceTimersByTime(2000)
  expect(shown()).toEqual({ 1: { emoji: 'laugh', id: 'second' } })
  vi.advanceTimersByTime(800)
  expect(shown()).toEqual({})
})

test.each([
  ['refused', async () => ({ kind: 'refused', reason: 'throttled' })],
  ['failed', () => Promise.reject(new Error('no connection'))],
])('a reaction that was %s is taken back, but not the one after it', async (_, answer) => {
  const { store, hear, shown } = setUp(answer)
  store.send('fire')
  // Moves no time on, but lets the pending promises of the post settle.
  await vi.advanceTimersByTimeAsync(0)
  expect(shown()).toEqual({})

  await vi.advanceTimersByTimeAsync(1500)
  store.send('fire')
  // Takes the viewer's seat before the failure is handled. The store then finds another id there
  // and leaves the bubble alone.
  hear('newer', 0)
  await vi.advanceTimersByTimeAsync(0)
  expect(shown()).toMatchObject({ 0: { id: 'newer' } })
})

test('switched off, bubbles go at once and nothing comes in; a spectator only watches', () => {
  const { store, hear, rights, shown } = setUp()
  hear('before')
  // Only the switch from on to off clears what is shown.
  store.configure({ ...rights, enabled: false })
  expect(shown()).toEqual({})
  hear('meanwhile')
  expect(shown()).toEqual({})
  store.configure({ enabled: true, canSend: false, viewerSeat: null })
  // A spectator can't send, yet `receive` depends on `enabled` alone.
  expect(store.send('laugh')).toBe(false)
  hear('after')
  expect(shown()).toMatchObject({ 1: { id: 'after' } })
})

// Each row breaks one rule of the schema: a seat above 9, a seat that is not whole, an id over 60
// characters and a key that is no reaction.
test.each([{ seatIndex: 10 }, { seatIndex: 1.5 }, { id: 'x'.repeat(61) }, { emoji: 'rose' }])(
  'a reaction with %o is dropped',
  odd => {
    const { store, shown } = setUp()
    store.receive({ emoji: 'laugh', id: 'fine', seatIndex: 1, ...odd })
    expect(shown()).toEqual({})
  },
)

test('only the last 32 ids are remembered', () => {
  const { hear, onShown } = setUp()
  // Ids 0 to 32 are 33 ids, so the last one pushes out '0'. '1' is still known and dropped, while
  // '0' counts as new again.
  for (let id = 0; id <= 32; id++) hear(`${id}`)
  hear('1')
  expect(onShown).toHaveBeenCalledTimes(33)
  hear('0')
  expect(onShown).toHaveBeenCalledTimes(34)
})

test('an id holds the time at which it was made', () => {
  // The time in base 36 is 'loyw3v28'. Half of 36 ** 6 is 18 * 36 ** 5, and 18 is written 'i',
  // hence 'i00000'.
  expect(
    reactionId(
      () => 1_700_000_000_000,
      () => 0.5,
    ),
  ).toBe('loyw3v28-i00000')
})
