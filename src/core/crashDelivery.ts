import type { KeyValueStore } from '@/platform/keyValueStore'
import type { UncaughtErrorHandler } from '@/platform/uncaughtErrors'
import { type CrashContext, type CrashReport, describeError, parseStoredReport } from './crashReport'

export const PENDING_CRASH_KEY = 'Tarvelo:pending-crash'
export const CRASH_REPORTS_PER_RUN = 5

/** "stop": the server wants no reports. "failed": it could not be asked, or is in trouble. */
export type CrashSendOutcome = 'sent' | 'stop' | 'failed'

export function crashSendOutcome(status: number, contentType: string | null): CrashSendOutcome {
  if (contentType?.toLowerCase().includes('text/html')) return 'stop'
  if (status >= 200 && status < 300) return 'sent'
  return status >= 400 && status < 500 ? 'stop' : 'failed'
}

type Parts = {
  send: (report: CrashReport) => Promise<CrashSendOutcome>
  storage: KeyValueStore
  context: () => CrashContext
  runId: string
  now?: () => number
  limit?: number
}

export type CrashReporter = ReturnType<typeof createCrashReporter>

/** Reports a few crashes of this run. Never throws. */
export function createCrashReporter(parts: Parts) {
  const { send, storage, context, runId, now = Date.now, limit = CRASH_REPORTS_PER_RUN } = parts
  const seen = new Set<string>()
  let deliveries = 0
  let stopped = false

  const isSilent = () => stopped || deliveries >= limit

  const deliver = async (report: CrashReport) => {
    if (isSilent()) return null
    deliveries += 1
    const outcome = await send(report).catch(() => 'failed' as const)
    if (outcome === 'stop') stopped = true
    return outcome
  }

  const compose = (error: unknown, fatal: boolean, source: string): CrashReport => {
    const { device, route, version } = context()
    const { message, name, stack } = describeError(error)
    return {
      at: now(),
      device,
      fatal,
      message,
      name,
      previousRun: false,
      route,
      session: runId,
      source,
      stack,
      version,
    }
  }

  const isRepeat = ({ source, name, message, stack }: CrashReport) => {
    const identity = JSON.stringify([source, name, message, stack?.split('\n')[1] ?? ''])
    if (seen.has(identity)) return true
    seen.add(identity)
    return false
  }

  /** A fatal crash may end the application before its report is out: the next start sends it then. */
  const deliverFatal = async (report: CrashReport) => {
    const record = JSON.stringify({ ...report, previousRun: true })
    const [stored, outcome] = await Promise.all([
      storage.setItem(PENDING_CRASH_KEY, record).then(
        () => true,
        () => false,
      ),
      deliver(report),
    ])
    if (stored && (outcome === 'sent' || outcome === 'stop')) await storage.removeItem(PENDING_CRASH_KEY)
  }

  return {
    report: async (error: unknown, fatal: boolean, source: string) => {
      try {
        if (isSilent()) return
        const report = compose(error, fatal, source)
        if (isRepeat(report)) return
        await (fatal ? deliverFatal(report) : deliver(report))
      } catch {
        // A crash in the crash reporter helps nobody.
      }
    },

    /** Sends what an earlier run could not. It is removed first, so that it is tried only once. */
    sendPending: async () => {
      try {
        const text = await storage.getItem(PENDING_CRASH_KEY)
        if (!text) return
        await storage.removeItem(PENDING_CRASH_KEY)
        const report = parseStoredReport(text)
        if (report) await deliver(report)
      } catch {
        // The device's store is in trouble, and the report is lost.
      }
    },
  }
}

/** Reports uncaught errors. A fatal one reaches the platform's handler once the report is sent, or after a timeout. */
export const withCrashReporting =
  (
    previous: UncaughtErrorHandler,
    reporter: Pick<CrashReporter, 'report'>,
    holdMs: number,
  ): UncaughtErrorHandler =>
  (thrown, isFatal = false) => {
    const reported = reporter.report(thrown, isFatal, 'global')
    if (!isFatal) return previous(thrown, isFatal)

    let handedOn = false
    const handOn = () => {
      if (handedOn) return
      handedOn = true
      clearTimeout(hold)
      previous(thrown, isFatal)
    }
    const hold = setTimeout(handOn, holdMs)
    void reported.then(handOn)
  }
