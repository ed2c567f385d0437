import { TIMED_OUT, withDeadline } from '@/core/deadline'
import { coarsen, type Position } from '../position'

export const NEAR_ME_TIMEOUT_MS = 8000
const POSITION_FRESH_MS = 300_000

export type NearMeState =
  | { status: 'located'; position: Position }
  | { status: 'idle' | 'locating' | 'timeout' | 'unavailable' | 'denied'; position: null }

export type LocationOperations = {
  isGranted: () => Promise<boolean>
  requestPermission: () => Promise<boolean>
  servicesEnabled: () => Promise<boolean>
  lastKnown: () => Promise<Position | null>
  /** The system may ask the player to switch location on, if that is allowed. */
  current: (mayAsk: boolean) => Promise<Position>
}

type Outcome = Position | 'unavailable'

const no = () => false

/** Finds the player's position: on request, or by itself once the permission is granted. */
export function createNearMe(location: LocationOperations, timeoutMs = NEAR_ME_TIMEOUT_MS) {
  const listeners = new Set<() => void>()
  let state: NearMeState = { status: 'idle', position: null }
  let foundAt = 0
  let stopped = false
  // Raised by each search and each stop, so that stale results are ignored.
  let generation = 0

  /** The clock may have been set back since. */
  const isFresh = () => Math.abs(Date.now() - foundAt) < POSITION_FRESH_MS

  const set = (next: NearMeState) => {
    state = next
    listeners.forEach(listener => listener())
  }
  const setStatus = (status: Exclude<NearMeState['status'], 'located'>) => set({ status, position: null })

  async function find(mayAsk: boolean): Promise<Outcome> {
    const known = await location.lastKnown().catch(() => null)
    return known ?? location.current(mayAsk).catch(() => 'unavailable')
  }

  async function search(search: number, mayAsk: boolean) {
    // An old position stays until there is a new one.
    if (!state.position && state.status !== 'locating') setStatus('locating')
    const outcome = await withDeadline(find(mayAsk), timeoutMs)
    if (search !== generation) return
    if (typeof outcome === 'object') {
      foundAt = Date.now()
      set({ status: 'located', position: coarsen(outcome) })
    } else if (!state.position) setStatus(outcome === TIMED_OUT ? 'timeout' : outcome)
  }

  return {
    getState: () => state,
    subscribe: (listener: () => void) => {
      listeners.add(listener)
      return () => {
        listeners.delete(listener)
      }
    },

    /** A search that the player asked for; it may prompt for the permission. */
    async locate() {
      stopped = false
      const mine = ++generation
      setStatus('locating')
      const granted = await location.requestPermission().catch(no)
      if (mine !== generation) return
      if (granted) await search(mine, true)
      else setStatus('denied')
    },

    /** Searches without a prompt, if the permission is granted and the player has not cleared the search. */
    async resume() {
      if (stopped || state.status === 'locating' || (state.position && isFresh())) return
      const mine = ++generation
      const ready = (await location.isGranted().catch(no)) && (await location.servicesEnabled().catch(no))
      if (ready && mine === generation) await search(mine, false)
    },

    /** Forgets the position and stops searching. */
    clear() {
      stopped = true
      generation += 1
      setStatus('idle')
    },
  }
}
