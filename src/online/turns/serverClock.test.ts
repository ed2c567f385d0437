/*
 * Checks the server clock's estimate, with a new clock in each test so that no samples carry over.
 * Every time is passed in, so the results don't depend on the device's clock or on timers. `trip`
 * places the server's time in the middle of the round trip, which makes the recorded offset
 * exactly `ahead`.
 */
import { expect, test } from 'vitest'
import { createServerClock } from './serverClock'

const T = Date.parse('2026-03-20T12:00:00.000Z')
const minute = 60_000

/** An answer that came at `receivedAt`, from a server whose clock is ahead by `ahead`. */
const trip = (receivedAt: number, rtt: number, ahead: number) => ({
  sentAt: receivedAt - rtt,
  receivedAt,
  serverNow: receivedAt - rtt / 2 + ahead,
})

test('the quickest of the recent round trips tells the time', () => {
  const { recordRoundTrip, serverNow } = createServerClock()
  // With nothing recorded the offset is 0.
  expect(serverNow(T)).toBe(T)
  recordRoundTrip(trip(T, 80, 3_000))
  recordRoundTrip(trip(T + minute, 500, 9_000))
  recordRoundTrip(trip(T + minute, 80, 9_000))
  // Two trips took 80 ms. The sort is stable, so the earlier one wins, with 3_000.
  expect(serverNow(T + minute)).toBe(T + minute + 3_000)
  // For five minutes.
  expect(serverNow(T + 5 * minute)).toBe(T + 5 * minute + 3_000)
  // One millisecond past the sample's life the first trip drops out, and the 80 ms trip that is
  // left says 9_000.
  expect(serverNow(T + 5 * minute + 1)).toBe(T + 5 * minute + 1 + 9_000)
})

test('the last that was heard serves until something newer comes', () => {
  const { recordRoundTrip, recordStamp, serverNow } = createServerClock()
  recordRoundTrip(trip(T, 80, -60 * minute))
  recordRoundTrip(trip(T, 500, -61 * minute))
  // Both samples are over five minutes old, so the last one serves although it was slower: 6 - 61
  // = -55 minutes.
  expect(serverNow(T + 6 * minute)).toBe(T - 55 * minute)
  // The phone's clock was put right.
  recordStamp(new Date(T + 7 * minute).toISOString(), T + 7 * minute)
  // The stamp is three minutes old, past its two, but it still counts because it is newer than the
  // last sample. Its offset of 0 beats -61 minutes.
  expect(serverNow(T + 10 * minute)).toBe(T + 10 * minute)
})

test('only the last five round trips count', () => {
  const { recordRoundTrip, serverNow } = createServerClock()
  recordRoundTrip(trip(T, 10, 1_000))
  // Five more push the first out, although its 10 ms would have won.
  for (let number = 0; number < 5; number++) recordRoundTrip(trip(T, 100, 2_000))
  expect(serverNow(T)).toBe(T + 2_000)
})

test('what can’t have happened is not counted', () => {
  const { recordRoundTrip, recordStamp, serverNow } = createServerClock()
  // A trip of -1 ms, an offset that is not a number and a text that is no date are all dropped.
  recordRoundTrip({ sentAt: T, receivedAt: T - 1, serverNow: T + 5_000 })
  recordRoundTrip({ sentAt: T, receivedAt: T, serverNow: NaN })
  recordStamp('', T)
  recordStamp('yesterday', T)
  expect(serverNow(T)).toBe(T)
})

test('for two minutes, it is never earlier than the last change that arrived', () => {
  const { recordRoundTrip, recordStamp, serverNow } = createServerClock()
  recordRoundTrip(trip(T, 100, 1_000))
  recordStamp(new Date(T + 4_000).toISOString(), T)
  // An offset of 2_000 does not replace the fresher-than-two-minutes stamp of 4_000.
  recordStamp(new Date(T + 2_000).toISOString(), T)
  expect(serverNow(T + 2 * minute)).toBe(T + 2 * minute + 4_000)
  // The stamp has run out and is no newer than the round trip, whose 1_000 counts again.
  expect(serverNow(T + 2 * minute + 1)).toBe(T + 2 * minute + 1 + 1_000)
  // By now any other may take its place.
  recordStamp(new Date(T + 3 * minute + 2_000).toISOString(), T + 3 * minute)
  expect(serverNow(T + 3 * minute)).toBe(T + 3 * minute + 2_000)
})
