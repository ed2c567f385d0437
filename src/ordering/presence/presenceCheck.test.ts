/*
 * Runs the presence store with a scripted phone and server, and takeFix with a receiver that never
 * answers. The rows pair the server's answers, in the order they are asked for, with the expected
 * presence and the expected knowledge of whether the café goes by location.
 */
import { afterEach, expect, test, vi } from 'vitest'
import { type CheckOutcome, createPresenceCheck, type PresenceOperations } from './presenceCheck'
import { FIX_TIMEOUT_MS, takeFix } from './takeFix'

const fix = { latitude: 36.8, longitude: 10.2, accuracy: 12 }

/** A phone that finds itself, and a server that gives these answers in turn. */
const phoneWith = (answers: CheckOutcome[], quirks: Partial<PresenceOperations> = {}) =>
  createPresenceCheck({
    permission: async () => 'granted',
    request: async () => true,
    servicesOn: async () => true,
    enableServices: async () => true,
    fix: async () => fix,
    // Each check uses up one answer. A first check without a location takes one before the located
    // check takes the next, and an empty list answers 'failed'.
    check: async () => answers.shift() ?? 'failed',
    ...quirks,
  })

const unasked: Partial<PresenceOperations> = { permission: async () => 'undetermined' }
const switchedOff = { servicesOn: async () => false }

type Row = [string, CheckOutcome[], Partial<PresenceOperations>, string, boolean | null]

test.each<Row>([
  ['a café without a position needs no permission', ['unpinned'], unasked, 'open', false],
  ['nor does a server without the check', ['missing'], unasked, 'open', false],
  ['a failed first check settles nothing', ['failed'], {}, 'failed', null],
  ['"inside" without a place is not believed', ['inside', 'outside'], {}, 'outside', true],
  ['doubt is in favour of the guest', ['unknown', 'uncertain'], {}, 'open', true],
  ['no dialog comes unasked for the permission', ['unknown', 'inside'], unasked, 'explain', true],
  ['nor for location being off', ['unknown', 'inside'], switchedOff, 'services_off', true],
  ['a failing receiver', ['unknown'], { fix: () => Promise.reject(new Error()) }, 'imprecise', true],
])('%s', async (_, answers, quirks, kind, located) => {
  const check = phoneWith(answers, quirks)
  await check.getState().run(false)
  expect(check.getState()).toMatchObject({ presence: { kind }, located })
})

test("the guest's own tap brings the system's dialogs, and goes on after them", async () => {
  // Both the permission and the location service are missing, so reaching 'open' takes a yes from
  // request and from enableServices.
  const check = phoneWith(['unknown', 'inside'], { ...unasked, ...switchedOff })
  await check.getState().run(true)
  expect(check.getState().presence.kind).toBe('open')
})

test('a refused order outweighs a check that was still under way', async () => {
  // On its own this answer would open ordering and set located to false. The apply below starts a
  // later turn, so the running check drops its result.
  const check = phoneWith(['unpinned'])
  const running = check.getState().run(false)
  check.getState().apply({ kind: 'outside' })
  await running
  expect(check.getState()).toMatchObject({ presence: { kind: 'outside' }, located: true })
})

afterEach(() => vi.useRealTimers())

test.each([
  { age: 4_999, accuracy: 12, taken: fix },
  { age: 5_000, accuracy: 12, taken: null },
  { age: -1, accuracy: 12, taken: null },
  { age: 0, accuracy: null, taken: null },
])('with a silent receiver, a place $age ms old and exact to $accuracy gives $taken', async row => {
  // The clock is faked along with the timers, so the age stays exact at the limit: 4,999 ms passes
  // and 5,000 does not.
  vi.useFakeTimers()
  const last = { ...fix, accuracy: row.accuracy, timestamp: Date.now() - row.age }
  const taking = takeFix(
    { lastSighting: async () => last, exactSighting: () => new Promise(() => {}) },
    false,
  )
  // Moves past the whole deadline. Without a usable remembered place, takeFix then gives up on the
  // silent receiver and returns null.
  await vi.advanceTimersByTimeAsync(FIX_TIMEOUT_MS)
  expect(await taking).toEqual(row.taken)
})
