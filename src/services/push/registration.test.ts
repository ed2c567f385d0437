/*
 * Tests the life of a push token: registering it, renewing it after a day, and withdrawing it even
 * when the backend is down or the player has left. Each test opens a phone with storage in memory
 * and fake services, and launches one or more registrations on it. What counts is which tokens
 * were sent, in whose name, and what stayed in storage.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import type { PlayerSession } from '@/core/authState'
import { sessionOf } from '@/core/backendFixture'
import { createMemoryStore } from '@/platform/memoryStoreFixture'
import { createPushRegistration, PUSH_REGISTERED_KEY } from './registration'
import { WITHDRAWAL_RETRY_MS } from './withdrawals'

const HOUR = 3_600_000
/**
 * Everything here permits a registration; the tests change single fields.
 */
const amel = { userId: 'amel', leaseHeld: true, allowed: true }

// Faked timers and `phone.clock` are separate: advancing the timers leaves the clock given to the
// registration where it is, and the tests set that one by hand.
beforeEach(() => void vi.useFakeTimers({ now: 0 }))
afterEach(() => vi.useRealTimers())

/**
 * Storage and services belong to the phone, while each `launch()` makes a new registration over
 * them. A second launch is thus a restart, which keeps the records and loses what was in memory.
 */
function openPhone(platform = 'android') {
  const storage = createMemoryStore()
  const clock = { now: 0 }
  const service = {
    getToken: vi.fn(async (): Promise<unknown> => ' first '),
    register: vi.fn(async (_token: string) => {}),
    unregister: vi.fn(async (_token: string, _call: { accessToken: string }) => {}),
    readSession: vi.fn(async (): Promise<PlayerSession | null> => sessionOf('amel')),
    encryptedStore: createMemoryStore(),
  }
  const launch = () => createPushRegistration({ platform, storage, now: () => clock.now, ...service })
  const registered = () => service.register.mock.calls.map(([token]) => token)
  return { ...service, storage, clock, launch, registered }
}

test('a registration outlives a restart for a day, and is then renewed', async () => {
  const phone = openPhone()
  const running = phone.launch()
  // Two calls at once must share one request for the token.
  await Promise.all([running.sync(amel), running.sync(amel)])
  // 23 hours are within the day, so the stored record is enough and the token is not even asked
  // for; at 25 hours it is sent again.
  phone.clock.now = 23 * HOUR
  await phone.launch().sync(amel)
  expect(phone.getToken).toHaveBeenCalledOnce()
  expect(phone.registered()).toEqual(['first'])

  phone.clock.now = 25 * HOUR
  await phone.launch().sync(amel)
  expect(phone.registered()).toEqual(['first', 'first'])
  // The renewal also moves the stored time, so the next day is counted from here.
  expect(JSON.parse(phone.storage.records.get(PUSH_REGISTERED_KEY)!).at).toBe(25 * HOUR)
})

test.each([
  { why: 'nobody is signed in', state: { ...amel, userId: null } },
  { why: 'another phone plays', state: { ...amel, leaseHeld: false } },
  { why: 'notifications are off', state: { ...amel, allowed: false } },
  { why: 'this is no phone', state: amel, platform: 'web' },
])('not even the token is asked for when $why', async ({ state, platform }) => {
  const phone = openPhone(platform)
  await phone.launch().sync(state)
  expect(phone.getToken).not.toHaveBeenCalled()
})

test('whatever goes wrong stores nothing, and the next occasion tries again', async () => {
  const phone = openPhone()
  // Four failures in a row: the token is refused, then blank, then `register` fails twice. The
  // fifth sync succeeds, which makes three calls of `register` in all.
  phone.getToken.mockRejectedValueOnce(new Error('no service')).mockResolvedValueOnce('  ')
  phone.register.mockRejectedValueOnce(new Error('refused')).mockRejectedValueOnce(new Error('offline'))
  const running = phone.launch()
  for (let failure = 0; failure < 4; failure++) await running.sync(amel)
  expect(phone.storage.records.size).toBe(0)
  await running.sync(amel)
  expect(phone.registered()).toHaveLength(3)
  expect(phone.storage.records.size).toBe(2)
})

test('a request for the token that hangs counts as failed', async () => {
  const phone = openPhone()
  // This promise never settles, so the sync below is not awaited. Once 30 seconds have passed it
  // must have been given up, or the second sync would be held up behind it.
  phone.getToken.mockReturnValueOnce(new Promise(() => {}))
  const running = phone.launch()
  void running.sync(amel)
  await vi.advanceTimersByTimeAsync(30_000)
  void running.sync(amel)
  await vi.advanceTimersByTimeAsync(0)
  expect(phone.registered()).toEqual(['first'])
})

test('another player, and a token that changed before the stored one was read, are registered at once', async () => {
  const phone = openPhone()
  await phone.launch().sync(amel)
  await phone.launch().sync({ ...amel, userId: 'bilel' })

  phone.getToken.mockResolvedValue('second')
  const running = phone.launch()
  // Called before this launch has read the stored record, which must not then pass for a valid
  // registration of the new token.
  running.tokenChanged()
  await running.sync({ ...amel, userId: 'bilel' })
  // 'first' appears twice because the same token was registered once for each player.
  expect(phone.registered()).toEqual(['first', 'first', 'second'])
})

test('the token is withdrawn even after a restart, and turning on again does not wait a day', async () => {
  const phone = openPhone()
  // Nothing has been registered yet, so there is no token to withdraw.
  await phone.launch().unregister()
  expect(phone.unregister).not.toHaveBeenCalled()

  await phone.launch().sync(amel)
  // This launch has registered nothing itself, so the token it withdraws must come from storage.
  const running = phone.launch()
  await running.unregister()
  await running.sync(amel)
  await running.unregister()
  await running.sync(amel)
  expect(phone.unregister.mock.calls.map(([token]) => token)).toEqual(['first', 'first'])
  // The clock never moved: each withdrawal ended the stored registration, and each sync after it
  // had to register anew.
  expect(phone.registered()).toHaveLength(3)
})

/** Amel's token is registered, and the backend was down when she withdrew it. */
async function phoneThatOwes() {
  const phone = openPhone()
  const running = phone.launch()
  await running.sync(amel)
  phone.unregister.mockRejectedValueOnce(new Error('offline'))
  await running.unregister()
  // Forgets the failed call, so that the tests count only the repeats.
  phone.unregister.mockClear()
  const sentWith = () => phone.unregister.mock.calls.map(([, call]) => call.accessToken)
  return { ...phone, running, sentWith }
}

test("a withdrawal is repeated until it is answered, in the player's name even after a sign-out", async () => {
  const phone = await phoneThatOwes()
  phone.readSession.mockResolvedValue(null)
  phone.unregister.mockRejectedValueOnce(new Error('still offline'))
  // Five periods are more than needed: the first repeat fails and the second is answered. Exactly
  // two calls therefore show that the repeating stops.
  await vi.advanceTimersByTimeAsync(5 * WITHDRAWAL_RETRY_MS)
  expect(phone.sentWith()).toEqual([sessionOf('amel').access_token, sessionOf('amel').access_token])
  // The owed withdrawal is removed once it has been answered.
  expect(phone.encryptedStore.records.size).toBe(0)
})

test('a withdrawal outlives a restart, drops an expired access token and then waits for its player', async () => {
  const phone = await phoneThatOwes()
  phone.clock.now = 2 * HOUR
  // One launch for each session in turn: nobody, another player, Amel with a new session, and Amel
  // once more. Only the third may send; the fourth shows that an answered withdrawal is not sent
  // again.
  for (const session of [null, sessionOf('bilel'), sessionOf('amel', 2), sessionOf('amel', 3)]) {
    phone.readSession.mockResolvedValue(session)
    await phone.launch().repeatWithdrawals()
    expect([...phone.encryptedStore.records.values()].join()).not.toContain(sessionOf('amel').access_token)
  }
  expect(phone.sentWith()).toEqual([sessionOf('amel', 2).access_token])
})

test('turning on again cancels the withdrawal that is owed', async () => {
  const phone = await phoneThatOwes()
  await phone.running.sync(amel)
  // A whole period passes in silence; a repeat now would take away the registration that was just
  // made.
  await vi.advanceTimersByTimeAsync(WITHDRAWAL_RETRY_MS)
  expect(phone.sentWith()).toEqual([])
})

test("the next player's registration, which may fail, does not cancel the last player's withdrawal", async () => {
  const phone = await phoneThatOwes()
  phone.readSession.mockResolvedValue(sessionOf('bilel'))
  // Bilel's registration fails, so it cannot have replaced Amel's. Her withdrawal must still go
  // out, and with her access token, although the session read by now is his.
  phone.register.mockRejectedValueOnce(new Error('offline'))
  await phone.running.sync({ ...amel, userId: 'bilel' })
  await vi.advanceTimersByTimeAsync(WITHDRAWAL_RETRY_MS)
  expect(phone.sentWith()).toEqual([sessionOf('amel').access_token])
})

test('a registration that is answered after its withdrawal is withdrawn again, and not stored', async () => {
  const phone = openPhone()
  const running = phone.launch()
  // The withdrawal starts while the registration is still waiting for its answer.
  phone.register.mockImplementationOnce(() => running.unregister())
  await running.sync(amel)
  // One call comes from `unregister`, the other follows the late answer, after which the backend
  // may hold the token again.
  expect(phone.unregister).toHaveBeenCalledTimes(2)
  await phone.launch().sync(amel)
  // A new launch registers again, which shows that the first registration left no valid record.
  expect(phone.registered()).toHaveLength(2)
})
