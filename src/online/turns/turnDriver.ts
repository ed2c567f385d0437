import type { ActionState } from '../actions/gameAction'
import { recordServerRoundTrip, serverNow as estimatedServerNow } from './serverClock'
import type { TurnDeadline } from './turnDeadline'

/** All in milliseconds. */
const MARGIN = 150
const FIRST_RETRY = 400
const FIRST_STALL_RETRY = 1_500
const MAX_RETRY = 10_000

const MAX_ATTEMPTS = 90

/** What one request told. Null stands for a request that got no answer. */
export type DriverAnswer = {
  /** The server has played the turn. */
  moved: boolean
  serverNow: number | null
}

export const driverAnswer = (outcome: ActionState | null): DriverAnswer | null =>
  outcome && { moved: outcome.kind === 'applied', serverNow: outcome.serverNow ?? null }

type Parts = {
  /** Asks the server to play the turn. */
  send: () => Promise<DriverAnswer | null>
  /** The turn is over by the server's own clock, and yet it was not played. */
  onStall?: () => void
  now?: () => number
  serverNow?: () => number
  recordRoundTrip?: typeof recordServerRoundTrip
}

export type TurnDriver = ReturnType<typeof createTurnDriver>

/** Sends the timeout request for a turn that has run out, and retries with backoff while it is the current one. */
export function createTurnDriver({
  send,
  onStall,
  now = Date.now,
  serverNow = estimatedServerNow,
  recordRoundTrip = recordServerRoundTrip,
}: Parts) {
  type Run = TurnDeadline & { attempts: number; unanswered: number; stalls: number }
  let current: Run | null = null
  let timer: ReturnType<typeof setTimeout> | undefined

  const attemptIn = (run: Run, wait: number) => {
    timer = setTimeout(() => void attempt(run), Math.max(0, wait))
  }

  const retry = (
    run: Run,
    { base, count, atLeast = 0 }: { base: number; count: number; atLeast?: number },
  ) => {
    if (run.attempts >= MAX_ATTEMPTS) return
    attemptIn(run, Math.max(atLeast, Math.min(MAX_RETRY, base * 2 ** (count - 1))))
  }

  async function attempt(run: Run) {
    run.attempts++
    const sentAt = now()
    const answer = await send().catch(() => null)
    const time = answer?.serverNow ?? null
    if (time !== null) recordRoundTrip({ sentAt, receivedAt: now(), serverNow: time })
    if (current !== run || answer?.moved) return
    if (time === null) {
      retry(run, { base: FIRST_RETRY, count: ++run.unanswered })
    } else if (time < run.dueAt) {
      retry(run, { base: FIRST_RETRY, count: run.attempts, atLeast: run.dueAt - time + MARGIN })
    } else {
      run.stalls++
      onStall?.()
      retry(run, { base: FIRST_STALL_RETRY, count: run.stalls })
    }
  }

  const stop = () => {
    current = null
    clearTimeout(timer)
  }

  return {
    /** The same deadline again changes nothing; another one starts afresh. */
    update: (deadline: TurnDeadline | null) => {
      if (deadline?.key === current?.key && deadline?.delayMs === current?.delayMs) return
      stop()
      if (!deadline) return
      current = { ...deadline, attempts: 0, unanswered: 0, stalls: 0 }
      attemptIn(current, deadline.dueAt - serverNow() + MARGIN + deadline.delayMs)
    },
    stop,
  }
}

/**
 * Decides whether to tell a player that their turn could not be played: once a turn, and not after a first refusal
 * that came only because the phone asked too early.
 */
export function createRefusalReporter() {
  let turn = { key: '', refusals: 0, reported: false }
  return (key: string, wasDue: boolean): boolean => {
    if (key !== turn.key) turn = { key, refusals: 0, reported: false }
    turn.refusals++
    if (turn.reported || (!wasDue && turn.refusals < 2)) return false
    turn.reported = true
    return true
  }
}
