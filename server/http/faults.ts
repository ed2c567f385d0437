/*
 * Holds the faults that can be switched on and decides whether one of them hits a request. The
 * table gives a fault its pattern and, for some, a ready answer; `meet` returns the name with that
 * answer, and without one the caller must act on the name. The realtime faults have no pattern, so
 * `meet` passes them over and they are noticed through `isOn`.
 */
import { refusal } from './refusals'

const backend = /^\/(auth|rest)\/v1\//
const webApi = /^\/api\//
const everything = /^\/(auth|rest|api)\//
/**
 * The patterns are tested against path and query together, so the grant type must be the first
 * parameter.
 */
const renewal = /^\/auth\/v1\/token\?grant_type=refresh_token/

const page = (status: number) =>
  new Response('<!doctype html><title>Bad gateway</title>', {
    status,
    headers: { 'Content-Type': 'text/html' },
  })

type Fault = { says: string; on?: RegExp; answer?: () => Response }

/**
 * What can go wrong on purpose. `on` matches the requests that a fault hits; `answer` replaces the response.
 * The first three have no answer of their own: the server itself drops it, or its end.
 */
const faults = {
  'no-answer': { on: everything, says: 'Requests get no answer.' },
  'answer-lost': { on: everything, says: 'The work is done, then the connection is cut.' },
  'answer-stalls': { on: everything, says: 'The work is done, and the answer stalls after its headers.' },
  'bad-gateway': { on: everything, says: 'A page of HTML with status 502.', answer: () => page(502) },
  unauthorized: {
    on: /^\/(rest|api)\//,
    says: 'Tokens are refused with status 401.',
    // Answers are made by a function because the body of a Response can be read only once.
    answer: () => refusal(401, '28000', 'JWT expired'),
  },
  'backend-down': {
    on: backend,
    says: 'The backend answers 503.',
    answer: () => refusal(503, 'XX000', 'Out of order.'),
  },
  'renewal-down': {
    on: renewal,
    says: 'Only the renewal of sessions answers 503.',
    answer: () => refusal(503, 'XX000', 'Out of order.'),
  },
  'renewal-refused': {
    on: renewal,
    says: 'Sessions are not renewed.',
    answer: () => refusal(400, 'refresh_token_not_found', 'Invalid Refresh Token'),
  },
  'weekly-board-missing': {
    on: /\/rpc\/(weekly_game_points_leaderboard|read_weekly_awards)/,
    says: 'The backend knows neither the weekly board nor its awards.',
    answer: () => refusal(404, 'PGRST202', 'No such procedure.'),
  },
  'update-required': {
    on: webApi,
    says: 'This version of the app is too old.',
    answer: () => refusal(426, 'UPDATE_REQUIRED', 'This version of Tarvelo is too old to play.'),
  },
  'settings-refused': {
    on: /^\/rest\/v1\/user_settings\?on_conflict/,
    says: 'Settings are not saved to the account.',
    answer: () => refusal(403, '42501', 'Permission denied.'),
  },
  throttled: {
    on: webApi,
    says: 'Too many requests.',
    answer: () => refusal(429, 'THROTTLED', 'Too many requests.'),
  },
  'realtime-refused': { says: 'Live topics refuse every join.' },
  'realtime-unanswered': { says: 'Joins of live topics get no answer.' },
  'realtime-silent': { says: 'Live connections stay open and say nothing.' },
} satisfies Record<string, Fault>

/**
 * `satisfies` checks the entries without widening their type, so this is a union of the names and
 * not just `string`.
 */
export type FaultName = keyof typeof faults
export const faultNames = Object.keys(faults) as FaultName[]

type Reach = {
  /** Only requests whose path begins like this are hit. */
  path?: string
  /** The fault switches itself off after this many requests. */
  times?: number
}

export class Faults {
  /**
   * A Map keeps the order in which faults were switched on, and the first one that fits a request
   * wins.
   */
  readonly #on = new Map<FaultName, Reach>()

  switchOn(fault: FaultName, reach: Reach = {}) {
    // The reach is copied because `meet` counts it down. Switching a fault on again starts its
    // count anew.
    this.#on.set(fault, { ...reach })
  }

  switchOff(fault: FaultName) {
    this.#on.delete(fault)
  }

  isOn(fault: FaultName) {
    return this.#on.has(fault)
  }

  /** The fault that hits a request, with the answer that it gives, if any. */
  meet(pathAndQuery: string): { fault: FaultName; answer?: Response } | null {
    for (const [fault, reach] of this.#on) {
      const { on, answer } = faults[fault] as Fault
      // Without a path in the reach, `/` lets all paths through.
      if (!on?.test(pathAndQuery) || !pathAndQuery.startsWith(reach.path ?? '/')) continue
      // Only requests that are hit are counted. With `times: 2` the first leaves 1 and the second
      // leaves 0, which removes the fault but is still hit itself. Without `times` it stays on
      // until it is switched off.
      if (reach.times !== undefined && --reach.times <= 0) this.#on.delete(fault)
      return { fault, answer: answer?.() }
    }
    return null
  }

  list() {
    return faultNames.map(name => ({ name, says: faults[name].says, on: this.#on.has(name) }))
  }
}
