/*
 * Tests the turn driver's timing and the refusal reporter. Fake timers also replace `Date.now`,
 * which serves as both the phone's and the server's clock, so every send falls on an exact
 * millisecond. `drive` scripts the answers and notes each send relative to the turn's end; a test
 * then updates the driver and advances time.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import type { TurnDeadline } from './turnDeadline'
import { createRefusalReporter, createTurnDriver, type DriverAnswer } from './turnDriver'

beforeEach(() => vi.useFakeTimers())
afterEach(() => vi.useRealTimers())

const START = Date.parse('2026-03-20T12:00:00.000Z')
const DUE = START + 10_000
const deadline: TurnDeadline = { key: `7:0@${DUE}`, dueAt: DUE, delayMs: 0 }

/** Runs a driver whose requests get these answers, the last one for good, and notes when each went out. */
function drive(answers: (DriverAnswer | null | (() => DriverAnswer | null))[]) {
  vi.setSystemTime(START)
  const sentAfterDue: number[] = []
  const onStall = vi.fn()
  const recordRoundTrip = vi.fn()
  const driver = createTurnDriver({
    send: async () => {
      sentAfterDue.push(Date.now() - DUE)
      // The send is counted before its answer is picked. With two answers, the third send takes
      // index min(3, 2) - 1 = 1, the last one again.
      const answer = answers[Math.min(sentAfterDue.length, answers.length) - 1]
      return typeof answer === 'function' ? answer() : answer
    },
    onStall,
    recordRoundTrip,
    serverNow: Date.now,
  })
  return { driver, sentAfterDue, onStall, recordRoundTrip }
}

test('a turn is asked for once it is over, and no more when it was played', async () => {
  const { driver, recordRoundTrip, sentAfterDue } = drive([{ moved: true, serverNow: DUE + 200 }])
  driver.update(deadline)
  // An equal deadline in a new object must not start a second run; the single send below shows
  // that.
  driver.update({ ...deadline })
  await vi.advanceTimersByTimeAsync(60_000)
  // The 150 is the margin added after the turn's end.
  expect(sentAfterDue).toEqual([150])
  expect(recordRoundTrip).toHaveBeenCalledWith({
    sentAt: DUE + 150,
    receivedAt: DUE + 150,
    serverNow: DUE + 200,
  })
})

test('without an answer the driver asks again, less and less often', async () => {
  const { driver, sentAfterDue } = drive([
    () => {
      // A rejected request counts the same as a null answer.
      throw new Error('No connection.')
    },
    null,
  ])
  driver.update(deadline)
  await vi.advanceTimersByTimeAsync(45_000)
  const waits = sentAfterDue.map((time, number) => time - (sentAfterDue[number - 1] ?? 0))
  // The wait doubles from 400 to 6_400; the next would be 12_800, but is capped at 10_000.
  expect(waits).toEqual([150, 400, 800, 1_600, 3_200, 6_400, 10_000, 10_000])
})

test('a server that does not play a turn which is over is told so again, and the match read anew', async () => {
  const { driver, onStall, sentAfterDue } = drive([null, { moved: false, serverNow: DUE + 1 }])
  driver.update(deadline)
  await vi.advanceTimersByTimeAsync(35_000)
  // The request that got no answer does not lengthen the first wait.
  expect(sentAfterDue).toEqual([150, 550, 2_050, 5_050, 11_050, 21_050])
  expect(onStall).toHaveBeenCalledTimes(5)
})

test('a server whose clock is behind is given the time it needs', async () => {
  const { driver, sentAfterDue } = drive([
    { moved: false, serverNow: DUE - 2_000 },
    { moved: true, serverNow: DUE },
  ])
  driver.update(deadline)
  await vi.advanceTimersByTimeAsync(60_000)
  // The server is 2_000 short of the turn's end, so the wait is 2_000 + 150, more than the 400 of
  // a first retry.
  expect(sentAfterDue).toEqual([150, 150 + 2_150])
})

test('a new turn replaces the old one, whose answer then means nothing', async () => {
  const next = { key: `8:1@${DUE + 5_000}`, dueAt: DUE + 5_000, delayMs: 1_200 }
  const { driver, onStall, sentAfterDue } = drive([
    () => {
      // Replaces the turn while its request is still under way, so the answer returned next
      // belongs to a run that is no longer current.
      driver.update(next)
      return { moved: false, serverNow: DUE + 1 }
    },
    { moved: true, serverNow: DUE },
  ])
  driver.update(deadline)
  await vi.advanceTimersByTimeAsync(60_000)
  // The new turn is due 5_000 later and adds its own delay of 1_200 to the margin.
  expect(sentAfterDue).toEqual([150, 5_000 + 150 + 1_200])
  expect(onStall).not.toHaveBeenCalled()
})

test('the driver ends with its table, and gives a hopeless turn up', async () => {
  const left = drive([null])
  left.driver.update(deadline)
  await vi.advanceTimersByTimeAsync(11_000)
  left.driver.stop()
  await vi.advanceTimersByTimeAsync(60_000)
  // Sends went out at 150 and 550 after the turn's end. The third, set for 1_350, was cancelled by
  // the stop at 1_000.
  expect(left.sentAfterDue).toHaveLength(2)

  const hopeless = drive([null])
  hopeless.driver.update(deadline)
  await vi.advanceTimersByTimeAsync(3_600_000)
  // An hour is ample for all 90 attempts at no more than 10 seconds apart, so the count shows the
  // limit.
  expect(hopeless.sentAfterDue).toHaveLength(90)
})

test('a player is told once that their turn was not played', () => {
  const reports = createRefusalReporter()
  expect([reports('a', true), reports('a', true)]).toEqual([true, false])
  // The first refusal came too early and is passed over, the second is reported, and a third stays
  // silent although it was due.
  expect([reports('b', false), reports('b', false), reports('b', true)]).toEqual([false, true, false])
})
