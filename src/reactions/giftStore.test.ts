/*
 * Checks the gift store with a fake server and fake timers: one gift at a time, the pause after
 * it, which id a retry carries, what the player is told, and how long gifts stay in the air. The
 * ids are counted, so the calls to the server show whether an id was used again or newly made.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { createTableGiftsStore } from './giftStore'
import { giftFailureMessage } from './giftTexts'

beforeEach(() => void vi.useFakeTimers())
afterEach(() => void vi.useRealTimers())

const sent = { kind: 'sent', balance: 900, fromSeat: 0, relayed: true }

/**
 * Only the error "no answer" leaves the outcome open here. Gifts that are heard come from seat 1,
 * while the answer `sent` names seat 0.
 */
function setUp() {
  let made = 0
  const post = vi.fn(async (): Promise<unknown> => sent)
  const rights = { enabled: true, canSend: true }
  const store = createTableGiftsStore({
    ...rights,
    newId: () => `gift-${++made}`,
    post,
    isUnknownOutcome: error => error === 'no answer',
  })
  const hear = (id: string, gift = 'rose') => store.receive({ gift, id, fromSeat: 1, toSeat: 2 })
  return { store, post, hear, rights, shown: () => store.getState().shown.map(({ id }) => id) }
}

test('one gift at a time, shown once, and then a pause', async () => {
  const { store, post, hear, shown } = setUp()
  const first = store.send('rose', 2)
  // Skipped before an id is made, which is why the later tea gets gift-2.
  expect(await store.send('tea', 2)).toEqual({ kind: 'skipped' })
  // The event comes before the answer with the same id, so the answer must not show the gift
  // again.
  hear('gift-1')
  expect(await first).toEqual(sent)
  expect(shown()).toEqual(['gift-1'])
  expect(await store.send('tea', 2)).toEqual({ kind: 'skipped' })
  vi.advanceTimersByTime(2500)
  await store.send('tea', 2)
  expect(post.mock.calls).toEqual([
    ['rose', 2, 'gift-1'],
    ['tea', 2, 'gift-2'],
  ])
})

// Ids are kept by gift and seat. Rose to seat 2 keeps gift-2 through a rejected retry and drops it
// once an answer is read; a refusal frees gift-3 in the same way. An answer without a balance
// cannot be read and counts as unknown.
test('a gift that may have been paid keeps its id, whatever is tried meanwhile, until its answer is read', async () => {
  const { store, post } = setUp()
  const story = [
    { gift: 'rose', seat: 2, answer: 'too many requests', id: 'gift-1', unknown: false },
    { gift: 'rose', seat: 2, answer: 'no answer', id: 'gift-2', unknown: true },
    { gift: 'rose', seat: 3, answer: { kind: 'sent' }, id: 'gift-3', unknown: true },
    { gift: 'tea', seat: 2, answer: sent, id: 'gift-4' },
    { gift: 'rose', seat: 2, answer: 'too many requests', id: 'gift-2', unknown: true },
    { gift: 'rose', seat: 2, answer: sent, id: 'gift-2' },
    { gift: 'rose', seat: 2, answer: sent, id: 'gift-5' },
    { gift: 'rose', seat: 3, answer: { kind: 'refused', reason: 'throttled' }, id: 'gift-3' },
    { gift: 'rose', seat: 3, answer: sent, id: 'gift-6' },
  ] as const
  // What is left in `failure` is `unknown`, where a row has it; the other rows check only the id.
  for (const { gift, seat, answer, id, ...failure } of story) {
    if (typeof answer === 'string') post.mockRejectedValue(answer)
    else post.mockResolvedValue(answer)
    expect(await store.send(gift, seat)).toMatchObject(failure)
    expect(post).toHaveBeenLastCalledWith(gift, seat, id)
    // Lets the pause after a sent gift run out; otherwise the next send would be skipped.
    vi.advanceTimersByTime(2500)
  }
})

test('a gift that the table has seen was sent, and the next one is another', async () => {
  const { store, post, hear } = setUp()
  // The event arrives while the request is still open, so the store knows the sender by the time
  // the request fails.
  post.mockImplementationOnce(async () => {
    hear('gift-1')
    throw 'no answer'
  })
  expect(await store.send('rose', 2)).toMatchObject({ kind: 'sent' })
  vi.advanceTimersByTime(2500)

  // Its event comes after the player was told that the same gift is never paid twice.
  post.mockRejectedValueOnce('no answer')
  // No time has to pass after this one, since only a sent gift starts the pause.
  expect(await store.send('rose', 2)).toMatchObject({ unknown: true })
  // A late event does not drop the kept id, so the next try still goes out as gift-2.
  hear('gift-2')
  await store.send('rose', 2)
  expect(post.mock.calls).toEqual([
    ['rose', 2, 'gift-1'],
    ['rose', 2, 'gift-2'],
    ['rose', 2, 'gift-2'],
  ])
})

// The fourth answer lacks the sender's seat and cannot be read. The last lacks only `relayed`,
// which falls back to true.
test.each([
  [{ kind: 'refused', reason: 'insufficient' }, 'Not enough game points for that gift.'],
  [{ kind: 'refused', reason: 'throttled' }, 'Wait a moment before the next gift.'],
  [{ kind: 'refused', reason: 'eclipse' }, 'The gift could not be sent. Nothing was spent.'],
  [
    { kind: 'sent', balance: 900 },
    'No answer from Tarvelo. Try the same gift again: it is never paid twice.',
  ],
  [sent, null],
  [{ kind: 'sent', balance: 900, fromSeat: 0 }, null],
])('after the answer %o the player reads: %s', async (answer, message) => {
  const { store, post } = setUp()
  post.mockResolvedValue(answer)
  expect(giftFailureMessage(await store.send('rose', 1))).toBe(message)
})

test('six gifts in the air, each for its time; flowers stay longest', () => {
  const { store, hear, rights, shown } = setUp()
  hear('flowers', 'flowers')
  // Other gifts would be gone after 3400 ms; flowers have 6500.
  vi.advanceTimersByTime(3400)
  expect(shown()).toEqual(['flowers'])
  // With the flowers these make eight, and the oldest two give way. The second g is dropped as
  // already seen.
  for (const id of 'abcdefg') hear(id)
  hear('g')
  expect(shown()).toEqual([...'bcdefg'])
  vi.advanceTimersByTime(3400)
  expect(shown()).toEqual([])

  hear('late')
  // Turning gifts off clears those in the air, and later events are not shown.
  store.configure({ ...rights, enabled: false })
  hear('later')
  expect(shown()).toEqual([])
})
