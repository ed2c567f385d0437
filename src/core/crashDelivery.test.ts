import { afterEach, expect, test, vi } from 'vitest'
import { createMemoryStore } from '@/platform/memoryStoreFixture'
import {
  createCrashReporter,
  type CrashSendOutcome,
  crashSendOutcome,
  PENDING_CRASH_KEY,
  withCrashReporting,
} from './crashDelivery'
import type { CrashReport } from './crashReport'

afterEach(() => vi.useRealTimers())

function startRun(outcome: CrashSendOutcome, storage = createMemoryStore()) {
  const sent: CrashReport[] = []
  const reporter = createCrashReporter({
    send: async report => {
      sent.push(report)
      return outcome
    },
    storage,
    context: () => ({
      device: { model: 'Tarvelo One', osVersion: '15', memoryMb: 4_096 },
      route: '/home',
      version: '1.0.0',
    }),
    runId: 'run',
  })
  return { ...reporter, sent, storage, pending: () => storage.records.get(PENDING_CRASH_KEY) }
}

test.each([
  { status: 200, type: 'TEXT/HTML; charset=utf-8', outcome: 'stop' },
  { status: 204, type: null, outcome: 'sent' },
  { status: 302, type: null, outcome: 'failed' },
  { status: 429, type: 'application/json', outcome: 'stop' },
  { status: 503, type: 'application/json', outcome: 'failed' },
])('$status with $type means "$outcome"', ({ status, type, outcome }) => {
  expect(crashSendOutcome(status, type)).toBe(outcome)
})

test('a run reports each crash once for each place, and five at most', async () => {
  const run = startRun('failed')
  const crash = new Error('Out of cards')
  for (const source of ['global', 'global', 'boundary:root']) await run.report(crash, false, source)
  expect(run.sent.map(report => report.source)).toEqual(['global', 'boundary:root'])
  for (const message of ['a', 'b', 'c', 'd', 'e']) await run.report(message, true, 'global')
  expect(run.sent).toHaveLength(5)
  expect(run.pending()).toContain('"message":"c"')
})

test('a server that wants no reports gets none for the rest of the run', async () => {
  const run = startRun('stop')
  await run.report('a', true, 'global')
  await run.report('b', true, 'global')
  expect(run.sent).toHaveLength(1)
  expect(run.pending()).toBeUndefined()
})

test('a fatal crash that could not be sent goes out at the next start, and only then', async () => {
  const crashed = startRun('failed')
  await crashed.report(new Error('Out of cards'), true, 'global')
  const next = startRun('failed', crashed.storage)
  await next.sendPending()
  await next.sendPending()
  expect(next.sent).toMatchObject([{ message: 'Out of cards', fatal: true, previousRun: true }])
})

test('a stored report that cannot be read is dropped', async () => {
  const run = startRun('sent', createMemoryStore({ [PENDING_CRASH_KEY]: '{"message":1}' }))
  await run.sendPending()
  expect(run.sent).toEqual([])
  expect(run.pending()).toBeUndefined()
})

test('a fatal error is held back until its report is out, for a moment at most', async () => {
  vi.useFakeTimers()
  const handedOn: unknown[] = []
  const quick = withCrashReporting(thrown => handedOn.push(thrown), { report: async () => {} }, 1_500)
  quick('harmless', false)
  quick('reported', true)
  expect(handedOn).toEqual(['harmless'])
  await vi.advanceTimersByTimeAsync(0)
  expect(handedOn).toEqual(['harmless', 'reported'])

  const { promise, resolve } = Promise.withResolvers<void>()
  const slow = withCrashReporting(thrown => handedOn.push(thrown), { report: () => promise }, 1_500)
  slow('slow', true)
  await vi.advanceTimersByTimeAsync(1_500)
  resolve()
  await vi.advanceTimersByTimeAsync(0)
  expect(handedOn).toEqual(['harmless', 'reported', 'slow'])
})
