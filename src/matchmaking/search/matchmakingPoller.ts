import { normalizeError } from '@/core/errors'
import type { MatchmakingPollRow } from '../queue/queueRequests'

export const MATCHMAKING_POLL_MS = 3_000

/** After the fill time the server is given this long to seat the table. */
export const FILL_DUE_DELAY_MS = 250

export type MatchmakingPollState = {
  /** The room that the rest is about. */
  code: string
  /** The player's seat is gone. */
  evicted: boolean
  /** The server's fill time, by the clock of this device. */
  fillAtLocal: number | null
  poll: MatchmakingPollRow | null
}

export const idlePollState = { evicted: false, fillAtLocal: null, poll: null }

type Options = {
  code: string
  poll: (code: string) => Promise<MatchmakingPollRow>
  onState: (state: MatchmakingPollState) => void
}

/**
 * Follows one room from the queue to its start: every few seconds, and once more when the server is due to fill it.
 * A new poller is paused.
 */
export function createMatchmakingPoller({ code, poll, onState }: Options) {
  let state: MatchmakingPollState = { ...idlePollState, code }
  let stopped = false
  let paused = true
  let running = false
  /** The poll at the fill time waits behind the one that is under way. */
  let queued = false
  let interval: ReturnType<typeof setInterval> | undefined
  let atFillTime: ReturnType<typeof setTimeout> | undefined
  let firedFor: string | null = null

  async function run() {
    if (stopped || paused || running) return
    running = true
    await poll(code).then(takeAnswer, takeFailure)
    running = false
    if (!queued) return
    queued = false
    void run()
  }

  function takeAnswer(row: MatchmakingPollRow) {
    if (stopped) return
    report({ code, evicted: false, fillAtLocal: localFillAt(row, Date.now()), poll: row })
    if (row.status === 'matchmaking') armFillTime(row)
    else stop()
  }

  /** Any failure but a lost seat is ignored: the next poll is the retry. */
  function takeFailure(error: unknown) {
    if (stopped || !isSeatGone(error)) return
    report({ ...state, evicted: true })
    stop()
  }

  function report(next: MatchmakingPollState) {
    state = next
    onState(next)
  }

  function armFillTime({ fill_at, server_now }: MatchmakingPollRow) {
    if (!fill_at || paused || fill_at === firedFor) return
    clearTimeout(atFillTime)
    const remaining = Date.parse(fill_at) - Date.parse(server_now)
    atFillTime = setTimeout(
      () => {
        firedFor = fill_at
        if (running) queued = true
        else void run()
      },
      Math.max(remaining, 0) + FILL_DUE_DELAY_MS,
    )
  }

  function pause() {
    paused = true
    queued = false
    clearInterval(interval)
    clearTimeout(atFillTime)
  }

  function resume() {
    if (stopped || !paused) return
    paused = false
    interval = setInterval(run, MATCHMAKING_POLL_MS)
    void run()
  }

  function stop() {
    stopped = true
    pause()
  }

  return { pause, resume, stop }
}

/** The server's fill time moved onto the clock of this device, which may be wrong by hours. */
export function localFillAt(
  { fill_at, server_now }: Pick<MatchmakingPollRow, 'fill_at' | 'server_now'>,
  now: number,
): number | null {
  const fillAt = parseInstant(fill_at)
  const serverNow = parseInstant(server_now)
  return fillAt === null || serverNow === null ? fillAt : fillAt + now - serverNow
}

/** Until the first poll has answered, the room's own time has to do. */
export const searchDeadline = (fillAtLocal: number | null, roomFillAt: string | null): number | null =>
  fillAtLocal ?? parseInstant(roomFillAt)

/** Calls back once the clock reads the deadline, which a timer alone may miss by a moment. Returns its cancel function. */
export function atDeadline(deadline: number, passed: () => void): () => void {
  const wait = () => setTimeout(check, deadline - Date.now())
  let timer = wait()
  function check() {
    if (Date.now() < deadline) timer = wait()
    else passed()
  }
  return () => clearTimeout(timer)
}

function parseInstant(text: string | null): number | null {
  const instant = Date.parse(text ?? '')
  return Number.isNaN(instant) ? null : instant
}

const isSeatGone = (error: unknown): boolean =>
  ['NOT_ROOM_MEMBER', 'ROOM_NOT_FOUND'].includes(normalizeError(error).code)

/** The poll state of the room with this code; that of an earlier room is ignored. */
export const reportedPollState = (state: MatchmakingPollState, code: string) =>
  state.code === code ? state : idlePollState
