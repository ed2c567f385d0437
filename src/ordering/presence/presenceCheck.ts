import { createStore } from 'zustand/vanilla'
import type { Fix, LocationPermission } from '@/platform/location'
import {
  CHECKING,
  type LocateOutcome,
  OPEN,
  type Presence,
  type PresenceAnswer,
  presenceFromAnswer,
  presenceFromFailure,
} from './presence'

/** "missing": the server has no presence check. */
export type CheckOutcome = PresenceAnswer | 'missing' | 'failed'

export type PresenceOperations = {
  permission: () => Promise<LocationPermission>
  request: () => Promise<boolean>
  servicesOn: () => Promise<boolean>
  enableServices: () => Promise<boolean>
  fix: (mayAsk: boolean) => Promise<Fix | null>
  check: (fix: Fix | null) => Promise<CheckOutcome>
}

type PresenceResult = {
  presence: Presence
  /** Whether this café goes by the phone's location; null until a check has told. */
  located: boolean | null
}

/** Only an interactive run, which the guest asked for, may bring up the system's dialogs. */
export async function locate(operations: PresenceOperations, interactive: boolean): Promise<LocateOutcome> {
  try {
    const permission = await operations.permission()
    if (permission !== 'granted' && !(interactive && (await operations.request()))) {
      return { ok: false, reason: permission }
    }
    const on = (await operations.servicesOn()) || (interactive && (await operations.enableServices()))
    if (!on) return { ok: false, reason: 'services_off' }
    const fix = await operations.fix(interactive)
    return fix ? { ok: true, fix } : { ok: false, reason: 'unavailable' }
  } catch {
    return { ok: false, reason: 'unavailable' }
  }
}

const openToAll: PresenceResult = { presence: OPEN, located: false }
const needsNoPlace = (outcome: CheckOutcome) => outcome === 'missing' || outcome === 'unpinned'

export async function runPresence(
  operations: PresenceOperations,
  { interactive, located }: { interactive: boolean; located: boolean | null },
): Promise<PresenceResult> {
  if (located === false) return openToAll
  if (located === null) {
    // Checks without a location first, so that a café that needs none causes no permission prompt.
    const first = await operations.check(null)
    if (first === 'failed') return { presence: { kind: 'failed' }, located }
    if (needsNoPlace(first)) return openToAll
  }

  const found = await locate(operations, interactive)
  if (!found.ok) return { presence: presenceFromFailure(found.reason), located: true }
  const outcome = await operations.check(found.fix)
  if (needsNoPlace(outcome)) return openToAll
  return { presence: outcome === 'failed' ? { kind: 'failed' } : presenceFromAnswer(outcome), located: true }
}

type PresenceCheck = PresenceResult & {
  run: (interactive: boolean) => Promise<void>
  /** Takes over the presence from a refused order. */
  apply: (presence: Presence) => void
  /** A location for an order, taken without a permission prompt. */
  fresh: () => Promise<LocateOutcome>
}

/** The presence of a guest at one table. Checks may overlap: the one started or applied last wins. */
export function createPresenceCheck(operations: PresenceOperations) {
  let latest = 0
  return createStore<PresenceCheck>()((set, get) => ({
    presence: CHECKING,
    located: null,
    async run(interactive) {
      const turn = ++latest
      const result = await runPresence(operations, { interactive, located: get().located })
      if (turn === latest) set(result)
    },
    apply(presence) {
      latest++
      set({ presence, located: true })
    },
    fresh: () => locate(operations, false),
  }))
}
