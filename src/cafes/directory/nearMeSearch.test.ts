/*
 * Tests the near-me search against a pretend phone, with fake timers in place of real waiting.
 * Each test replaces the phone's answers that matter to it, starts a search by request or by
 * itself, moves the clock and then reads the state. Together they cover the outcomes, the age of a
 * position and searches that overlap.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { createNearMe, type LocationOperations } from './nearMeSearch'

const medina = { latitude: 36.80649, longitude: 10.18151 }

/**
 * The wait runs on the fake clock, so it ends when a test advances the timers.
 */
const after = <Answer>(ms: number, answer: Answer) =>
  new Promise<Answer>(resolve => setTimeout(() => resolve(answer), ms))
const yes = async () => true
const no = async () => false
const fail = () => Promise.reject(new Error('No location.'))

/**
 * By default everything is allowed and a fix comes at once, with no remembered place, so that a
 * search has to reach `current`.
 */
const phone = (differences: Partial<LocationOperations> = {}) =>
  createNearMe({
    isGranted: yes,
    requestPermission: yes,
    servicesEnabled: yes,
    lastKnown: async () => null,
    current: async () => medina,
    ...differences,
  })

beforeEach(() => void vi.useFakeTimers())
afterEach(() => void vi.useRealTimers())

// The late fix takes 8001 ms, just past the limit of 8000. The 20 seconds of thinking do no harm,
// because the deadline starts after the permission is answered.
test.each([
  { status: 'denied', when: 'the player refuses', requestPermission: no },
  { status: 'denied', when: 'the question fails', requestPermission: fail },
  { status: 'unavailable', when: 'there is no fix', current: fail },
  { status: 'located', when: 'the phone remembers', lastKnown: async () => medina, current: fail },
  { status: 'located', when: 'only remembering fails', lastKnown: fail },
  { status: 'timeout', when: 'the fix comes late', current: () => after(8001, medina) },
  { status: 'located', when: 'the player thinks long', requestPermission: () => after(20_000, true) },
])('$status when $when', async ({ status, ...differences }) => {
  const nearMe = phone(differences)
  // Not awaited, since the search may need the timers that are run below. The status turns to
  // locating before the first wait.
  void nearMe.locate()
  expect(nearMe.getState().status).toBe('locating')
  await vi.runAllTimersAsync()
  expect(nearMe.getState().status).toBe(status)
})

test('a search by itself asks nothing, and keeps no more than the neighbourhood', async () => {
  const current = vi.fn<LocationOperations['current']>(async () => medina)
  const nearMe = phone({ current, requestPermission: fail })
  await nearMe.resume()
  await nearMe.resume()
  // One call for two resumes, as the second finds a fresh position. False means that the system
  // may not prompt the player.
  expect(current.mock.calls).toEqual([[false]])
  // Three decimals remain: 36.80649 becomes 36.806 and 10.18151 becomes 10.182.
  expect(nearMe.getState().position).toEqual({ latitude: 36.806, longitude: 10.182 })
})

test('after five minutes the player is looked for again, and stays where they were until found', async () => {
  const sousse = { latitude: 35.825, longitude: 10.636 }
  const current = vi.fn<LocationOperations['current']>(fail)
  const nearMe = phone({ current })
  const seen: unknown[] = []
  nearMe.subscribe(() => seen.push(nearMe.getState().position?.latitude))
  current.mockResolvedValueOnce(medina)
  await nearMe.resume()
  // At exactly 300,000 ms the position is no longer fresh, so the next resume searches and fails.
  // That failure adds nothing to `seen`, because the old position stays; the following resume
  // finds the new place.
  await vi.advanceTimersByTimeAsync(300_000)
  await nearMe.resume()
  current.mockResolvedValueOnce(sousse)
  await nearMe.resume()
  expect(seen).toEqual([undefined, 36.806, 35.825])
})

test.each([{ isGranted: no }, { servicesEnabled: fail }])('nothing starts by itself with %o', async lack => {
  const nearMe = phone(lack)
  await nearMe.resume()
  expect(nearMe.getState().status).toBe('idle')
})

test('a player who stops the search is not found until they ask again', async () => {
  const nearMe = phone({ current: () => after(1000, medina) })
  void nearMe.locate()
  await vi.advanceTimersByTimeAsync(500)
  // Stops the search halfway, so the fix that arrives at 1000 ms is ignored. The resume after it
  // returns at once, and a new `locate` lifts the stop.
  nearMe.clear()
  void nearMe.resume()
  await vi.runAllTimersAsync()
  expect(nearMe.getState()).toEqual({ status: 'idle', position: null })

  void nearMe.locate()
  await vi.runAllTimersAsync()
  expect(nearMe.getState().status).toBe('located')
})

test('the end of an older search does not undo a newer one', async () => {
  const waits = [9000, 100]
  const nearMe = phone({ current: () => after(waits.shift()!, medina) })
  void nearMe.locate()
  // Lets the first search reach `current` and take the wait of 9000 before the second starts and
  // takes 100. The second is answered first, and the first runs out of time much later without
  // effect.
  await vi.advanceTimersByTimeAsync(10)
  void nearMe.locate()
  await vi.runAllTimersAsync()
  expect(nearMe.getState().status).toBe('located')
})
